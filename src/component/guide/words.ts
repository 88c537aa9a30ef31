import { Rect, Stage } from '@/engine';
import type { Hint } from './Hint';
import type { Sight } from './Sight';

/** Between the words and what their tail points at. */
const GAP = 18;
/** At least so much of the words lies along what their tail points at. */
const REACH = 36;
/** As wide is the way from the words to what they mean: another thing there would seem to be meant. */
const WAY = 60;
const MARGIN = 6;
/** Around the words. Without a tail they would seem to mean whatever is near. */
const BREATH = 2;
const SPACE = 10;
/** Words are tried in steps of so many pixels, and apart from the target in larger ones. */
const STEP = 4;
const STRIDE = 12;
/** Further away from the target they never stand. */
const FAR = 400;
/** Words that stand apart have left their place to cover nothing. */
const IN_VAIN = 30_000;
/** Of two stands that cover as little, the cheaper one is taken. For each further line of the words, and for each pixel aside. */
export const COST = { line: 700, aside: 3, byHand: 1500, apart: 6000, far: 12 };

export interface Words {
  /** Which of their shapes they take. */
  readonly shape: number;
  /** Whether they stand beside the hand, which then leads to the target, or beside the target itself. */
  readonly isByHand: boolean;
  /** On which side of it they are: left or above is -1. On none they stand apart, and the hand alone leads. */
  readonly across: number;
  readonly down: number;
  /** From its left top corner to theirs. */
  readonly x: number;
  readonly y: number;
}

/** Words at a place. What they cover is looked at last, since most places are too dear before. */
export interface Place {
  readonly words: Words;
  readonly rect: Rect;
  readonly cost: number;
  loss?: number;
}

const SIDES = [
  { across: 0, down: -1, cost: 0 },
  { across: 0, down: 1, cost: 600 },
  { across: -1, down: 0, cost: 2000 },
  { across: 1, down: 0, cost: 2000 },
];

/** With a tail that points at an anchor: the target or the hand. */
export function placesBeside({ shapes }: Hint, anchor: Rect, isByHand: boolean): Place[] {
  const places = shapes.flatMap(({ width, height }, shape) =>
    SIDES.flatMap(({ across, down, cost }) =>
      startsOf(across, anchor.x, anchor.width, width, Stage.width).flatMap((x) =>
        startsOf(down, anchor.y, anchor.height, height, Stage.height).map((y) => {
          const rect = new Rect(x, y, width, height);
          const aside = across
            ? offMiddle(y, height, anchor.y, anchor.height)
            : offMiddle(x, width, anchor.x, anchor.width);
          return {
            words: { shape, isByHand, across, down, x: x - anchor.x, y: y - anchor.y },
            rect,
            cost: cost + aside * COST.aside + shape * COST.line + (isByHand ? COST.byHand : 0),
          };
        }),
      ),
    ),
  );
  return places.sort(byCost);
}

/** Without a tail, anywhere around. */
export function placesApart({ shapes, target }: Hint): Place[] {
  const places = shapes.flatMap(({ width, height }, shape) =>
    startsNear(target.x, target.width, width, Stage.width).flatMap((x) =>
      startsNear(target.y, target.height, height, Stage.height).map((y) => {
        const far = gap(x, width, target.x, target.width) + gap(y, height, target.y, target.height);
        return {
          words: { shape, isByHand: false, across: 0, down: 0, x: x - target.x, y: y - target.y },
          rect: new Rect(x, y, width, height),
          cost: COST.apart + far * COST.far + shape * COST.line,
        };
      }),
    ),
  );
  return places.sort(byCost);
}

const byCost = (one: Place, other: Place) => one.cost - other.cost;

/** What words cover, with a little air around them, and what lies between them and the end of their tail. */
export function lossOf({ rect, words }: Place, anchor: Rect, sight: Sight): number {
  const { x, y, width, height } = rect;
  const lossWith = (air: number) => sight.lossAt(new Rect(x - air, y - air, width + 2 * air, height + 2 * air));
  if (words.across || words.down) return lossWith(BREATH) + sight.lossAt(between(rect, anchor));
  const loss = lossWith(SPACE);
  return loss && loss + IN_VAIN;
}

/** Where words may begin on one axis: beyond the anchor, or all along it. */
function startsOf(side: number, from: number, length: number, own: number, room: number): number[] {
  const last = room - MARGIN - own;
  if (side) {
    const start = side < 0 ? from - GAP - own : from + length + GAP;
    return start >= MARGIN && start <= last ? [start] : [];
  }
  const reach = Math.min(REACH, length / 2, own / 2);
  return steps(Math.max(MARGIN, from + reach - own), Math.min(last, from + length - reach));
}

/** The same for words apart. There is always such a place. */
function startsNear(from: number, length: number, own: number, room: number): number[] {
  const last = room - MARGIN - own;
  const first = Math.max(MARGIN, Math.min(last, from - FAR));
  return steps(first, Math.min(last, from + length + FAR), STRIDE);
}

const steps = (from: number, to: number, step = STEP): number[] =>
  Array.from({ length: Math.max(0, Math.floor((to - from) / step) + 1) }, (_, i) => from + i * step);

const offMiddle = (start: number, own: number, from: number, length: number) =>
  Math.abs(start + own / 2 - from - length / 2);

/** How far one lies from the other on an axis. */
const gap = (start: number, own: number, from: number, length: number) =>
  Math.max(from - start - own, start - from - length, 0);

/** What lies between words and the end of their tail, which comes from where they are next to it. */
function between(words: Rect, { x, y, width, height, right, bottom }: Rect): Rect {
  const start = (middle: number, from: number, to: number) => Math.max(from, Math.min(to - WAY, middle - WAY / 2));
  const top = start(y + height / 2, words.y, words.bottom);
  if (words.right <= x) return new Rect(words.right, top, x - words.right, WAY);
  if (words.x >= right) return new Rect(right, top, words.x - right, WAY);
  const left = start(x + width / 2, words.x, words.right);
  const from = Math.min(words.bottom, bottom);
  return new Rect(left, from, WAY, Math.max(words.y, y) - from);
}
