import { type RowOf, sheet } from '../../../game/sheet';

const [HIDDEN, LIMITED, MAZE] = [4, 5, 99];
const DAY = 86_400_000;
const [JADE, COPPER] = [10100001, 10100011];

type Row = RowOf<'achieveQuest'>;

/** The levels of one achievement: each asks for more than the one before. */
const levels = (from: number, needs: number[], row: Row): Row[] =>
  needs.map((needNum, i) => ({ ...row, id: from + i, needNum, items: [{ id: JADE, num: 10 * (i + 1) }] }));

/** Achievements. The lists show those of one `mergeType` as one line. */
export default sheet<Row>(
  [
    ...levels(18010101, [5, 10, 20, 40], {
      ...{ name: '初出茅廬', desc: '角色達到{0}級', type: 1, smallType: 101, mergeType: 1801, needType: 'level' },
    }),
    ...levels(18010201, [1, 5, 10], {
      ...{
        name: '言而有信',
        desc: '完成{0}件委託',
        type: 1,
        smallType: 102,
        mergeType: 1802,
        needType: 'questsFinish',
      },
    }),
    ...levels(18020101, [1, 2], {
      ...{ name: '山水相識', desc: '通關{0}處場景', type: 2, smallType: 201, mergeType: 1803, needType: 'pveScene' },
    }),
    ...levels(18030101, [3, 30], {
      ...{ name: '不打不相識', desc: '戰勝{0}次', type: 3, smallType: 301, mergeType: 1804, needType: 'pveFight' },
    }),
    {
      ...{ id: 18040101, name: '水裡的字', desc: '把信讀給水聽', type: HIDDEN, smallType: 401, mergeType: 1811 },
      ...{ needType: 'formInMapTime', needNum: 60, items: [{ id: COPPER, num: 1000 }] },
    },
    {
      ...{ id: 18040201, name: '戳一戳', desc: '對同一個人點了{0}下', type: HIDDEN, smallType: 401, mergeType: 1812 },
      ...{ needType: 'photoClickCount', needNum: 20, items: [{ id: COPPER, num: 1000 }] },
    },
    {
      ...{ id: 18050101, name: '七日之約', desc: '七日內戰勝{0}次', type: LIMITED, mergeType: 1821, cycle: 7 * DAY },
      ...{ needType: 'pveFight', needNum: 5, items: [{ id: JADE, num: 50 }] },
    },
    {
      ...{ id: 18990101, name: '霧中有路', desc: '走出迷霧林', type: MAZE, mergeType: 1891, mazeId: 1 },
      ...{ needType: 'maze', needNum: 1, feature: 7002, items: [{ id: JADE, num: 20 }] },
    },
  ],
  { items: 'item', feature: 'feature', smallType: 'achieveSmallType' },
);
