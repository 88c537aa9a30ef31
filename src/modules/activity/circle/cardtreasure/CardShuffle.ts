import { chance, Ease, type Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

const MOVE_MS = 320;
const GROWN = 1.2;
const ROUNDS = 6;
const TILT_MS = 80;
/** In ticks: between two tilts, and from the last one until the cards are dealt. */
const [BEAT, REST] = [3, 20];
const DEAL_MS = 30;
/** A pack whose cards lie exactly on each other would look like one card. */
const UNTIDY = 7;

export interface Place {
  x: number;
  y: number;
}

/** Gathers the cards in the middle of their table, shakes the pack, and deals them to their places. */
export function shuffle(table: Sprite, cards: readonly Sprite[], placeOf: (index: number) => Place, done: () => void) {
  const ms = SpeedUtil.transformTime(MOVE_MS);
  const off = () => (chance() - 0.5) * 2 * UNTIDY;
  const middle = () => ({ x: table.width / 2 + off(), y: table.height / 2 + off() });
  const deal = () => {
    for (const [i, card] of cards.entries()) {
      const home = { ...placeOf(i), scaleX: 1, scaleY: 1, rotation: 0 };
      const last = i === cards.length - 1 ? done : null;
      Tween.to(card, home, ms, Ease.sineInOut, last, i * DEAL_MS);
    }
  };
  const shake = (round: number) => {
    const swing = round * (ROUNDS - 1 - round) * (round % 2 ? -1 : 1);
    for (const [i, card] of cards.entries()) {
      Tween.to(card, { rotation: i % 2 ? -swing : swing }, TILT_MS, Ease.sineInOut);
    }
    if (round < ROUNDS - 1) table.frameOnce(BEAT, null, shake, [round + 1], false);
    else table.frameOnce(REST, null, deal, [], false);
  };
  for (const card of cards) Tween.to(card, { ...middle(), scaleX: GROWN, scaleY: GROWN }, ms, Ease.sineInOut);
  table.timerOnce(ms, null, shake, [0], false);
}
