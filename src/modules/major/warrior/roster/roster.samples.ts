/*
 * Sets up ways to reach the roster for sample runs. A run begins in the scene or with a new
 * account, may throw switches, and then works through its taps in order. A tap is a name, a number
 * or a function that gets the game.
 */
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { MainCmd } from '../../../common/commands';

/** The new level is celebrated first, and then what it opens. */
const close = (game: Game) => game.tapAt(10, 10);
const toEnd = (game: Game) => game.find('listView').scrollTo(16);

/**
 * In revel the activity is ended before it is opened, and then moved on four times: six switches
 * in all.
 */
export default {
  all: { from: 'scene', taps: ['feature1004'] },
  missing: { from: 'scene', taps: ['feature1004', toEnd], heavy: true },
  recruited: { from: 'scene', taps: ['feature1004', toEnd, 'warrior217', 1000] },
  pieced: { from: 'scene', taps: ['feature1004', (game) => game.find('listView').scrollTo(12), 'warrior226', 1000] },
  water: { from: 'scene', taps: ['feature1004', '水'] },
  revel: {
    from: 'scene',
    switches: [['結束活動', '3014'], ['開啟活動', '3014'], ...Array(4).fill(['活動下一階段', '3014'])],
    taps: ['feature1004'],
  },
  fresh: {
    account: 'new',
    switches: [
      ['主角升級', '1'],
      ['夥伴卡', '201'],
    ],
    open: MainCmd,
    taps: [close, 1000, close, 1000, 'feature1004', 1000],
    allow: { leftBehind: 'the chat button comes with the main view, and stays until the logout' },
  },
} satisfies Samples;
