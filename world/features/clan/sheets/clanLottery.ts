import { type RowOf, sheet } from '../../../game/sheet';

const prizes: [id: number, num: number, poolType?: number][] = [
  [70305101, 10, 2],
  [10100001, 888, 2],
  [10100011, 20_000],
  [10100061, 200],
  [10100001, 30],
  [32000002, 5],
  [34100105, 10],
  [32400011, 2],
  [34000020, 3],
];

export default sheet<RowOf<'clanLottery'>>(
  prizes.map(([id, num, poolType = 1], i) => ({ id: i + 1, awardItem: { id, num }, poolType })),
  { awardItem: 'item' },
);
