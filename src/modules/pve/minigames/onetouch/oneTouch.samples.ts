import type { Samples } from '../../../../../test/sample';
import { beforeLogin, drawFigure } from '../../../../../test/smallGames';
import { OneTouchCmd, OneTouchContext } from '../../commands';

const open = () => OneTouchCmd.start(new OneTouchContext(2005, '', null));

export default {
  figure: { open, taps: [600] },
  stuck: { open, taps: [600, (game) => drawFigure(game, [2, 0, 1, 4, 3, 2]), 800] },
  done: { open, taps: [600, (game) => drawFigure(game, 99), 1500] },
  preLogin: { ...beforeLogin(2), taps: [(game) => game.waitFor('resetBtn'), (game) => drawFigure(game, 2)] },
  preLoginNext: {
    ...beforeLogin(2),
    taps: [(game) => game.waitFor('resetBtn'), (game) => drawFigure(game, 99), 14_000],
  },
} satisfies Samples;
