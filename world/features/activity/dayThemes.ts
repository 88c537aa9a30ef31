import type { Goal } from '../quests/goals';

/** What a day is about: its name, and what its three quests ask for. */
type Day = [name: string, ...goals: [needType: Goal, needNum: number][]];

/** A new player's: how far he has come, and how his inn does. */
export const sevenDays: Day[] = [
  ['初試身手', ['partnerLevel', 5], ['equipWorn', 6], ['towerFloor', 2]],
  ['開門迎客', ['innShout', 1], ['innGuest', 5], ['partnerLevel', 12]],
  ['整裝待發', ['equipWorn', 12], ['warriorEquipGrade', 2], ['towerFloor', 4]],
  ['步步登高', ['towerFloor', 6], ['partnerLevel', 18], ['innGuest', 15]],
  ['高朋滿座', ['innShout', 2], ['innGuest', 30], ['equipWorn', 18]],
  ['精益求精', ['warriorEquipGrade', 3], ['partnerLevel', 24], ['innShout', 3]],
  ['名動江湖', ['towerFloor', 10], ['warriorEquipGrade', 4], ['equipWorn', 24]],
];

/** After a merge, when everybody has new neighbours. */
export const fiveDays: Day[] = [
  ['初來乍到', ['chat', 1], ['follow', 1], ['friendGift', 1]],
  ['禮尚往來', ['friendGift', 3], ['favorGame', 1], ['farmHelp', 1]],
  ['守望相助', ['farmHelp', 3], ['follow', 3], ['chat', 3]],
  ['談笑風生', ['chat', 5], ['favorGame', 3], ['friendGift', 5]],
  ['四海一家', ['friendGift', 10], ['farmHelp', 5], ['favorGame', 5]],
];
