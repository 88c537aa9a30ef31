import { type RowOf, sheet } from '../../../game/sheet';

const MAZE = 99;
const FEATURE = 7002;
const [JADE, COIN, COPPER] = [10100001, 10100121, 10100011];

/** Maze → name, goal, what counts towards it (with the maze's id behind it), and how much of that. */
const goals: Record<number, [name: string, desc: string, needType: string, needNum: number][]> = {
  2001: [
    ['霧中有路', '走出蘆蕩迷津', 'mazePass', 1],
    ['撥葦見天', '在蘆蕩迷津擊敗{0}隻妖物', 'mazeMonster', 4],
    ['拾遺', '在蘆蕩迷津開啟{0}個寶箱', 'mazeBox', 3],
    ['熟門熟路', '走出蘆蕩迷津{0}次', 'mazePass', 5],
    ['來去從容', '以甲級走出蘆蕩迷津', 'mazeBest', 1],
  ],
  2002: [
    ['重見天日', '走出磨坊地窖', 'mazePass', 1],
    ['除祟', '在磨坊地窖擊敗{0}隻妖物', 'mazeMonster', 10],
    ['倉中鼠', '在磨坊地窖開啟{0}個寶箱', 'mazeBox', 12],
    ['老主顧', '向磨坊地窖的行商購買{0}件貨物', 'mazeTrade', 5],
    ['磨盤之主', '以甲級走出磨坊地窖{0}次', 'mazeBest', 3],
  ],
};

/** The achievements of the mazes, which only these show. */
export default sheet<RowOf<'achieveQuest'>>(
  Object.entries(goals).flatMap(([maze, list]) =>
    list.map(([name, desc, needType, needNum], i) => {
      const id = 18_990_000 + (Number(maze) - 2000) * 100 + i + 1;
      return {
        id,
        name,
        desc,
        type: MAZE,
        mergeType: id,
        mazeId: Number(maze),
        feature: FEATURE,
        needType: needType + maze,
        needNum,
        items: [{ id: JADE, num: 20 + 10 * i }, i % 2 ? { id: COPPER, num: 2000 * i } : { id: COIN, num: 10 + 5 * i }],
      };
    }),
  ),
  { mazeId: 'maze' },
);
