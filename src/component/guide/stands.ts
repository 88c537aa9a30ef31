import { Rect, Stage } from '@/engine';
import { facesInSight, overlap, signsInSight, textsInSight } from './signs';

/** How far the hand reaches from the place that it touches. */
const HAND = { width: 92, height: 108 };
const FINGER = 40;
/** The finger touches the target's rim, so that its label stays free. */
const TOUCH = 14;
/** Between the words and what their tail points at. */
const GAP = 18;
/** On a card of this size the whole hand has room below the face, and leaves the neighbours free. */
const CARD = { width: 150, height: 220 };
/** As wide is the way from the words to what they mean: another thing there would seem to be meant. */
const WAY = 60;
const MARGIN = 12;
/** Letters of the titles fill their lines: more than this of them is never covered. */
const AIR = 1;
/** Of each text and button that is covered, however small: a price is. Its area counts besides. */
const COVERED = 3000;
/** A finger that lies on a twin of the target seems to mean that. */
const MISTAKEN = 30_000;
/** Nothing is worth to leave the stage for, or to cover the target. */
const LOST = 1e6;

/** The size of the words, which depends on how their lines break. */
export interface Shape {
  readonly width: number;
  readonly height: number;
}

export const NO_WORDS: Shape = { width: 0, height: 0 };

/** What a hint points at, the shapes that its words can take, from the widest on, and whether it has a hand. */
export interface Hint {
  readonly target: Rect;
  readonly shapes: readonly Shape[];
  readonly hasHand: boolean;
}

interface Hand {
  /** Where its finger is on the target: at the upper or lower rim, at a side, or in the middle. */
  readonly touch: 'rim' | 'side' | 'middle';
  /** From where it comes. */
  readonly isAbove: boolean;
  readonly isLeft: boolean;
  /** Of two ways that cover as little, the cheaper one is taken. */
  readonly cost: number;
}

interface Words {
  /** Which of their shapes they take. */
  readonly shape: number;
  /** Whether they stand beside the hand, which then leads to the target, or beside the target itself. */
  readonly isByHand: boolean;
  /** On which side of it they are: left or above is -1, and one of both is 0. */
  readonly across: number;
  readonly down: number;
  /** How much of them lies before its middle. */
  readonly share: number;
  readonly cost: number;
}

/** How hand and words stand to their target. */
export interface Stand {
  readonly hand: Hand;
  readonly words: Words;
}

/** The hand comes from below and the right, and the words stand above, unless there is no room or something to see. */
const HANDS: readonly Hand[] = (['rim', 'side', 'middle'] as const).flatMap((touch, far) =>
  [0, 1, 2, 3].map((bits) => {
    const [isAbove, isLeft] = [1, 2].map((bit) => (bits & bit) > 0);
    return { touch, isAbove, isLeft, cost: far * 500 + Number(isAbove) * 800 + Number(isLeft) * 300 };
  }),
);
const SIDES = [
  { across: 0, down: -1, cost: 0 },
  { across: 0, down: 1, cost: 600 },
  { across: -1, down: 0, cost: 2000 },
  { across: 1, down: 0, cost: 2000 },
];
const WORDS = SIDES.flatMap((side) =>
  [0.5, 0.25, 0.75, 0, 1].flatMap((share) => {
    const cost = side.cost + Math.abs(share - 0.5) * 800;
    return [
      { ...side, share, isByHand: false, cost },
      { ...side, share, isByHand: true, cost: cost + 1500 },
    ];
  }),
);

