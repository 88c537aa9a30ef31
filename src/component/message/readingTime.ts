/** What a player needs (ms) to notice a text, and for each of its characters. */
const NOTICE_MS = 700;
const CHARACTER_MS = 110;
const MARKS = /<[^>]*>/g;

/** For how long (ms) a text stays that goes by itself. */
export function readingTime(text: string, least: number): number {
  return Math.max(least, NOTICE_MS + CHARACTER_MS * text.replace(MARKS, '').length);
}
