import { type RowOf, sheet } from '../../../game/sheet';
import { apexPartners } from '../apexPartners';

/** The partners whom the apex tournament lends, each under his hero's id. */
export default sheet<RowOf<'apexWarrior'>>(
  apexPartners.map(({ id, form, cardNum }) => ({ id, warriorId: id, name: form.hero, cardNum })),
  { id: 'warrior', warriorId: 'warrior' },
);
