import { type RowOf, sheet } from '../../../game/sheet';

/** The deals of each day: the first is free, the second grows with the player. */
export default sheet<RowOf<'dailyDealGift'>>(
  [
    { id: 1, goods: [{ level: 1, shopItem: 2401 }] },
    {
      id: 2,
      goods: [
        { level: 1, shopItem: 2402 },
        { level: 40, shopItem: 2403 },
      ],
    },
    { id: 3, goods: [{ level: 1, shopItem: 2404 }] },
  ],
  { goods: ({ goods = [] }) => [['shopItem', goods.map(({ shopItem }) => shopItem)]] },
);
