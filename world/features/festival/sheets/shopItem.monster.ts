import { type RowOf, sheet } from '../../../game/sheet';

const CHARM = 34000012;

const pack = (id: number, name: string, charms: number, more: RowOf<'shopItem'>): RowOf<'shopItem'> => ({
  id,
  name,
  desc: name,
  type: 1,
  subType: 161,
  featureId: 502203,
  order: id,
  ...more,
  otherAwards: [{ id: CHARM, num: charms }, ...(more.otherAwards ?? [])],
});

/** Packs against the beasts that raid the server. */
export default sheet<RowOf<'shopItem'>>([
  pack(9341, '討妖小禮', 3, { limitBuy: 1, limitType: 2 }),
  pack(9342, '討妖符包', 10, { limitBuy: 5, limitType: 2, consumeItem: { id: 10100001, num: 80 } }),
  pack(9343, '伏魔禮包', 30, { limitBuy: 3, limitType: 2, payId: 2, otherAwards: [{ id: 10100001, num: 60 }] }),
  pack(9344, '鎮嶽禮包', 80, { limitBuy: 2, limitType: 3, payId: 4, otherAwards: [{ id: 10100001, num: 200 }] }),
  pack(9345, '蕩寇禮包', 200, {
    limitBuy: 1,
    limitType: 1,
    payId: 8,
    otherAwards: [
      { id: 10100001, num: 800 },
      { id: 32000003, num: 5 },
    ],
  }),
]);
