import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'shopGroup'>>([
  { id: 8, name: '潛龍商店', featureId: 21001, resId: 10100054 },
  { id: 20, name: '三才商店', featureId: 31020, resId: 10100056 },
]);
