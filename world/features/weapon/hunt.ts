import type { Goal } from '../quests/goals';

export const PASS_EXPERIENCE = 10200053;
/** The type of its quests. */
export const PASS_QUESTS = 22;

interface PassQuest {
  id: number;
  needType: Goal;
  needNum: number;
  /** What it brings for the pass. */
  exp: number;
  /** Only who has it open sees the quest. */
  feature?: number;
}

/** The daily quests of the hunt's pass. */
export const passQuests: PassQuest[] = [
  { id: 77000310, needType: 'weaponForge', needNum: 3, exp: 60 },
  { id: 77000320, needType: 'equipExplore', needNum: 1, exp: 60 },
  { id: 77000330, needType: 'equipExplore', needNum: 3, exp: 50 },
  { id: 77000340, needType: 'equipExplore', needNum: 5, exp: 30 },
  { id: 77000350, needType: 'weaponForge', needNum: 1, exp: 50 },
  { id: 77000360, needType: 'weaponForge', needNum: 10, exp: 80, feature: 5013 },
];
