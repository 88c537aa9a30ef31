import { type RowOf, sheet } from '../../../game/sheet';
import { apexPartners, TOP_STAR } from '../apexPartners';

const LEGENDS_FROM = 5;
const STAGES = 3;

/** What each star of a lent partner costs, the first of which he has. Behind the last the best of them awaken. */
export default sheet<RowOf<'apexWarriorStar'>>(
  apexPartners.flatMap(({ id, form }) => {
    const first = Math.max(1, form.color - 2);
    const last = TOP_STAR + (form.color >= LEGENDS_FROM ? STAGES : 0);
    return Array.from({ length: last - first + 1 }, (_, i) => ({
      templateId: id,
      star: first + i,
      consume: 5 * i,
      awakenStage: Math.max(0, first + i - TOP_STAR),
    }));
  }),
  { templateId: 'apexWarrior' },
  ['templateId', 'star'],
);
