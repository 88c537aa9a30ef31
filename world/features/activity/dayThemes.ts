import type { Goal } from '../quests/goals';

/** What each day of an event with days is about: its name, and what its three quests ask for. */
export const dayThemes: [name: string, ...goals: [needType: Goal, needNum: number][]][] = [
  ['初試身手', ['pveFight', 2], ['warriorLevel', 5], ['strengthen', 5]],
  ['擂台揚名', ['arenaFight', 2], ['questsFinish', 1], ['warriorLevel', 10]],
  ['靈蹤初現', ['elfTreasure', 1], ['elfEgg', 1], ['elfLevel', 3]],
  ['鍛骨煉氣', ['foster', 3], ['strengthen', 15], ['innOpen', 3]],
  ['廣結群俠', ['warriorLottery', 5], ['favorChat', 2], ['takeoutDone', 1]],
  ['天賦覺醒', ['talentStar', 3], ['warriorStar', 1], ['fishCatch', 3]],
  ['名動江湖', ['warriorLottery', 10], ['foster', 10], ['pveFight', 8]],
];
