import { type RowOf, sheet } from '../../../game/sheet';

/** What merged servers sell for money. What the packs bring stands with the packs. */
export default sheet<RowOf<'shopItem'>>([
  { id: 8701, name: '合服追加好禮', type: 1, order: 701, payId: 8, limitBuy: 1 },
  { id: 8711, name: '同舟禮盒', type: 1, order: 711, payId: 5 },
  { id: 8712, name: '聚義禮盒', type: 1, order: 712, payId: 8 },
  { id: 8713, name: '盛世禮盒', type: 1, order: 713, payId: 7 },
]);
