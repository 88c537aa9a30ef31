import { type RowOf, sheet } from '../../../game/sheet';

export default sheet<RowOf<'item'>>([
  {
    id: 10100061,
    name: '仙盟貢獻',
    color: 4,
    category: 101,
    icon: 'hall+coin',
    desc: '為仙盟出力的憑證。',
    path: ['1#clan', '2#仙盟捐獻'],
  },
  { id: 10200005, name: '仙盟經驗', color: 4, category: 102, icon: 'hall+arrowUp', desc: '使仙盟成長的歷練。' },
  { id: 10200021, name: '秘境積分', color: 4, category: 102, icon: 'flag+mask', desc: '全盟在妖獸秘境所得的積分。' },
  { id: 10300012, name: '洗牌令', color: 3, category: 103, icon: 'token+swap', desc: '增加洗牌次數。' },
  { id: 10300014, name: '首領令', color: 4, category: 103, icon: 'token+hall', desc: '增加仙盟首領次數。' },
  {
    id: 30100001,
    name: '盟主賀禮',
    color: 5,
    category: 301,
    icon: 'box+hall',
    desc: '創立仙盟的賀禮。',
    usable: true,
    awards: [
      { id: 10100001, num: 200 },
      { id: 10100061, num: 500 },
      { id: 10100011, num: 50_000 },
    ],
  },
  ...[
    { id: 34100103, name: '清露穀', color: 2, icon: 'herb+drop', resNum: 20, desc: '沾著晨露的穀子。' },
    { id: 34100104, name: '蜜漬靈果', color: 4, icon: 'peach', resNum: 200, desc: '甜得守護獸直晃尾巴。' },
    { id: 34100105, name: '守護獸糧', color: 3, icon: 'bowl', resNum: 60, desc: '守護獸愛吃的糧食。' },
  ].map((food) => ({ ...food, category: 341, path: ['2#妖獸秘境的小怪'] })),
]);
