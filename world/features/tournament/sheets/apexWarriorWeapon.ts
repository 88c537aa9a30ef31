import { type RowOf, sheet } from '../../../game/sheet';
import { arms, STARS } from '../../weapon/arms';
import { apexPartners } from '../apexPartners';

/** What each star of a lent partner's weapon costs. The first one brings it. Some have none. */
export default sheet<RowOf<'apexWarriorWeapon'>>(
  apexPartners
    .filter(({ form }) => arms.some(({ formId }) => formId === form.id))
    .flatMap(({ id }) =>
      Array.from({ length: STARS }, (_, i) => ({ templateId: id, star: i + 1, consume: 10 + 5 * i })),
    ),
  { templateId: 'apexWarrior' },
  ['templateId', 'star'],
);
