/*
 * Gives the moods of a gu mother their ids, colours and stories.
 */
import { type RowOf, sheet } from '../../../game/sheet';

/**
 * A mood's id is its place here, from 1. Neighbours get place % 4 + 1 as theirs, so with fewer
 * than four moods some would point to no row.
 */
const MOODS: [name: string, color: number, story: string][] = [
  [
    '昏昏欲睡',
    2,
    '昨夜的雨下得太久，她聽著聽著，便把自己團成了一顆露珠。<br>今天她只想<#g>曬太陽<#n>，誰來說話都只動一動觸鬚。',
  ],
  [
    '悠然自得',
    3,
    '她在竹葉上走了三個來回，數清了一百零八條葉脈，很是滿意。<br>這樣的日子，<#o>新的小蟲子<#n>也會長得穩穩當當。',
  ],
  [
    '滿心歡喜',
    4,
    '渡口的船夫今早對她說了聲「早」。她高興了整整一天，翅上的花紋都<#c>亮了一圈<#n>。<br>趁她高興，去替她尋個伴吧。',
  ],
  [
    '神采飛揚',
    5,
    '她夢見自己變成一位姑娘，穿著金色的衣裳，在月亮底下跳舞。<br>醒來時，腳邊真的落著<#o>一小片金粉<#n>。她說，今天什麼都能成。',
  ],
];

/** The gu mother feels different every day. */
export default sheet<RowOf<'guMuMood'>>(
  MOODS.map(([name, color, storyDesc], i) => ({ id: i + 1, name, color, storyDesc })),
  { color: 'color' },
);
