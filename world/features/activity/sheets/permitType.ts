import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'permitType'>>([{ id: 1, featureId: 1010101 }], { featureId: 'feature' });
