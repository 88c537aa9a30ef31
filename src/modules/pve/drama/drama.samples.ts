import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';

/** Taps the prelude away. */
async function untilTalk(game: Game): Promise<void> {
  for (let taps = 0; taps < 40 && !game.text.includes('跳過'); taps++) {
    await game.tapAt(360, 1100);
    await game.pass(600);
  }
}

export default {
  prelude: { account: 'new', from: 'scene', taps: ['確定', 3000] },
  letter: { account: 'new', from: 'scene', taps: ['確定', untilTalk] },
} satisfies Samples;
