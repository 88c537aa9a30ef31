import { type RowOf, sheet } from '../../../game/sheet';

const DRAGON = 15;
const [TOKEN, STONE] = [32500001, 32500002];

/** What, how often, and what it brings for the partners. */
const QUESTS: [needType: string, needNum: number, name: string, desc: string, id: number, num: number][] = [
  ['dragonFight', 1, '初試鋒芒', '參加初賽比試1場', STONE, 20],
  ['dragonFight', 5, '越戰越勇', '參加初賽比試5場', TOKEN, 4],
  ['dragonWin', 3, '潛龍出水', '初賽獲勝3場', STONE, 60],
  ['dragonRaise', 5, '勤加磨礪', '強化夥伴5次', STONE, 30],
  ['dragonRecruit', 2, '廣納賢才', '招募夥伴2名', TOKEN, 3],
];

export default sheet<RowOf<'quests'>>(
  QUESTS.map(([needType, needNum, name, desc, id, num], i) => ({
    id: 75000001 + i,
    type: DRAGON,
    needType,
    needNum,
    name,
    desc,
    items: [{ id, num }],
  })),
);
