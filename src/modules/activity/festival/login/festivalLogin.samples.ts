import { pointer } from '@/engine';
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { FestivalCmd } from '../../commands';

const seven = () => FestivalCmd.start(501801);
const three = () => FestivalCmd.start(501814);

const [SWIPE, ROUND] = [240, 1000];
let isDown = false;

/** Leafs through the days, one swipe a second: two forth, two back. */
function swipe(_game: Game, ms: number): void {
  const passed = ms % ROUND;
  const way = Math.floor(ms / ROUND) % 4 < 2 ? -1 : 1;
  const x = 360 - way * 200 + (way * 400 * Math.min(passed, SWIPE)) / SWIPE;
  if (passed < SWIPE && !isDown) pointer.down(x, 960);
  else if (passed < SWIPE) pointer.move(x, 960);
  else if (isDown) pointer.up(x, 960);
  isDown = passed < SWIPE;
}

export default {
  seven: { open: seven },
  taken: { open: seven, taps: ['day2'] },
  twelveDays: {
    switches: [['節慶登入天數', '12']],
    open: seven,
    heavy: swipe,
  },
  sixDays: { switches: [['節慶登入天數', '6']], open: seven },
  three: { open: three },
} satisfies Samples;
