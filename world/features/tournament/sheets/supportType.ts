import { type RowOf, sheet } from '../../../game/sheet';

/** How a finalist is cheered: free, and for jade. */
export default sheet<RowOf<'supportType'>>(
  [
    {
      ...{ id: 1, count: 1 },
      winAward: [{ id: 10100011, num: 5000 }],
      loseAward: [{ id: 10100011, num: 2000 }],
    },
    {
      ...{ id: 2, count: 10, consumeItem: [{ id: 10100001, num: 50 }] },
      winAward: [
        { id: 10100052, num: 60 },
        { id: 10100011, num: 20_000 },
      ],
      loseAward: [{ id: 10100011, num: 10_000 }],
    },
  ],
  { consumeItem: 'item', winAward: 'item', loseAward: 'item' },
);
