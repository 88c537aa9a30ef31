import { type RowOf, sheet } from '../../../game/sheet';

const COPPER = 10100011;
const places: [name: string, group: number][] = [
  ['荒渡', 1],
  ['舊船塢', 1],
  ['霧林邊', 2],
  ['空心樹', 2],
  ['霽山腳', 3],
];

/** Where each grade's materials are found. */
export default sheet<RowOf<'equipExplore'>>(
  places.map(([name, group], i) => ({
    id: i + 1,
    name,
    group,
    majorAwardList: [
      { id: 33600001 + 2 * i, num: 1 },
      { id: 33600002 + 2 * i, num: 1 },
      { id: COPPER, num: 200 * (i + 1) },
    ],
    showNum: 10,
  })),
  { group: 'equipExploreGroup', majorAwardList: 'item', questsLimit: 'quests' },
);
