import { COPPER } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

const FIRST_MATERIAL = 33600001;
const FIRST_PIECE = 60100001;
const [EXP_PILL, SOUL_SAND] = [32000001, 160100001];
const END_OF_CHAPTER = 10000110;

/** One for each material, in their order: two to a grade. */
const places: [name: string, group: number, more?: RowOf<'equipExplore'>][] = [
  ['荒渡', 1],
  ['蘆花蕩', 1],
  ['舊船塢', 1],
  ['桑林', 2],
  ['霧林邊', 2],
  ['空心樹', 2],
  ['老磨坊', 2],
  ['曬紗場', 3],
  ['霽山腳', 3],
  ['雲起處', 3, { questsLimit: END_OF_CHAPTER }],
];

const one = (id: number) => ({ id, num: 1 });

/** Where materials are found, as many as one forging needs, and where a bare hero finds his first pieces. */
export default sheet<RowOf<'equipExplore'>>(
  [
    ...places.map(([name, group, more], i) => {
      const grade = Math.floor(i / 2) + 1;
      const extras = name === '老磨坊' ? [EXP_PILL, SOUL_SAND].map(one) : [];
      const majorAwardList = [one(FIRST_MATERIAL + i), { id: COPPER, num: 200 * grade }, ...extras];
      return { id: i + 1, name, group, majorAwardList, showNum: 5 * grade, ...more };
    }),
    {
      id: places.length + 1,
      name: '篾匠鋪',
      group: 1,
      majorAwardList: Array.from({ length: 6 }, (_, slot) => one(FIRST_PIECE + slot * 100_000)),
      showNum: 1,
    },
  ],
  { group: 'equipExploreGroup', majorAwardList: 'item', questsLimit: 'quests' },
);
