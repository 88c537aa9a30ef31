import { type RowOf, sheet } from '../../../game/sheet';

/** Kinds of packs that are sold for money. */
export default sheet<RowOf<'shopItemSubType'>>([
  { id: 11, name: '每日特惠' },
  { id: 21, name: '每日禮包', directBuy: true },
  { id: 22, name: '每週禮包', directBuy: true },
  { id: 23, name: '每月禮包', directBuy: true },
  { id: 24, name: '大俠禮包' },
  { id: 91, name: '新手禮包' },
]);
