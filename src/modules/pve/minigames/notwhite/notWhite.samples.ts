/*
 * Plays the white tiles by real presses at places on the stage, so the samples go through the same
 * path as a player's finger. Each tap looks up the row that is due from the view's score.
 */
import { GameConfig } from '@/conf/GameConfig';
import { Point, pointer } from '@/engine';
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { beforeLogin } from '../../../../../test/smallGames';
import { NotWhiteCmd } from '../../commands';
import { NotWhiteView } from './NotWhiteView';
import { NotWhiteViewBlockItem } from './NotWhiteViewBlockItem';

const open = (id: number) => () => NotWhiteCmd.start(GameConfig.getSmallGameTemplate(id)!);

/** Taps the black block of the row that is due, or a white one. */
function tapNext(game: Game, isBlack = true): void {
  const { score } = game.all(NotWhiteView)[0];
  const due = ({ block }: NotWhiteViewBlockItem) => block.lineIndex === score && block.isBlack === isBlack;
  const item = game.all(NotWhiteViewBlockItem).find(due);
  // A quick thumb waits for the board.
  if (!item) return;
  // Presses 30 pixels below the upper edge, because the lower part of the row may already have
  // left the stage.
  const { x, y } = item.localToGlobal(new Point(item.width / 2, 30));
  pointer.down(x, y);
  pointer.up(x, y);
}

/** A steady thumb. */
const tap = (times: number) => async (game: Game) => {
  for (let i = 0; i < times; i++) {
    tapNext(game);
    await game.pass(400);
  }
};
const miss = (game: Game) => tapNext(game, false);

/**
 * Kept between the calls of heavy below, which adds up the time since the last tap.
 */
let time = 0;

export default {
  preLogin: { ...beforeLogin(1), taps: [(game) => game.waitFor('scoreLabel')] },
  preLoginOver: { ...beforeLogin(1), taps: [(game) => game.waitFor('scoreLabel'), tap(4), miss] },
  start: { open: open(1001) },
  playing: { open: open(1001), taps: [tap(9), 100] },
  manual: { open: open(1003), taps: [tap(5)] },
  rank: { open: open(1001), taps: [tap(6), miss, 800] },
  fast: {
    open: open(1005),
    taps: [tap(2), 10],
    heavy(game, ms) {
      time += ms;
      // Taps once 360 ms have gathered: with steps of 100 ms that is at the fourth, and the 40
      // left over are dropped.
      if (time < 360) return;
      time = 0;
      tapNext(game);
    },
  },
} satisfies Samples;
