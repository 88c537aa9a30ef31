import { Rect, Stage } from '@/engine';
import { overlap, signsInSight } from './signs';

/** How far the hand reaches from the place that it touches. */
const HAND = { width: 92, height: 108 };
/** The finger touches the target's rim, so that its label stays free. */
const TOUCH = 4;
/** The words stand right beside their target, leaving room for their tail, or further off. */
const GAPS = [18, 72, 126];
const TAIL = 26;
const MARGIN = 12;
/** Of each text and button that is covered, however small: a price is. Its area counts besides. */
const COVERED = 3000;
/** Nothing is worth to leave the stage for, or to cover the target. */
const LOST = 1e6;

/** What a hint points at, the size of its words, and whether it has a hand. */
export interface Hint {
  readonly target: Rect;
  readonly width: number;
  readonly height: number;
  readonly hasHand: boolean;
}

interface Hand {
  /** It touches the target's side, and not its upper or lower rim. */
  readonly isBeside: boolean;
  /** From where it comes. */
  readonly isAbove: boolean;
  readonly isLeft: boolean;
  /** Of two ways that cover as little, the cheaper one is taken. */
  readonly cost: number;
}

interface Words {
  /** On which side of the target they are: left or above is -1, and one of both is 0. */
  readonly across: number;
  readonly down: number;
  readonly gap: number;
  /** How much of them lies before the target's middle. */
  readonly share: number;
  readonly cost: number;
}

/** How hand and words stand to their target. */
export type Stand = readonly [Hand, Words];

/** The hand comes from below and the right, and the words stand above, unless there is no room or something to see. */
const HANDS: readonly Hand[] = [0, 1, 2, 3, 4, 5, 6, 7].map((bits) => {
  const [isBeside, isAbove, isLeft] = [1, 2, 4].map((bit) => (bits & bit) > 0);
  return { isBeside, isAbove, isLeft, cost: Number(isBeside) * 500 + Number(isAbove) * 800 + Number(isLeft) * 300 };
});
const SIDES = [
  { across: 0, down: -1, cost: 0 },
  { across: 0, down: 1, cost: 600 },
  { across: -1, down: 0, cost: 2000 },
  { across: 1, down: 0, cost: 2000 },
];
const WORDS: readonly Words[] = SIDES.flatMap((side) =>
  GAPS.flatMap((gap, far) =>
    [0.5, 0.15, 0.85].map((share) => ({
      ...side,
      gap,
      share,
      cost: side.cost + far * 700 + (share === 0.5 ? 0 : 200),
    })),
  ),
);

/** The stand that covers the fewest texts and buttons. */
export function chooseStand(hint: Hint): Stand {
  const signs = signsInSight();
  const weigh = <T extends Hand | Words>(way: T, places: Rect[], isLost: boolean) => {
    const areas = places.flatMap((place) => signs.map((sign) => overlap(sign, place))).filter(Boolean);
    const loss = areas.reduce((sum, area) => sum + COVERED + area, way.cost + (isLost ? LOST : 0));
    return { way, place: places[0], loss };
  };
  const hands = HANDS.map((hand) => weigh(hand, [handAt(hint, hand)], isHandOff(hint, hand)));
  const words = WORDS.map((way) => {
    const place = wordsAt(hint, way);
    return weigh(way, [place, between(place, hint.target)], overlap(place, hint.target) > 0);
  });
  const stands = hands.flatMap((hand) =>
    words.map((text) => ({
      stand: [hand.way, text.way] as const,
      loss: hand.loss + text.loss + (overlap(hand.place, text.place) ? LOST : 0),
    })),
  );
  return stands.reduce((best, other) => (other.loss < best.loss ? other : best)).stand;
}

/** What lies there would seem to be meant. */
function between(words: Rect, { x, y, width, height, right, bottom }: Rect): Rect {
  const [middleX, middleY] = [x + width / 2, y + height / 2];
  if (words.right <= x) return new Rect(words.right, middleY - TAIL / 2, x - words.right, TAIL);
  if (words.x >= right) return new Rect(right, middleY - TAIL / 2, words.x - right, TAIL);
  const top = Math.min(words.bottom, bottom);
  return new Rect(middleX - TAIL / 2, top, TAIL, Math.max(words.y, y) - top);
}

/** Hand or words cover what they mean or each other, or the hand leaves the stage. */
export const isLost = (hint: Hint, [hand, words]: Stand) =>
  isHandOff(hint, hand) || [hint.target, handAt(hint, hand)].some((place) => overlap(wordsAt(hint, words), place) > 0);

function isHandOff(hint: Hint, way: Hand): boolean {
  const { x, y, right, bottom } = handAt(hint, way);
  return hint.hasHand && (x < 0 || y < 0 || right > Stage.width || bottom > Stage.height);
}

export function handAt({ target, hasHand }: Hint, { isBeside, isAbove, isLeft }: Hand): Rect {
  const { x, y, width, height } = target;
  if (!hasHand) return new Rect(x, y);
  const touch = Math.min(TOUCH, height / 4);
  // From the middle to the rim that the finger touches.
  const [aside, down] = isBeside ? [width / 2 - touch, 0] : [0, height / 2 - touch];
  const tipX = x + width / 2 + (isLeft ? -aside : aside);
  const tipY = y + height / 2 + (isAbove ? -down : down);
  const { width: across, height: along } = HAND;
  return new Rect(isLeft ? tipX - across : tipX, isAbove ? tipY - along : tipY, across, along);
}

/** On the stage: the words of a target at the edge move inwards. */
export function wordsAt({ target, width, height }: Hint, { across, down, gap, share }: Words): Rect {
  const at = (side: number, from: number, length: number, own: number, room: number) => {
    const place = side ? (side < 0 ? from - gap - own : from + length + gap) : from + length / 2 - own * share;
    return Math.max(MARGIN, Math.min(room - MARGIN - own, place));
  };
  const x = at(across, target.x, target.width, width, Stage.width);
  return new Rect(x, at(down, target.y, target.height, height, Stage.height), width, height);
}
