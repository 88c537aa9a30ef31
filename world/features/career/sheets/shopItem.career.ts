import { type RowOf, sheet } from '../../../game/sheet';

const [HUNT_COIN, FARM_COIN, FISH_COIN] = [10100025, 10100028, 10100029];
/** What a buyer must have reached in each career. */
const [FISHER, HUNTER, FARMER] = [1501, 1601, 1801];
const DAY = 2;

type Good = [item: number, num: number, price: number, level?: number, limitBuy?: number];

const shelf = (type: number, currency: number, career: number, goods: Good[]) =>
  goods.map(
    ([id, num, price, level = 0, limitBuy = 0], i): RowOf<'shopItem'> => ({
      id: type * 1000 + i + 1,
      type,
      order: i + 1,
      awardItem: { id, num },
      consumeItem: { id: currency, num: price },
      ...(level && { limitReq: [{ type: career, params: [String(level)] }] }),
      ...(limitBuy && { limitBuy, limitType: DAY }),
    }),
  );

const seeds: Good[] = [1, 2, 3, 4, 5, 6].map((id) => [240100000 + id, 1, id * id * 4, id < 3 ? 0 : id + 1]);

export default sheet<RowOf<'shopItem'>>([
  ...shelf(1501, FISH_COIN, FISHER, [
    [10300018, 10, 60, 0, 3],
    [32000001, 5, 80],
    [32000002, 1, 120, 2],
    [32000003, 1, 400, 4],
    [34000001, 1, 200, 6],
    [30200002, 1, 900, 8, 2],
    [32400011, 1, 1200, 10, 1],
  ]),
  ...shelf(1502, FISH_COIN, FISHER, [
    [10100001, 20, 500, 0, 1],
    [34100105, 5, 260, 3],
    [34700001, 1, 380, 9],
  ]),
  ...shelf(1601, HUNT_COIN, HUNTER, [
    [200100001, 1, 80],
    [200100002, 1, 160, 4],
    [200100003, 1, 420, 8],
    [10300018, 10, 60, 0, 3],
  ]),
  ...shelf(1602, HUNT_COIN, HUNTER, [
    [10100001, 20, 500, 0, 1],
    [32000002, 1, 120, 2],
    [34700001, 1, 380, 9],
  ]),
  ...shelf(1801, FARM_COIN, FARMER, seeds),
  ...shelf(1901, FARM_COIN, FARMER, seeds),
  ...shelf(1902, FARM_COIN, FARMER, [
    [10100001, 20, 500, 0, 1],
    [10300018, 10, 60, 0, 3],
    [32000003, 1, 400, 4],
    [30200002, 1, 900, 10, 2],
  ]),
]);
