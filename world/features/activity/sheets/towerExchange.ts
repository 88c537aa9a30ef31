import { type RowOf, sheet } from '../../../game/sheet';

const VOUCHER = 10100144;

const exchanges: [award: number, num: number, vouchers: number, times: number][] = [
  [34000021, 2, 20, 2],
  [32400012, 5, 12, 5],
  [34000022, 3, 10, 5],
  [32000003, 5, 6, 10],
  [10100011, 20_000, 2, 20],
];

export default sheet<RowOf<'towerExchange'>>(
  exchanges.map(([id, num, vouchers, times], i) => ({
    id: i + 1,
    num: times,
    awardItem: { id, num },
    consumeItems: [{ id: VOUCHER, num: vouchers }],
  })),
  { awardItem: 'item', consumeItems: 'item' },
);
