import { type RowOf, sheet } from '../../../game/sheet';
import { type Goal, goal } from '../../quests/goals';
import { PASS_EXPERIENCE, themes } from '../warriorUpThemes';

const [DAILY, ULTIMATE] = [13, 12];
const [{ currency }] = themes;

const quests: [type: number, needType: Goal, needNum: number, exp: number][] = [
  [DAILY, 'idleFight', 10, 40],
  [DAILY, 'innTip', 1, 40],
  [DAILY, 'favorGift', 1, 30],
  [DAILY, 'train', 1, 30],
  [DAILY, 'mirageFight', 3, 30],
  [DAILY, 'guWash', 3, 30],
  [ULTIMATE, 'idleFight', 200, 300],
  [ULTIMATE, 'mirageFight', 40, 300],
  [ULTIMATE, 'train', 6, 200],
  [ULTIMATE, 'innTip', 10, 300],
  [ULTIMATE, 'favorGift', 10, 200],
  [ULTIMATE, 'guWash', 20, 200],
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
