/** What players do again and again. Quests of the day, of passes and of events ask for it in these words. */
const goals = {
  onlineTime: '上線{0}分鐘',
  pveFight: '戰勝{0}次',
  arenaFight: '在競技場挑戰{0}次',
  demonFight: '討伐妖王{0}次',
  maze: '通關迷宮{0}次',
  elfTreasure: '禦靈尋蹤{0}次',
  elfEgg: '敲開{0}枚靈卵',
  elfLevel: '升級禦靈{0}次',
  warriorLottery: '召喚夥伴{0}次',
  warriorLevel: '夥伴提升{0}級',
  warriorStar: '點亮{0}個星位',
  talentStar: '提升天賦{0}次',
  foster: '修煉夥伴{0}次',
  strengthen: '強化裝備{0}級',
  favorChat: '與{0}位夥伴閒聊',
  questsFinish: '完成{0}件委託',
  innOpen: '回客棧看看{0}次',
  takeoutDone: '送達{0}份外送',
  fishCatch: '釣起{0}條魚',
  huntCount: '獵得{0}隻獵物',
  farmReap: '收成{0}次',
  clanDonate: '為仙盟捐獻{0}次',
  clanBoss: '挑戰仙盟首領{0}次',
  weaponForge: '打造神兵{0}次',
};

export type Goal = keyof typeof goals;

export const goal = (needType: Goal, needNum: number) => ({ needType, needNum, desc: goals[needType] });
