import { type RowOf, sheet } from '../../../game/sheet';

const tiers = [
  [50, 1],
  [200, 1],
  [500, 2],
  [1000, 3],
];

export default sheet<RowOf<'rechargeLotteryCount'>>(
  tiers.map(([rechargeMoney, count], i) => ({ id: 101 + i, activity: 3039, rechargeMoney, count })),
);
