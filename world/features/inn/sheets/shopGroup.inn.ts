import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'shopGroup'>>([{ id: 6, name: '客棧商店', featureId: 1002, resId: 10100035 }]);
