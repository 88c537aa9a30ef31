import { JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';
import { around, friends } from '../friends';
import { giftIds } from './item.favor';

/** What it takes to come so far. */
const levels: [name: string, favorNum: number][] = [
  ['初識', 0],
  ['點頭之交', 50],
  ['熟面孔', 80],
  ['共飲', 120],
  ['同行', 180],
  ['交心', 260],
  ['莫逆', 360],
  ['託付', 480],
  ['生死之交', 620],
  ['同心', 800],
];

const gains = { hp: 40, att: 6, phyDef: 4, magDef: 4, agi: 1 };
const names = Object.keys(gains) as (keyof typeof gains)[];

/** Each level adds to one attribute; every second has an award, too. */
export default sheet<RowOf<'favorLevel'>>(
  friends.flatMap(({ id, taste }) =>
    levels.map(([name, favorNum], i): RowOf<'favorLevel'> => {
      const level = i + 1;
      const [attribute] = around(names, taste + i, 1);
      return {
        id,
        level,
        name,
        favorNum,
        creditExp: i && level * 10,
        [attribute]: gains[attribute] * level,
        ...(level % 2 === 0 && {
          awardList: [
            { id: JADE, num: level * 10 },
            { id: giftIds[level / 2 - 1], num: 2 },
          ],
        }),
      };
    }),
  ),
  { id: 'favorNpc', awardList: 'item' },
  ['id', 'level'],
);
