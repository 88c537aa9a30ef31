import { type RowOf, sheet } from '../../../game/sheet';
import { apexPartners } from '../apexPartners';

const HIGHEST = 12;

/** What each talent level of a lent partner costs. The stars that it asks for are those of any hero. */
export default sheet<RowOf<'apexWarriorTalent'>>(
  apexPartners.flatMap(({ id }) =>
    Array.from({ length: HIGHEST }, (_, i) => ({ templateId: id, level: i + 1, consume: 2 + i })),
  ),
  { templateId: 'apexWarrior' },
  ['templateId', 'level'],
);
