import { Rect, Stage } from '@/engine';
import type { Hint } from './Hint';
import { type Hand, handAt, handsFor, mistakenFor } from './hands';
import { Sight } from './Sight';
import { overlap } from './signs';
import { COST, lossOf, type Place, placesApart, placesBeside, type Words } from './words';

/** Words are looked for beside so many of the best hands. */
const HANDS = 12;
/** Nothing is worth to leave the stage for, or to cover the target. */
const LOST = 1e6;

/** How hand and words stand to their target. */
export interface Stand {
  readonly hand: Hand;
  readonly words: Words;
}

/** The stand that covers the fewest texts, buttons, faces and things. `twins`: what is just like the target. */
export function chooseStand(hint: Hint, twins: readonly Rect[]): Stand {
  const { target, hasHand } = hint;
  const sight = new Sight(target);
  const hands = handsFor(hint).map((hand) => {
    const rect = handAt(hint, hand);
    const mistake = Math.max(0, ...twins.map((twin) => mistakenFor(twin, rect, hand)));
    const isOff = hasHand && !isOnStage(rect);
    const loss = hand.cost + sight.lossAt(rect) + mistake + (isOff ? LOST : 0);
    return { hand, rect, loss };
  });
  hands.sort((one, other) => one.loss - other.loss).splice(HANDS);
  let best: Stand | null = null;
  let least = Number.POSITIVE_INFINITY;
  const consider = (hand: Hand, spent: number, places: readonly Place[], anchor: Rect) => {
    for (const place of places) {
      if (spent + place.cost >= least) return;
      place.loss ??= lossOf(place, anchor, sight);
      const loss = spent + place.cost + place.loss;
      const stand = { hand, words: place.words };
      if (loss >= least || isLost(hint, stand)) continue;
      best = stand;
      least = loss;
    }
  };
  const beside = placesBeside(hint, target, false);
  for (const { hand, loss } of hands) consider(hand, loss, beside, target);
  for (const { hand, loss, rect } of hands)
    if (hasHand && loss + COST.byHand < least) consider(hand, loss, placesBeside(hint, rect, true), rect);
  // There are thousands of them, so they come last.
  const apart = hands[0]!.loss + COST.apart < least ? placesApart(hint) : [];
  for (const { hand, loss } of hands) consider(hand, loss, apart, target);
  return best ?? { hand: hands[0]!.hand, words: apart[0]!.words };
}

/** Hand or words cover what they mean or each other, or leave the stage. */
export function isLost(hint: Hint, stand: Stand): boolean {
  const hand = handAt(hint, stand.hand);
  const words = wordsAt(hint, stand);
  if (!isOnStage(words) || (hint.hasHand && !isOnStage(hand))) return true;
  return [hint.target, hand].some((place) => overlap(words, place, 0) > 0);
}

const isOnStage = ({ x, y, right, bottom }: Rect) => x >= 0 && y >= 0 && right <= Stage.width && bottom <= Stage.height;

/** What the tail of the words points at. */
export const anchorOf = (hint: Hint, { hand, words }: Stand) =>
  words.isByHand && hint.hasHand ? handAt(hint, hand) : hint.target;

export function wordsAt(hint: Hint, stand: Stand): Rect {
  const { shape, x, y } = stand.words;
  const { width, height } = hint.shapes[shape]!;
  const anchor = anchorOf(hint, stand);
  return new Rect(anchor.x + x, anchor.y + y, width, height);
}
