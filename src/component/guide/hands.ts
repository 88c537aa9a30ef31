import { Rect } from '@/engine';
import type { Hint } from './Hint';
import { middleOf, overlap } from './signs';

/** Its picture is shown smaller: between two rows of buttons there is hardly room for more. */
export const HAND_SIZE = 0.8;
/** How far the hand reaches from the place that it touches. */
export const HAND = { width: 74, height: 86 };
const FINGER = 32;
/** So thick it is around its tip. */
const TIP = 8;
const RING = 29;
/** The finger comes from a corner, with the palm behind it: beside the finger there is room for a neighbour. */
const PALM = 24;
/** What it costs when the ring around the tip touches something else. */
const CLOSE = 4000;
/** So much of another button may be touched: it is drawn a little smaller. */
const RIM = 4;
/** Another button is covered only where there is no other way, then as little of it as can be, and never its middle. */
const COVERED = { touched: 100_000, each: 20, middle: 300_000 };
/** It lies rather on a name than in a face. */
export const IN_FACE = 11_000;
/** So far within the rim of the target the finger touches it. Where a label stands there, it stays just outside. */
const TOUCH = 14;
const BARE_TOUCH = -10;
/** On a card of this size there is room for the finger between face and name. */
const CARD = { width: 150, height: 220 };

/** A way to point at a target. Of two that cover as little, the cheaper one is taken. */
export interface Hand {
  /** Where its finger is, from the middle (0) to the rim (1) of the target, on the side from which it comes. */
  readonly across: number;
  readonly down: number;
  readonly rim: number;
  readonly isAbove: boolean;
  readonly isLeft: boolean;
  readonly cost: number;
}

type Touch = readonly [across: number, down: number, rim: number];

/** The hand comes from below and the right, unless there is no room or something to see. */
const handsOn = (touches: readonly Touch[], step = 300): Hand[] =>
  touches.flatMap(([across, down, rim], i) =>
    [0, 1, 2, 3].map((bits) => {
      const [isAbove, isLeft] = [(bits & 1) > 0, (bits & 2) > 0];
      return { across, down, rim, isAbove, isLeft, cost: i * step + Number(isAbove) * 800 + Number(isLeft) * 300 };
    }),
  );
const ON_BUTTON = handsOn([
  [0, 1, TOUCH],
  [0, 1, BARE_TOUCH],
  // Off the middle it leaves a neighbour free.
  [-0.4, 1, TOUCH],
  [1, 0, TOUCH],
  [1, 1, TOUCH],
  [1, 0.4, TOUCH],
  // At the foot of the stage it comes from above, and has the button behind it.
  [1, -0.6, TOUCH],
  [0.7, 1, BARE_TOUCH],
  [1, 0, BARE_TOUCH],
  // On one that is as wide as a row it may lie where that is empty.
  [0.45, -1, TOUCH],
  [0.6, -1, TOUCH],
  // Among others it lies rather on its own button than on theirs.
  ...[0.5, 0].flatMap((down) => [0, 0.25, -0.25, 0.5, -0.5].map((across): Touch => [across, down, 0])),
  // With labels close above it at the foot of the stage there is room on it alone.
  [-0.75, -0.7, 0],
  // Outside and off the middle, a hand from below would seem to mean what is there.
]).filter(({ across, rim, isAbove }) => isAbove || !across || rim !== BARE_TOUCH);
const ON_CARD = handsOn(
  [0.1, 0.4, 0.7, -0.2].flatMap((across) => [0.2, 0, 0.4, -0.2, 0.5, 0.8].map((down): Touch => [across, down, 0])),
  100,
).filter((hand) => !hand.isAbove);

/** All ways that suit a target. */
export const handsFor = ({ target }: Hint): readonly Hand[] =>
  target.width >= CARD.width && target.height >= CARD.height ? ON_CARD : ON_BUTTON;

/** No hand reaches further from its target. */
export const aroundHands = ({ x, y, width, height }: Rect, reach = HAND.height - BARE_TOUCH) =>
  new Rect(x - reach, y - reach, width + 2 * reach, height + 2 * reach);

export function handAt({ target, hasHand }: Hint, { across, down, rim, isAbove, isLeft }: Hand): Rect {
  const { x, y, width, height } = target;
  if (!hasHand) return new Rect(x, y);
  const within = Math.min(rim, height / 4);
  const aside = across * (width / 2 - within);
  const below = down * (height / 2 - within);
  const tipX = x + width / 2 + (isLeft ? -aside : aside);
  const tipY = y + height / 2 + (isAbove ? -below : below);
  return new Rect(isLeft ? tipX - HAND.width : tipX, isAbove ? tipY - HAND.height : tipY, HAND.width, HAND.height);
}

/** What a hand does to another button: it covers it, its finger lies there, or the ring around its tip touches it. */
export function harmTo(other: Rect, { x, y, right, bottom }: Rect, { isAbove, isLeft }: Hand): number {
  const finger = new Rect(
    isLeft ? right + TIP - FINGER : x - TIP,
    isAbove ? bottom + TIP - FINGER : y - TIP,
    FINGER,
    FINGER,
  );
  const palm = new Rect(x, isAbove ? y : y + PALM, HAND.width, HAND.height - PALM);
  const covered = overlap(palm, other, RIM) + overlap(finger, other, RIM);
  if (covered) {
    const isHidden = [palm, finger].some((part) => overlap(part, middleOf(other)));
    return COVERED.touched + covered * COVERED.each + (isHidden ? COVERED.middle : 0);
  }
  const ring = new Rect((isLeft ? right : x) - RING, (isAbove ? bottom : y) - RING, RING * 2, RING * 2);
  return overlap(ring, other) ? CLOSE : 0;
}
