import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'zeroGift'>>(
  [
    {
      id: 1,
      awards: [
        { id: 32000001, num: 20 },
        { id: 10100011, num: 5000 },
      ],
    },
    {
      id: 2,
      buyDiamond: 100,
      awards: [
        { id: 32000002, num: 20 },
        { id: 32400011, num: 5 },
        { id: 10100011, num: 20_000 },
      ],
    },
    {
      id: 3,
      buyDiamond: 500,
      awards: [
        { id: 34000022, num: 5 },
        { id: 32400012, num: 2 },
        { id: 32000003, num: 5 },
        { id: 10100011, num: 80_000 },
      ],
    },
  ],
  { awards: 'item' },
);
