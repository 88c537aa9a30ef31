import { type RowOf, sheet } from '../../../game/sheet';
import { dragonPartners } from '../dragonPartners';

const HIGHEST = 12;

/** What each talent level of a lent partner costs. The stars that it asks for are those of any hero. */
export default sheet<RowOf<'dragonWarriorTalent'>>(
  dragonPartners.flatMap(({ id }) =>
    Array.from({ length: HIGHEST }, (_, i) => ({ templateId: id, level: i + 1, consume: 2 + i })),
  ),
  { templateId: 'dragonWarrior' },
  ['templateId', 'level'],
);
