import { type RowOf, sheet } from '../../../game/sheet';
import { type Goal, goal } from '../../quests/goals';
import { PASS_EXPERIENCE, themes } from '../warriorUpThemes';

const [DAILY, ULTIMATE] = [13, 12];
const [{ currency }] = themes;

const quests: [type: number, needType: Goal, needNum: number, exp: number][] = [
  [DAILY, 'warriorLottery', 1, 40],
  [DAILY, 'warriorLevel', 10, 40],
  [DAILY, 'strengthen', 5, 30],
  [DAILY, 'talentStar', 1, 30],
  [DAILY, 'foster', 3, 30],
  [DAILY, 'favorChat', 3, 30],
  [ULTIMATE, 'pveFight', 60, 300],
  [ULTIMATE, 'arenaFight', 20, 300],
  [ULTIMATE, 'maze', 5, 200],
  [ULTIMATE, 'warriorLottery', 30, 300],
  [ULTIMATE, 'warriorStar', 10, 200],
  [ULTIMATE, 'questsFinish', 15, 200],
];

/** The limited quests. They raise the pass. */
export default sheet<RowOf<'quests'>>(
  quests.map(([type, needType, needNum, exp], i) => ({
    id: 77200010 + 10 * i,
    name: type === DAILY ? '每日特訓' : '終極特訓',
    type,
    warriorUpId: 1,
    ...goal(needType, needNum),
    items: [
      { id: PASS_EXPERIENCE, num: exp },
      { id: currency, num: type === DAILY ? 10 : 50 },
    ],
  })),
);
