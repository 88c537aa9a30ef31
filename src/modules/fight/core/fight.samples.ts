import { showChoice, showFight } from '../../../../test/fight';
import type { Samples } from '../../../../test/sample';

export default {
  arts: { open: (game) => showFight(game, 'arts', 3, 120), taps: [0] },
  choice: { open: (game) => showChoice(game, 'hand', 3) },
} satisfies Samples;
