/** What players do again and again, and how far they come. Whoever asks for it does so in these words. */
const goals = {
  onlineTime: '上線{0}分鐘',
  pveFight: '贏得{0}場戰鬥',
  arenaFight: '在競技場挑戰{0}次',
  demonFight: '討伐妖王{0}次',
  idleFight: '掛機時贏得{0}場戰鬥',
  mirageFight: '通過須臾幻境{0}關',
  swordTrain: '練劍{0}次',
  maze: '通關迷宮{0}次',
  mazeBox: '在迷宮打開{0}個寶箱',
  devilMirage: '探索魄晶幻境{0}次',
  questsFinish: '完成{0}個劇情或尋蹤任務',

  partnerLevel: '讓一位夥伴升到{0}級',
  warriorLottery: '召喚夥伴{0}次',
  warriorLevel: '夥伴提升{0}級',
  warriorStar: '點亮{0}個星位',
  talentStar: '提升天賦{0}次',
  foster: '修煉夥伴{0}次',
  equipWorn: '全隊共穿上{0}件裝備',
  warriorEquipGrade: '把一件裝備鍛造到第{0}階',
  equipExplore: '江湖遊歷{0}次',
  equipForge: '鍛造裝備{0}次',
  strengthen: '強化裝備{0}級',
  weaponForge: '打造神兵{0}次',
  artifactLevel: '升級仙器{0}次',
  towerFloor: '通過試煉塔第{0}關',

  elfTreasure: '禦靈尋蹤{0}次',
  elfEgg: '敲開{0}枚靈卵',
  elfLevel: '升級禦靈{0}次',
  guWash: '為靈蠱洗髓{0}次',

  favorChat: '與{0}位夥伴閒聊',
  favorGift: '給夥伴送禮{0}次',
  favorGame: '陪夥伴玩{0}局',
  follow: '關注{0}位玩家',
  friendGift: '贈送{0}份友情晶玉',
  chat: '和玩家聊天{0}句',

  innOpen: '回客棧看看{0}次',
  innGuest: '招待{0}位客人',
  innTip: '收下{0}份打賞',
  innShout: '在客棧吆喝{0}次',
  innDraw: '在客棧招財{0}次',
  takeoutDone: '送達{0}份外送',
  train: '安排夥伴練功{0}次',
  shopBuy: '在商店買{0}次東西',

  fishCatch: '釣起{0}條魚',
  fishSell: '賣魚{0}次',
  huntCount: '獵得{0}隻獵物',
  farmPlant: '播種{0}次',
  farmReap: '收成{0}次',
  farmHelp: '幫別人照料農田{0}次',
  farmSteal: '偷取別服作物{0}次',

  clanDonate: '為仙盟捐獻{0}次',
  clanBoss: '挑戰仙盟首領{0}次',
  clanCard: '在仙盟翻開{0}張牌',
  clanFeed: '餵養守護獸{0}次',
};

export type Goal = keyof typeof goals;

export const goal = (needType: Goal, needNum: number) => ({ needType, needNum, desc: goals[needType] });
