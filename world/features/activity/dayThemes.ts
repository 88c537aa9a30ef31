/** What each day of an event with days is about: its name, and what two of its quests ask for. The third is a fight. */
export const dayThemes: [name: string, ...goals: [needType: string, desc: string, needNum: number][]][] = [
  ['初試身手', ['warriorLevel', '夥伴提升{0}級', 5], ['strengthen', '強化裝備{0}級', 5]],
  ['擂台揚名', ['arenaFight', '在競技場挑戰{0}次', 2], ['warriorLevel', '夥伴提升{0}級', 10]],
  ['靈蹤初現', ['elfTreasure', '禦靈尋蹤{0}次', 1], ['elfLevel', '升級禦靈{0}次', 3]],
  ['鍛骨煉氣', ['foster', '修煉夥伴{0}次', 3], ['strengthen', '強化裝備{0}級', 15]],
  ['廣結群俠', ['warriorLottery', '召喚夥伴{0}次', 5], ['arenaFight', '在競技場挑戰{0}次', 5]],
  ['天賦覺醒', ['talentStar', '提升天賦{0}次', 3], ['elfTreasure', '禦靈尋蹤{0}次', 3]],
  ['名動江湖', ['warriorLottery', '召喚夥伴{0}次', 10], ['foster', '修煉夥伴{0}次', 10]],
];
