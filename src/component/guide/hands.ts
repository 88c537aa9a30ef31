import { Rect } from '@/engine';
import type { Hint } from './Hint';
import { overlap } from './signs';

/** How far the hand reaches from the place that it touches. */
const HAND = { width: 92, height: 108 };
const FINGER = 40;
/** So thick it is around its tip. */
const TIP = 10;
const RING = 36;
/** What it costs to be taken for a hint at something else, or nearly. */
const MISTAKEN = 30_000;
const CLOSE = 4000;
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
  // On one that is as wide as a row it may lie where that is empty.
  [0.45, -1, TOUCH],
  // Outside and off the middle, a hand from below would seem to mean what is there.
]).filter(({ across, rim, isAbove }) => isAbove || !across || rim === TOUCH);
const ON_CARD = handsOn(
  [0.1, 0.4, 0.7].flatMap((across) => [0.2, 0, 0.4, -0.2, 0.5, 0.8].map((down): Touch => [across, down, 0])),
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

/** How much a hand seems to mean another thing: its finger lies there, or the ring around its tip touches it. */
export function mistakenFor(other: Rect, { x, y, right, bottom }: Rect, { isAbove, isLeft }: Hand): number {
  const finger = new Rect(
    isLeft ? right + TIP - FINGER : x - TIP,
    isAbove ? bottom + TIP - FINGER : y - TIP,
    FINGER,
    FINGER,
  );
  if (overlap(finger, other) > FINGER ** 2 / 4) return MISTAKEN;
  const ring = new Rect((isLeft ? right : x) - RING, (isAbove ? bottom : y) - RING, RING * 2, RING * 2);
  return overlap(ring, other) ? CLOSE : 0;
}
