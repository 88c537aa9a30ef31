import { type RowOf, sheet } from '../../../game/sheet';

/** What the gu mother says to a care: when she needs nothing, when it is the right one, and when it isn't. */
export default sheet<RowOf<'guMuSoulEvent'>>([
  {
    id: 1,
    clickDialogues: ['我剛吃過月光，很飽。', '這片葉子留著當枕頭吧。'],
    rightDialogues: ['是桑葉尖！<#o>你怎麼知道我餓了？<#n>', '好吃得想多長一對翅膀！'],
    errorDialogues: ['我想吃東西，不是想玩水……', '肚子咕咕叫，你聽見了嗎？'],
  },
  {
    id: 2,
    clickDialogues: ['翅膀還沒乾呢。', '露水留給明天早上。'],
    rightDialogues: ['露水涼涼的，<#g>翅膀都亮了！<#n>', '再沖一下背後，對，就是那裡！'],
    errorDialogues: ['身上黏黏的，想洗一洗……', '花粉沾到鼻子上了，哈啾！'],
  },
  {
    id: 3,
    clickDialogues: ['讓我歇一會兒，就一會兒。', '等蝴蝶們來了再玩。'],
    rightDialogues: ['再來一次！<#c>再飛高一點！<#n>', '捉到你啦！換你來追我！'],
    errorDialogues: ['沒有人陪我玩……', '我想飛一圈，你要不要一起？'],
  },
]);
