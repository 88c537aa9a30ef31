import { clock, LastTap, phoneTime, pointer, type Sprite } from '@/engine';

/** A finger that taps one show after the other away comes back sooner. */
const REST_MS = 500;
/** So much of a frame counts: while the game hangs it hears of no taps. */
const FRAME_MS = 200;
/** After so long it has surely rested. */
const LONG_MS = 1500;

/** The offer to draw again would lie under the finger that still taps the heroes' shows away: it comes once that rests. */
export function whenRested(view: Sprite, offer: () => void): void {
  if (!LastTap.seenAfter || phoneTime() - pointer.pressedAt >= LONG_MS) {
    offer();
    return;
  }
  let { presses } = pointer;
  let lookedAt = clock.now;
  let rested = 0;
  const look = () => {
    rested = presses === pointer.presses ? rested + Math.min(clock.now - lookedAt, FRAME_MS) : 0;
    lookedAt = clock.now;
    ({ presses } = pointer);
    if (rested < REST_MS) return;
    view.clearTimer(null, look);
    offer();
  };
  view.frameLoop(1, null, look);
}
