import { LastTap, phoneTime, pointer, type Sprite } from '@/engine';

const LOOK_MS = 100;
/** A finger that taps one show after the other away comes back within so many looks. While the game hangs there is none. */
const LOOKS = 5;
/** After so long it has surely rested. */
const LONG_MS = 1500;

/** The offer to draw again would lie under the finger that still taps the heroes' shows away: it comes once that rests. */
export function whenRested(view: Sprite, offer: () => void): void {
  let { presses } = pointer;
  let quiet = 0;
  const look = () => {
    quiet = presses === pointer.presses ? quiet + 1 : 0;
    presses = pointer.presses;
    if (quiet < LOOKS) view.timerOnce(LOOK_MS, null, look);
    else offer();
  };
  if (!LastTap.seenAfter || phoneTime() - pointer.pressedAt >= LONG_MS) offer();
  else view.timerOnce(LOOK_MS, null, look);
}
