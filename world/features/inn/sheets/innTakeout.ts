import { YAOHE_ITEM } from '@/conf/inn/InnConstants';
import { type Goods, sheet } from '../../../game/sheet';
import type { TakeoutRow } from '../innRO.takeout';

const copper = (num: number): Goods => ({ id: 10100011, num });

/** What is ordered, and how the customers wait for it. The quest tells the rest. */
export default sheet<TakeoutRow>(
  [
    {
      id: 1,
      questsId: 60000010,
      dish: 6,
      extraAwards: [copper(600)],
      dialogues: ['湯圓涼一分，輕一錢。', '老朽的秤，餓了。'],
    },
    {
      id: 2,
      questsId: 60000020,
      dish: 5,
      extraAwards: [copper(600)],
      tip: [copper(188)],
      dialogues: ['雨又大了。', '雞要整隻的，話要半句的。', '走慢些，別淋濕了。'],
    },
    {
      id: 3,
      questsId: 60000030,
      dish: 3,
      extraAwards: [copper(800)],
      dialogues: ['鵝說，已經遲了。', '鵝還說，魚刺要數過。'],
    },
    {
      id: 4,
      questsId: 60000040,
      dish: 2,
      extraAwards: [{ id: YAOHE_ITEM, num: 1 }],
      dialogues: ['磨停了，肚子沒停。', '包子呢？'],
    },
    {
      id: 5,
      questsId: 60000050,
      dish: 1,
      extraAwards: [{ id: YAOHE_ITEM, num: 1 }],
      fights: true,
      dialogues: ['麵到了先別叫我。', '我在等人。也可能在等麵。', '不許看我怎麼吃。'],
    },
    {
      id: 6,
      questsId: 60000060,
      dish: 4,
      extraAwards: [copper(1200)],
      fights: true,
      dialogues: ['夜哨沒有別的，只有餓。', '誰？……送飯的？再說一遍。'],
    },
    {
      id: 7,
      questsId: 60000070,
      dish: 6,
      extraAwards: [copper(800)],
      dialogues: ['今天不下雨，想吃甜的。', '桂花是去年的，也行。'],
    },
    {
      id: 8,
      questsId: 60000080,
      dish: 2,
      extraAwards: [copper(800)],
      tip: [copper(88)],
      dialogues: ['包子是給鵝的。不，不是給鵝吃的。', '鵝在看門口。'],
    },
  ],
  { questsId: 'quests', dish: 'recipes', extraAwards: 'item', tip: 'item' },
);
