export const PASS_EXPERIENCE = 10200051;
export const [DAY, WEEK, SEASON] = [1, 2, 3];

/** The quests of the bounty pass, each with its group and the experience that it brings. */
export const bounties: [id: number, group: number, needType: string, needNum: number, desc: string, exp: number][] = [
  [78000010, DAY, 'pveFight', 5, '戰勝{0}次', 60],
  [78000020, DAY, 'arenaFight', 3, '在競技場挑戰{0}次', 40],
  [78000030, DAY, 'elfTreasure', 2, '禦靈尋蹤{0}次', 40],
  [78000040, DAY, 'innOpen', 1, '回客棧看看{0}次', 20],
  [78000050, DAY, 'questsFinish', 2, '完成{0}件委託', 40],
  [78000110, WEEK, 'pveFight', 30, '戰勝{0}次', 150],
  [78000120, WEEK, 'arenaFight', 15, '在競技場挑戰{0}次', 150],
  [78000130, WEEK, 'elfTreasure', 10, '禦靈尋蹤{0}次', 100],
  [78000210, SEASON, 'pveFight', 200, '戰勝{0}次', 400],
  [78000220, SEASON, 'arenaFight', 80, '在競技場挑戰{0}次', 400],
  [78000230, SEASON, 'elfEgg', 10, '敲開{0}枚靈卵', 300],
];
