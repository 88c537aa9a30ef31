/*
 * Turns a list of names and summaries into the chapters of the story, with rewards that grow by
 * position. Chapter 1 gives 100 jade and 2000 copper, chapter 8 gives 240 and 16000.
 */
import { COPPER, JADE } from '@/conf/goods';
import { type RowOf, sheet } from '../../../game/sheet';

/**
 * Each entry is a name and then a summary. The position becomes the id, so new chapters go at the
 * end: inserting one earlier would shift the ids that questsChapterInfo and questsSeeInfo refer
 * to.
 */
const chapters = [
  ['渡口無燈', '一封沒有名字的信，把你帶到霧燈渡口。渡口的燈已經三夜沒亮，江上的船，一條也不敢靠岸。'],
  ['蘆芯與油', '點燈要芯，也要油。芯長在蘆花灘的老蘆葦裡；油，在一隻吃得很飽的鼬鼠那裡。'],
  ['石磨谷', '芯有了，油有了，燈卻點不著：光被人拿走了。石磨谷的磨盤三夜沒停，磨的不是麥子。'],
  ['一燈如故', '磨影吐出了三夜的光。你把它帶回渡口，才知道那封信，原來是寫給燈的。'],
  ['水路等風', '船靠岸了，風還沒有來。'],
  ['山路等鞋', '翻過這座山，要磨破三雙鞋。'],
  ['紙城夜市', '那座城只在夜裡摺起來。'],
  ['霽山', '雨停的地方。'],
];

/** Chapters of the story. The last four have no quests yet. */
export default sheet<RowOf<'questsChapter'>>(
  chapters.map(([name, summary], i) => ({
    id: i + 1,
    name,
    summary,
    awards: [
      { id: JADE, num: 100 + 20 * i },
      { id: COPPER, num: 2000 * (i + 1) },
    ],
  })),
  { awards: 'item' },
);
