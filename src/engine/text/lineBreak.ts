import { isWide } from './Font';

/** Marks that close or end something: they stay with what stands before them. */
const CLOSING = new Set('，。、；：？！…—～〜·・）」』】》〉〕］｝〗”’％‰℃ーゝゞ々,.;:?!)]}%\'"');
/** Marks that open something or belong to the number behind them. */
const OPENING = new Set('（「『【《〈〔［｛〖“‘([{$￥＄#＃\'"');

/** A character, or a picture in the text, with the room that it takes. */
export interface Glyph {
  char: string;
  width: number;
}

/** Stands for a picture or a button in the text. It stays with a number or a Latin word beside it. */
export const INLINE = '\ufffc';

/** Whether a line may end between two characters. */
export function canBreak(before: string, after: string): boolean {
  if (after === ' ' || CLOSING.has(after) || OPENING.has(before)) return false;
  return before === ' ' || isWide(before) || isWide(after);
}

/** A last line of fewer characters looks lost below a long one. */
const COMPANY = 4;
const LONG = 9;
/** Where a text of two lines may well go on in the second one, unless that leaves less than this share of the first. */
const PAUSE = /[，。；：！？]/;
const LEAST_SHARE = 0.4;
/** A second line of less than this share of the first had better begin after the pause. */
const SHORT_SHARE = 0.5;

/**
 * Where the lines end that the glyphs fill: the index behind each line's last glyph. Spaces at a line's end may
 * stand out. A word breaks only when it is longer than a whole line. No paragraph leaves a character or two alone.
 */
export function breakLines(glyphs: readonly Glyph[], maxWidth: number): number[] {
  const ends: number[] = [];
  let start = 0;
  let width = 0;
  let chance = 0;
  let widthAtChance = 0;
  for (let i = 0; i < glyphs.length; i++) {
    const { char, width: own } = glyphs[i];
    if (char === '\n') {
      keepCompany(glyphs, ends, i, maxWidth);
      ends.push(i + 1);
      start = i + 1;
      width = 0;
      continue;
    }
    if (i > start && canBreak(glyphs[i - 1].char, char)) {
      chance = i;
      widthAtChance = width;
    }
    // Sums of widths differ from the given width by rounding alone when a text was measured to fit.
    while (i > start && char !== ' ' && width + own > maxWidth + 0.01) {
      if (chance <= start) {
        chance = i;
        widthAtChance = width;
      }
      ends.push(chance);
      start = chance;
      width -= widthAtChance;
    }
    width += own;
  }
  keepCompany(glyphs, ends, glyphs.length, maxWidth);
  ends.push(glyphs.length);
  return ends;
}

/** Gives the last line of a paragraph, which ends at `end`, some characters of the line before it. */
function keepCompany(glyphs: readonly Glyph[], ends: number[], end: number, maxWidth: number): void {
  const last = ends.at(-1) ?? 0;
  const before = ends.at(-2) ?? 0;
  if (last - before < LONG || end === last || glyphs[last - 1].char === '\n') return;
  const isAlone = end - last < COMPANY;
  const isSecond = !before || glyphs[before - 1].char === '\n';
  if (!isAlone && (!isSecond || end - last >= (last - before) * SHORT_SHARE)) return;
  const least = before + (last - before) * LEAST_SHARE;
  const fits = (at: number) => glyphs.slice(at, end).reduce((sum, { width }) => sum + width, 0) <= maxWidth;
  let place = 0;
  for (let at = last - 1; at >= least && fits(at); at--) {
    if (!canBreak(glyphs[at - 1].char, glyphs[at].char)) continue;
    const isPause = isSecond && PAUSE.test(glyphs[at - 1].char);
    if (isPause || (isAlone && !place && end - at >= COMPANY)) place = at;
    if (isPause) break;
  }
  if (place) ends[ends.length - 1] = place;
}

/** Half codes, joiners and accents: only texts with these have characters of several codes. */
const JOINED = /[\ud800-\udfff]|[\u0300-\u036f]|\u200d|\ufe0f/;
const segmenter = typeof Intl !== 'undefined' && 'Segmenter' in Intl ? new Intl.Segmenter() : null;

/** The characters as the player sees them: a picture character made of several codes is one. */
export function splitCharacters(text: string): string[] {
  if (!JOINED.test(text)) return text.split('');
  return segmenter ? Array.from(segmenter.segment(text), (s) => s.segment) : Array.from(text);
}
