import { type RowOf, sheet } from '../../../game/sheet';
import { gooseClerk, miller, scaleMan, talk, weaver } from '../../pve/sheets/dialogue';
import { MASKED_GUEST, NIGHT_WATCH } from './pvePoint.takeout';

const maskedGuest = { leftName: '蒙面客', leftAssets: 110135 };
const nightWatch = { leftName: '夜哨', leftAssets: 110125 };

const HAND = '交貨#handTakeout#0&先等等#cancel#0';
const fight = (pointId: number) => `打就打#attack#${pointId}&先等等#cancel#0`;

/** As with all quests: 03 at the goal, 04 after it. */
export default sheet<RowOf<'dialogue'>>([
  talk(6000001003, scaleMan, ['放上來。……少了一顆。路上誰吃了？', '風。'], ['風不付錢。你付。', '', HAND]),
  talk(6000002003, weaver, ['泥殼還燙。你是跑來的？', '雨在後面追。', HAND]),
  talk(6000003003, gooseClerk, ['鵝數過了：刺四十一根。帳上寫的是四十。', '多的那根，算牠的。', HAND]),
  talk(6000004003, miller, ['七籠。我叫石七，所以吃七籠。', '要是叫石百呢？'], ['那得先加工錢。', '', HAND]),
  talk(6000007003, weaver, ['桂花是去年的？', '掌櫃說，香是今年的。', HAND]),
  talk(6000008003, gooseClerk, ['包子放下。鵝只是看看。', '牠看很久了。', HAND]),

  talk(
    6000005003,
    maskedGuest,
    ['麵放下，人別走。我吃麵，從不讓人看見臉。', '那你怎麼吃？'],
    ['打贏我，你就知道了。', '', fight(MASKED_GUEST)],
  ),
  talk(6000005004, maskedGuest, ['……轉過身去吃。', '', '麵要坨了#handTakeout#0']),
  talk(
    6000006003,
    nightWatch,
    ['站住！口令？', '紅燒肉。'],
    ['對是對了，可這一夜太長，先陪我們過兩招。', '', fight(NIGHT_WATCH)],
  ),
  talk(6000006004, nightWatch, ['醒了醒了。肉呢？', '', '在這裡#handTakeout#0']),

  talk(1005008101, maskedGuest, ['不要問我是誰。問我吃了沒有。']),
  talk(1008008101, nightWatch, ['夜裡只有兩種聲音：風，和肚子。']),
]);
