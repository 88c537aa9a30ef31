import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { ClanCmd } from '../commands';
import { ClanLandscape } from './ClanLandscape';

const dragTo = (share: number) => (game: Game) => {
  const bar = game.all(ClanLandscape)[0].hScrollBar!;
  bar.value = bar.max * share;
};

export default {
  home: { from: 'scene', everyday: true, taps: ['仙盟'] },
  left: { open: ClanCmd, taps: [dragTo(0)] },
  right: { open: ClanCmd, taps: [dragTo(1)], heavy: (game, ms) => dragTo((1 + Math.sin(ms / 300)) / 2)(game) },
} satisfies Samples;
