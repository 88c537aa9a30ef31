export const PASS_EXPERIENCE = 10200053;
/** The type of its quests. */
export const PASS_QUESTS = 22;

interface PassQuest {
  id: number;
  needType: string;
  needNum: number;
  desc: string;
  /** What it brings for the pass. */
  exp: number;
  /** Only who has it open sees the quest. */
  feature?: number;
}

/** The daily quests of the hunt's pass. */
export const passQuests: PassQuest[] = [
  { id: 77000310, needType: 'pveFight', needNum: 3, desc: '戰勝{0}次', exp: 60 },
  { id: 77000320, needType: 'arenaFight', needNum: 3, desc: '在競技場挑戰{0}次', exp: 60 },
  { id: 77000330, needType: 'elfTreasure', needNum: 1, desc: '禦靈尋蹤{0}次', exp: 50 },
  { id: 77000340, needType: 'innOpen', needNum: 1, desc: '回客棧看看{0}次', exp: 30 },
  { id: 77000350, needType: 'questsFinish', needNum: 1, desc: '完成{0}件委託', exp: 50 },
  { id: 77000360, needType: 'pveFight', needNum: 10, desc: '戰勝{0}次', exp: 80, feature: 5013 },
];
