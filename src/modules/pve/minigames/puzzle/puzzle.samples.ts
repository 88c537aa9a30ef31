import type { Samples } from '../../../../../test/sample';
import { beforeLogin, fillPuzzle } from '../../../../../test/smallGames';
import { PuzzleCmd, PuzzleContext } from '../../commands';

const open = () => PuzzleCmd.start(new PuzzleContext(3303, '修復石門', null));

export default {
  gate: { open, taps: [600] },
  some: { open, taps: [600, (game) => fillPuzzle(game, 6)] },
  whole: { open, taps: [600, (game) => fillPuzzle(game, 16), 1500] },
  preLogin: { ...beforeLogin(3), taps: [(game) => game.waitFor('puzzleList'), (game) => fillPuzzle(game, 3)] },
} satisfies Samples;
