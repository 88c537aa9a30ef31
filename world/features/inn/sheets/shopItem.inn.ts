import { type RowOf, sheet } from '../../../game/sheet';

const [JADE, COPPER] = [10100001, 10100035];
/** The merchant's own goods come anew with him, the others each day. */
const [WITH_HIM, DAILY] = [1, 2];

type Good = [item: number, num: number, price: number, limitBuy: number];

const shelf = (type: number, currency: number, limitType: number, goods: Good[]) =>
  goods.map(
    ([id, num, price, limitBuy], i): RowOf<'shopItem'> => ({
      id: type * 1000 + i + 1,
      type,
      order: i + 1,
      awardItem: { id, num },
      limitBuy,
      limitType,
      ...(price && { consumeItem: { id: currency, num: price } }),
    }),
  );

export default sheet<RowOf<'shopItem'>>([
  ...shelf(601, COPPER, WITH_HIM, [
    [34000001, 1, 0, 1],
    [34000001, 1, 600, 5],
    [32000001, 5, 300, 10],
    [32000002, 1, 500, 5],
    [30200002, 1, 800, 2],
    [32400011, 1, 1500, 3],
    [34100105, 5, 400, 5],
    [10100011, 5000, 1000, 3],
    [34000031, 5, 500, 5],
    [34000032, 2, 800, 3],
  ]),
  ...shelf(602, JADE, DAILY, [
    [34000001, 5, 40, 2],
    [32000003, 1, 30, 5],
    [32400012, 1, 70, 2],
    [COPPER, 3000, 50, 3],
  ]),
]);
