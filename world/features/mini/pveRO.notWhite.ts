/*
 * Takes a player's score into the board that his world shares and pushes the whole board back to
 * him.
 */
import { shared } from '../../game/area';
import { int } from '../../game/args';
import { remote, takes } from '../../game/remote';

const RANKS = 1581;
const SHOWN = 10;

const boardOf = shared('notWhite', () => ({ best: [] as { account: string; score: number }[] }));

export default remote({
  methods: {
    /** Each account stands there once, with its best. */
    checkNotWhiteScore: takes([int], (player, score) => {
      const board = boardOf(player.world);
      const { account } = player;
      // The higher of old and new counts; an account that is not on the board starts from 0.
      const own = { account, score: Math.max(score, board.best.find((one) => one.account === account)?.score ?? 0) };
      const all = [...board.best.filter((one) => one.account !== account), own];
      // Whoever falls below the tenth place is dropped, and his best with him.
      board.best = all.sort((a, b) => b.score - a.score).slice(0, SHOWN);
      player.push(RANKS, board.best);
    }),
  },
});
