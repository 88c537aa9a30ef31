import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  {
    ...{ id: 10100144, name: '塔券', color: 4, category: 101, icon: 'ticket', desc: '登塔者的憑證，可兌換珍奇。' },
    price: { id: 10100001, num: 12 },
  },
  { id: 10100034, name: '活動積分', color: 3, category: 101, icon: 'flag', desc: '活動中的表現。' },
  { id: 10100171, name: '目標積分', color: 3, category: 101, icon: 'flag', desc: '完成目標的憑證。' },
  { id: 30400001, name: '宴席請帖', color: 4, category: 304, icon: 'letter', desc: '每日可通過宴會獲得體力。' },
  {
    id: 33200001,
    name: '聚寶石',
    color: 4,
    category: 332,
    icon: 'stone',
    desc: '聚寶礦中挖出的石頭，識貨的人願出高價。',
  },
  {
    ...{ id: 33200002, name: '鐵鎬', color: 3, category: 332, icon: 'pick', desc: '在聚寶礦挖一次礦。' },
    path: ['1#directBuy', '1#dailyLottery'],
  },
  {
    ...{
      id: 33200003,
      name: '金鎬',
      color: 5,
      category: 332,
      icon: 'pick',
      desc: '在聚寶礦挖一次礦，抵得上十把鐵鎬的歷練。',
    },
    path: ['1#directBuy', '1#todayRecharge'],
  },
  {
    ...{ id: 33200004, name: '觀影券', color: 4, category: 332, icon: 'scroll', desc: '不必看影片，也能領取觀影禮。' },
    path: ['1#directBuy', '1#dailyLottery'],
  },
  {
    ...{ id: 35000101, name: '福緣寶匣', color: 4, category: 350, icon: 'chest', desc: '轉出八件寶物之一。' },
    ...{ usable: true, available: true, path: ['1#directBuy', '1#dailyLottery'] },
  },
  {
    ...{ id: 35000102, name: '天機寶匣', color: 5, category: 350, icon: 'chest', desc: '天機難測，打開才知。' },
    ...{ usable: true, available: true, path: ['1#directBuy', '1#todayRecharge'] },
  },
  {
    ...{ id: 34000008, name: '轉輪鑰匙', color: 5, category: 340, icon: 'key', desc: '轉動幸運輪。' },
    path: ['1#luckyWheel#1', '2#完成幸運輪的每日任務', '2#購買輪盤禮包'],
  },
  {
    id: 34000012,
    name: '討妖符',
    color: 4,
    category: 340,
    icon: 'scroll',
    desc: '討伐來襲的妖獸。',
    path: ['1#monsterQuests', '1#monsterGift'],
  },
  {
    id: 34000013,
    name: '討妖令',
    color: 4,
    category: 340,
    icon: 'token',
    desc: '換取討妖的獎賞。',
    path: ['1#monster'],
  },
  {
    id: 34800001,
    name: '黃金券',
    color: 5,
    category: 348,
    icon: 'ticket',
    desc: '在黃金屋抽獎。',
    path: ['1#goldenHouseGift', '2#黃金屋的階段獎勵'],
  },
  { id: 35000006, name: '開服心願匣', color: 5, category: 350, icon: 'chest', desc: '開服時許下的心願。' },
  { id: 35000010, name: '合服心願匣', color: 5, category: 350, icon: 'chest', desc: '合服時許下的心願。' },
]);
