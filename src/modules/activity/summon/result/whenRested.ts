import { LastTap, phoneTime, pointer, type Sprite } from '@/engine';

/** A finger that taps one show after the other away comes back sooner. */
const REST_MS = 500;
const LOOK_MS = 100;

/** The offer to draw again would lie under the finger that still taps the heroes' shows away: it comes once that rests. */
export function whenRested(view: Sprite, offer: () => void): void {
  if (!LastTap.seenAfter || phoneTime() - pointer.pressedAt >= REST_MS) offer();
  else view.timerOnce(LOOK_MS, null, () => whenRested(view, offer));
}
