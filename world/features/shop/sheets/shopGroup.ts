import { type RowOf, sheet } from '../../../game/sheet';

/** Shops that open together, with the currency that they take. */
export default sheet<RowOf<'shopGroup'>>(
  [
    { id: 1, name: '競技商店', featureId: 10050101, resId: 10100051 },
    { id: 2, name: '雜貨鋪', featureId: 8003, resId: 10100011 },
    { id: 4, name: '仙盟商店', featureId: 700105, resId: 10100061 },
    { id: 7, name: '品劍商店', featureId: 13001, resId: 10100052 },
    { id: 9, name: '試煉商店', featureId: 1005010202, resId: 10100041 },
    { id: 14, name: '迷宮商店', featureId: 7002, resId: 10100121 },
    { id: 17, name: '神樹商店', featureId: 10050108, resId: 10100053 },
  ],
  { featureId: 'feature', resId: 'item' },
);
