import type { Samples } from '../../../../../test/sample';
import { fillPuzzle } from '../../../../../test/smallGames';
import { PuzzleCmd, PuzzleContext } from '../../commands';

const open = () => PuzzleCmd.start(new PuzzleContext(3303, '修復石門', null));

export default {
  gate: { open, taps: [600] },
  some: { open, taps: [600, (game) => fillPuzzle(game, 6)] },
  whole: { open, taps: [600, (game) => fillPuzzle(game, 16), 1500] },
} satisfies Samples;
