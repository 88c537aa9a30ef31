import { LastTap, phoneTime, pointer, type Sprite } from '@/engine';

/** A finger that taps one show after the other away comes back sooner. A busy game hears of it unevenly. */
const REST_MS = 600;
const LOOK_MS = 100;

/** The offer to draw again would lie under the finger that still taps the heroes' shows away: it comes once that rests. */
export function whenRested(view: Sprite, offer: () => void): void {
  if (!LastTap.seenAfter || phoneTime() - pointer.heardAt >= REST_MS) offer();
  else view.timerOnce(LOOK_MS, null, () => whenRested(view, offer));
}
