import { Rect, Stage } from '@/engine';
import type { Hint } from './Hint';
import { aroundHands, type Hand, handAt, handsFor, harmTo, IN_FACE } from './hands';
import { Sight } from './Sight';
import { search } from './search';
import { isIts, overlap, signsInSight } from './signs';
import { between, COST, MARGIN, roomOf, roomsApart, roomsBeside, type Words, type WordsRoom } from './words';

/** Words are looked for beside so many of the best hands. */
const HANDS = 12;
/** Nothing is worth to leave the stage for, or to cover the target. */
const LOST = 1e7;
/** Another place is worth a move when it leaves so much more free: a text, a face or a round button. */
const MOVE = 8000;

/** How hand and words stand to their target. */
export interface Stand {
  readonly hand: Hand;
  readonly words: Words;
}

/**
 * The stand that covers the fewest texts, buttons, faces and things. `twins`: what is just like the target. `present`: where
 * it stands now, and stays if it is about as good there.
 */
export function chooseStand(hint: Hint, twins: readonly Rect[], present: Stand | null = null): Stand {
  const { target, hasHand } = hint;
  const signs = signsInSight();
  const sight = Sight.ofHint(signs, target, twins);
  const others = [...signs.buttons.filter((button) => !isIts(button, target) && !isAround(button, target)), ...twins];
  const near = sight.within(aroundHands(target));
  const hands = handsFor(hint).map((hand) => {
    const rect = handAt(hint, hand);
    const harm = others.reduce((sum, other) => sum + harmTo(other, rect, hand), 0);
    const isInFace = signs.faces.some((face) => overlap(face, rect, 0));
    const isOff = hasHand && !isOnStage(rect);
    const loss = hand.cost + near.lossAt(rect) + harm + (isInFace ? IN_FACE : 0) + (isOff ? LOST : 0);
    return { hand, rect, loss };
  });
  const presentHands = hands.filter(({ hand }) => hand === present?.hand);
  hands.sort((one, other) => one.loss - other.loss).splice(HANDS);
  const inCorner = { shape: 0, isByHand: false, across: 0, down: 0, x: MARGIN - target.x, y: MARGIN - target.y };
  let best: Stand = { hand: hands[0]!.hand, words: inCorner };
  let least = Number.POSITIVE_INFINITY;
  const consider = (rooms: readonly WordsRoom[], among: typeof hands) => {
    const isCheap = (price: number) => among[0]!.loss + price < least;
    for (const room of rooms)
      search(room, sight, isCheap, (place, price, around) => {
        const { anchor, words } = room;
        const spent = price + (hasTail(words) ? around.lossAt(between(place, anchor)) : 0);
        const way = among.find(({ rect, loss }) => loss + spent >= least || !overlap(place, rect, 0));
        if (!way || way.loss + spent >= least) return;
        least = way.loss + spent;
        best = { hand: way.hand, words: { ...words, x: place.x - anchor.x, y: place.y - anchor.y } };
      });
  };
  if (present && presentHands.length) {
    consider([roomOf(hint, present.words, anchorOf(hint, present))], presentHands);
    least -= MOVE;
  }
  consider(roomsBeside(hint, target, false), hands);
  for (const hand of hands)
    if (hasHand && hand.loss + COST.byHand < least) consider(roomsBeside(hint, hand.rect, true), [hand]);
  if (hasHand) consider(roomsApart(hint), hands);
  return best;
}

/** Words that stand apart point at nothing. */
export const hasTail = ({ across, down }: Pick<Words, 'across' | 'down'>) => across !== 0 || down !== 0;

/** Hand or words cover what they mean or each other, or leave the stage. */
export function isLost(hint: Hint, stand: Stand): boolean {
  const hand = handAt(hint, stand.hand);
  const words = wordsAt(hint, stand);
  if (!isOnStage(words) || (hint.hasHand && !isOnStage(hand))) return true;
  return [hint.target, hand].some((place) => overlap(words, place, 0) > 0);
}

/** A tap on the target would reach it as well. */
const isAround = (button: Rect, { x, y, right, bottom }: Rect) =>
  button.x <= x && button.y <= y && button.right >= right && button.bottom >= bottom;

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
