import { type RowOf, sheet } from '../../../game/sheet';
import { PASS_EXPERIENCE, themes } from '../warriorUpThemes';

const [DAILY, ULTIMATE] = [13, 12];
const [{ currency }] = themes;

const quests: [type: number, needType: string, needNum: number, desc: string, exp: number][] = [
  [DAILY, 'pveFight', 3, '戰勝{0}次', 40],
  [DAILY, 'arenaFight', 2, '在競技場挑戰{0}次', 40],
  [DAILY, 'innOpen', 1, '回客棧看看{0}次', 30],
  [DAILY, 'questsFinish', 1, '完成{0}件委託', 30],
  [DAILY, 'strengthen', 3, '強化裝備{0}次', 30],
  [DAILY, 'elfTreasure', 1, '禦靈尋蹤{0}次', 30],
  [ULTIMATE, 'pveFight', 60, '戰勝{0}次', 300],
  [ULTIMATE, 'arenaFight', 20, '在競技場挑戰{0}次', 300],
  [ULTIMATE, 'elfTreasure', 15, '禦靈尋蹤{0}次', 200],
  [ULTIMATE, 'warriorLottery', 30, '召喚{0}次', 300],
  [ULTIMATE, 'strengthen', 50, '強化裝備{0}次', 200],
  [ULTIMATE, 'questsFinish', 20, '完成{0}件委託', 200],
];

/** The limited quests. They raise the pass. */
export default sheet<RowOf<'quests'>>(
  quests.map(([type, needType, needNum, desc, exp], i) => ({
    id: 77200010 + 10 * i,
    name: type === DAILY ? '每日特訓' : '終極特訓',
    type,
    warriorUpId: 1,
    needType,
    needNum,
    desc,
    items: [
      { id: PASS_EXPERIENCE, num: exp },
      { id: currency, num: type === DAILY ? 10 : 50 },
    ],
  })),
);
