import { type RowOf, sheet } from '../../../game/sheet';

const weaponChest = { color: 6, category: 308, icon: 'chest', usable: true };

const grown = (id: number, name: string, color: number, icon: string, desc: string): RowOf<'item'> => ({
  ...{ id, name, color, category: 362, icon, desc },
  path: ['1#festivalExchange'],
});
const banger = (id: number, name: string, color: number, icon: string, desc: string): RowOf<'item'> => ({
  ...{ id, name, color, category: 362, icon, desc },
  path: ['1#festivalBeastGift'],
});

export default sheet<RowOf<'item'>>([
  { id: 10300034, name: '節慶魚餌', color: 4, category: 103, icon: 'fish', desc: '增加節慶釣魚次數。' },
  { id: 10300040, name: '競猜券', color: 4, category: 103, icon: 'scroll', desc: '增加競猜次數。' },
  {
    ...{ id: 32700001, name: '競猜籌碼', color: 4, category: 327, icon: 'coin', desc: '靈寵賽跑的籌碼。' },
    path: ['1#petRaceQuests', '1#petRaceShop'],
  },
  {
    ...{ id: 36200003, name: '競速獎章', color: 5, category: 362, icon: 'flag', desc: '競猜所得，可在賽跑商店兌換。' },
    path: ['1#petRace'],
  },
  { id: 34000015, name: '餃子皮', color: 3, category: 340, icon: 'bowl', desc: '包餃子要用的皮。' },
  {
    ...{ id: 34000016, name: '小金錘', color: 5, category: 340, icon: 'goldHammer', desc: '敲開金蛋。' },
    path: ['1#festivalEggs', '2#完成砸金蛋的每日任務', '2#購買金蛋禮包'],
  },
  {
    ...{ id: 30800011, name: '青鋒寶匣', ...weaponChest, desc: '三樣鑄劍的珍材，任選其一。' },
    awards: [
      { id: 32400012, num: 8 },
      { id: 34000021, num: 10 },
      { id: 32000003, num: 10 },
    ],
  },
  {
    ...{ id: 30800012, name: '長纓寶匣', ...weaponChest, desc: '三樣鍛槍的珍材，任選其一。' },
    awards: [
      { id: 32400012, num: 12 },
      { id: 34000022, num: 15 },
      { id: 32000003, num: 15 },
    ],
  },
  {
    ...{ id: 30800013, name: '落霞寶匣', ...weaponChest, desc: '三樣製弓的珍材，任選其一。' },
    awards: [
      { id: 32400011, num: 10 },
      { id: 34000020, num: 20 },
      { id: 32000002, num: 10 },
    ],
  },
  {
    ...{ id: 36200001, name: '燈花', color: 4, category: 362, icon: 'lampFlower' },
    desc: '燈芯上結出的花，年節時人人肯收，可換各樣年貨。',
    path: ['1#festivalGift', '1#festivalMoney', '2#節慶登入'],
  },
  {
    ...{ id: 36200002, name: '如意結', color: 4, category: 362, icon: 'silkKnot' },
    desc: '紅絲編成的吉祥結，雲遊商人最愛收，可換天南海北的寶物。',
    path: ['1#festivalEggs', '2#購買金蛋禮包'],
  },
  grown(36201011, '雪球', 3, 'snowball', '堆雪人要用的雪球。'),
  grown(36201012, '仙露', 4, 'vial', '澆灌節慶樹的仙露。'),
  banger(36207001, '小爆竹', 3, 'smallBanger', '嚇一嚇年獸，一聲響。'),
  banger(36207002, '大爆竹', 4, 'largeBanger', '重重嚇一嚇年獸，兩聲響。'),
  banger(36207003, '沖天炮', 5, 'rocket', '年獸最怕的爆竹，三聲響。'),
  {
    ...{ id: 36207011, name: '獸鬃', color: 4, category: 362, icon: 'mane' },
    desc: '年獸逃走時掉下的鬃毛，可換各樣年貨。',
    path: ['1#festivalBeast'],
  },
]);