/** The stand that covers the fewest texts, buttons and faces. `twins`: what is just like the target. */
export function chooseStand(hint: Hint, twins: readonly Rect[]): Stand {
  // Words and hand let taps through, but nothing is seen below them: texts and faces count twice.
  const signs = [...signsInSight(), ...textsInSight(), ...facesInSight(), ...facesInSight(), ...twins];
  const lossOf = (place: Rect) => {
    let loss = 0;
    for (const sign of signs) {
      const area = overlap(sign, place, AIR);
      if (area) loss += COVERED + area;
    }
    return loss;
  };
  const words = hint.shapes.flatMap((_, shape) =>
    WORDS.map((way) => ({ ...way, shape, cost: way.cost + shape * 700 })),
  );
  let best: Stand = { hand: HANDS[0]!, words: words[0]! };
  let least = Number.POSITIVE_INFINITY;
  for (const hand of HANDS) {
    const place = handAt(hint, hand);
    const isMistaken = twins.some((twin) => overlap(fingerOf(place, hand), twin));
    const lossOfHand = hand.cost + lossOf(place) + (isMistaken ? MISTAKEN : 0);
    for (const way of words) {
      const stand = { hand, words: way };
      // Most ways are out before anything below them is looked at.
      let loss = lossOfHand + way.cost;
      if (loss < least && isLost(hint, stand)) loss += LOST;
      if (loss >= least) continue;
      const text = wordsAt(hint, stand);
      loss += lossOf(text) + lossOf(between(text, anchorOf(hint, stand)));
      if (loss >= least) continue;
      best = stand;
      least = loss;
    }
  }
  return best;
}

function between(words: Rect, { x, y, width, height, right, bottom }: Rect): Rect {
  const [middleX, middleY] = [x + width / 2, y + height / 2];
  if (words.right <= x) return new Rect(words.right, middleY - WAY / 2, x - words.right, WAY);
  if (words.x >= right) return new Rect(right, middleY - WAY / 2, words.x - right, WAY);
  const top = Math.min(words.bottom, bottom);
  return new Rect(middleX - WAY / 2, top, WAY, Math.max(words.y, y) - top);
}

/** Hand or words cover what they mean or each other, or the hand leaves the stage. */
export function isLost(hint: Hint, stand: Stand): boolean {
  if (isHandOff(hint, stand.hand)) return true;
  const words = wordsAt(hint, stand);
  return [hint.target, handAt(hint, stand.hand)].some((place) => overlap(words, place) > 0);
}

function isHandOff(hint: Hint, way: Hand): boolean {
  const { hasHand, target } = hint;
  if (!hasHand) return false;
  const isCard = target.width >= CARD.width && target.height >= CARD.height;
  if (isCard !== (way.touch === 'middle') || (isCard && way.isAbove)) return true;
  const { x, y, right, bottom } = handAt(hint, way);
  return x < 0 || y < 0 || right > Stage.width || bottom > Stage.height;
}

export function handAt({ target, hasHand }: Hint, { touch, isAbove, isLeft }: Hand): Rect {
  const { x, y, width, height } = target;
  if (!hasHand) return new Rect(x, y);
  const rim = Math.min(TOUCH, height / 4);
  // From the middle to the place that the finger touches.
  const [aside, down] = {
    rim: [0, height / 2 - rim],
    side: [width / 2 - rim, 0],
    middle: [0, 0],
  }[touch];
  const tipX = x + width / 2 + (isLeft ? -aside : aside);
  const tipY = y + height / 2 + (isAbove ? -down : down);
  const { width: across, height: along } = HAND;
  return new Rect(isLeft ? tipX - across : tipX, isAbove ? tipY - along : tipY, across, along);
}

function fingerOf({ x, y, right, bottom }: Rect, { isAbove, isLeft }: Hand): Rect {
  return new Rect(isLeft ? right - FINGER : x, isAbove ? bottom - FINGER : y, FINGER, FINGER);
}

/** What the tail of the words points at. */
export const anchorOf = (hint: Hint, { hand, words }: Stand) =>
  words.isByHand && hint.hasHand ? handAt(hint, hand) : hint.target;

/** On the stage: the words of a target at the edge move inwards. */
export function wordsAt(hint: Hint, stand: Stand): Rect {
  const { shape, across, down, share } = stand.words;
  const { width, height } = hint.shapes[shape]!;
  const anchor = anchorOf(hint, stand);
  const at = (side: number, from: number, length: number, own: number, room: number) => {
    const place = side ? (side < 0 ? from - GAP - own : from + length + GAP) : from + length / 2 - own * share;
    return Math.max(MARGIN, Math.min(room - MARGIN - own, place));
  };
  const x = at(across, anchor.x, anchor.width, width, Stage.width);
  return new Rect(x, at(down, anchor.y, anchor.height, height, Stage.height), width, height);
}
