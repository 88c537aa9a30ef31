import { type RowOf, sheet } from '../../../game/sheet';

const tiers = [
  [30, 1],
  [100, 1],
  [300, 2],
  [600, 2],
  [1200, 3],
  [2500, 5],
];

export default sheet<RowOf<'rechargeLotteryCount'>>(
  tiers.map(([rechargeMoney, count], i) => ({ id: i + 1, activity: 3013, rechargeMoney, count })),
  { activity: 'activity' },
);
