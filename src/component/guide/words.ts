import { Rect, Stage } from '@/engine';
import type { Hint } from './Hint';
import type { Room, Span } from './search';

/** Between the words and what their tail points at. */
const GAP = 18;
/** At least so much of the words lies along what their tail points at. */
const REACH = 36;
/** As wide is the way from the words to what they mean: another thing there would seem to be meant. */
const WAY = 60;
export const MARGIN = 6;
/** Where round buttons lie all around the target, the words leave it to the hand, and stand at most so far off. */
const APART = 240;
/** Around the words. */
const BREATH = 2;
/** Words are tried in steps of so many pixels. */
const STEP = 4;
/** Of two stands that cover as little, the cheaper one is taken. For each further line of the words, and for each pixel aside. */
export const COST = { line: 700, aside: 3, byHand: 2000, apart: 60_000 };

export interface Words {
  /** Which of their shapes they take. */
  readonly shape: number;
  /** Whether they stand beside the hand, which then leads to the target, or beside the target itself. */
  readonly isByHand: boolean;
  /** On which side of it they are: left or above is -1. Both are 0 for words that stand apart, without a tail. */
  readonly across: number;
  readonly down: number;
  /** From its left top corner to theirs. */
  readonly x: number;
  readonly y: number;
}

/** Where words of one shape may stand on one side of an anchor. */
export interface WordsRoom extends Room {
  readonly words: Omit<Words, 'x' | 'y'>;
  readonly anchor: Rect;
}

const SIDES = [
  { across: 0, down: -1, cost: 0 },
  { across: 0, down: 1, cost: 600 },
  { across: -1, down: 0, cost: 2000 },
  { across: 1, down: 0, cost: 2000 },
];

/** With a tail that points at an anchor: the target or the hand. */
export const roomsBeside = ({ shapes, target }: Hint, anchor: Rect, isByHand: boolean): WordsRoom[] =>
  shapes.flatMap((size, shape) =>
    SIDES.map(({ across, down, cost }) => ({
      words: { shape, isByHand, across, down },
      anchor,
      target,
      size,
      air: BREATH,
      xs: spanBeside(across, anchor.x, anchor.width, size.width, Stage.width),
      ys: spanBeside(down, anchor.y, anchor.height, size.height, Stage.height),
      step: STEP,
      priceOf: (way, loss) => cost + shape * COST.line + (isByHand ? COST.byHand : 0) + way * COST.aside + loss,
    })),
  );

/** Around the target, where a hand shows what is meant. */
export const roomsApart = ({ shapes, target }: Hint): WordsRoom[] =>
  shapes.map((size, shape) => ({
    words: { shape, isByHand: false, across: 0, down: 0 },
    anchor: target,
    target,
    size,
    air: BREATH,
    xs: spanAround(target.x, target.width, size.width, Stage.width),
    ys: spanAround(target.y, target.height, size.height, Stage.height),
    step: STEP,
    priceOf: (way, loss) => COST.apart + shape * COST.line + way * COST.aside + loss,
  }));

/** No more than the place where words stand already. */
export function roomOf(hint: Hint, { x, y, ...words }: Words, anchor: Rect): WordsRoom {
  const isApart = !words.across && !words.down;
  const rooms = isApart ? roomsApart(hint) : roomsBeside(hint, anchor, words.isByHand);
  const { shape, across, down } = words;
  const isTheirs = (room: WordsRoom) =>
    room.words.shape === shape && room.words.across === across && room.words.down === down;
  const room = rooms.find(isTheirs)!;
  const at = (place: number, [, , from, to]: Span): Span => [place, place, from, to];
  return { ...room, xs: at(anchor.x + x, room.xs), ys: at(anchor.y + y, room.ys) };
}

function spanAround(from: number, length: number, own: number, room: number): Span {
  const [first, last] = [from - GAP - own, from + length + GAP];
  return [Math.max(MARGIN, first - APART), Math.min(room - MARGIN - own, last + APART), first, last];
}

/** Beyond the anchor, or all along it and best in its middle. */
function spanBeside(side: number, from: number, length: number, own: number, room: number): Span {
  const last = room - MARGIN - own;
  if (side) {
    const start = side < 0 ? from - GAP - own : from + length + GAP;
    return [Math.max(MARGIN, start), Math.min(last, start), start, start];
  }
  const reach = Math.min(REACH, length / 2, own / 2);
  const middle = from + (length - own) / 2;
  return [Math.max(MARGIN, from + reach - own), Math.min(last, from + length - reach), middle, middle];
}

/** What lies between words and the end of their tail, which comes from where they are next to it. */
export function between(words: Rect, { x, y, width, height, right, bottom }: Rect): Rect {
  const start = (middle: number, from: number, to: number) => Math.max(from, Math.min(to - WAY, middle - WAY / 2));
  const top = start(y + height / 2, words.y, words.bottom);
  if (words.right <= x) return new Rect(words.right, top, x - words.right, WAY);
  if (words.x >= right) return new Rect(right, top, words.x - right, WAY);
  const left = start(x + width / 2, words.x, words.right);
  const from = Math.min(words.bottom, bottom);
  return new Rect(left, from, WAY, Math.max(words.y, y) - from);
}
