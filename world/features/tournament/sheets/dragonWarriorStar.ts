import { type RowOf, sheet } from '../../../game/sheet';
import { dragonPartners } from '../dragonPartners';

const HIGHEST = 10;

/** What each star of a lent partner costs, the first of which he has. */
export default sheet<RowOf<'dragonWarriorStar'>>(
  dragonPartners.flatMap(({ id, form }) => {
    const first = Math.max(1, form.color - 2);
    return Array.from({ length: HIGHEST - first + 1 }, (_, i) => ({ templateId: id, star: first + i, consume: 5 * i }));
  }),
  { templateId: 'dragonWarrior' },
  ['templateId', 'star'],
);
