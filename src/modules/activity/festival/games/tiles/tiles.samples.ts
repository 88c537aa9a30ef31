/*
 * Describes states of the tile game for the samples, each reached by opening page 501807, tapping
 * `gameBtn` and then playing. `playing` sets the level by a switch, and `take` plays on the live
 * board through its own `onSelect`.
 */
import { FloorBoard } from '@/component/game/FloorBoard';
import type { Game } from '../../../../../../test/play';
import type { Samples, Step } from '../../../../../../test/sample';
import { FestivalCmd } from '../../../commands';

const boardOf = (game: Game) => game.all(FloorBoard)[0];

/** Takes so many free tiles: always one that is alike if there is one, or never. */
const take =
  (times: number, isWise = true) =>
  async (game: Game) => {
    const board = boardOf(game);
    for (let i = 0; i < times && !board.gameOver; i++) {
      // Read again in each round, since every tap changes which tiles are free and which wait.
      const { source, waitList } = board.game;
      const free = source.filter(({ show }) => show);
      const isAlike = ({ type }: { type: number }) => waitList.some((item) => item.type === type);
      // A wise player looks for a type that already waits, the other for one that does not;
      // without such a tile both take the first free one.
      const next = free.find((item) => isAlike(item) === isWise) ?? free[0];
      if (next) board.onSelect(next);
      await game.pass(400);
    }
  };

const playing = (level: number, ...taps: Step[]) => ({
  switches: [['消消樂關卡', String(level)] as [string, string]],
  open: () => FestivalCmd.start(501807),
  taps: ['gameBtn', ...taps],
});

/** One shuffle after the other. */
function shuffle(game: Game) {
  const board = boardOf(game);
  // Set before each call, so that a free shuffle is there however often this is repeated.
  board.uses.disrupt.free = 1;
  board.startDisrupt();
}

export default {
  page: { open: () => FestivalCmd.start(501807) },
  easy: playing(1),
  hard: playing(6, take(5)),
  spin: { ...playing(6, take(3), 'disruptBtn', 300), heavy: shuffle },
  shuffled: playing(6, 'disruptBtn', 3000),
  movedOut: playing(6, take(4, false), 'outBtn'),
  lost: playing(6, take(7, false)),
  won: playing(1, take(18)),
  harder: playing(1, take(18), 'openBtn', 900),
} satisfies Samples;
