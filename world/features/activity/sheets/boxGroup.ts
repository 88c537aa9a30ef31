import { type RowOf, sheet } from '../../../game/sheet';

type Place = [id: number, num: number, weight: number];

const places = (first: number, list: Place[]) =>
  list.map(([id, num, weight], i) => ({ id: first + i, award: { id, num }, weight }));

const OPEN_AURA = 10100142;
const MERGE_AURA = 10100143;

/** The boxes of the blessings bring nothing but aura. */
const auras = (id: number): Place[] => [66, 10, 20, 15, 30, 12, 18, 25].map((num) => [id, num, Math.round(400 / num)]);

/** The awards of the lucky boxes, from the top clockwise. */
export default sheet<RowOf<'boxGroup'>>(
  [
    ...places(101, [
      [34000021, 1, 2],
      [10100011, 8000, 20],
      [32000002, 5, 20],
      [10100001, 60, 10],
      [33200002, 2, 16],
      [32400011, 1, 12],
      [32000001, 20, 20],
      [34000022, 1, 5],
    ]),
    ...places(201, [
      [34000021, 3, 4],
      [10100011, 50_000, 20],
      [33200003, 1, 14],
      [32400012, 1, 12],
      [10100001, 300, 12],
      [32000003, 5, 20],
      [34000022, 2, 10],
      [34000023, 1, 8],
    ]),
    ...places(301, auras(OPEN_AURA)),
    ...places(401, auras(MERGE_AURA)),
  ],
  { award: 'item' },
);
