import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import type { Game } from '../../../../../test/play';
import type { Sample, Samples } from '../../../../../test/sample';
import { drawFigure, fillPuzzle } from '../../../../../test/smallGames';
import { ContestFlipCmd, ContestOneTouchCmd, ContestPuzzleCmd } from '../../commands';
import { ContestFlipView } from './ContestFlipView';
import { ContestFlipViewItem } from './ContestFlipViewItem';

const during = (activity: 'a1007' | 'a1010'): Sample['switches'] => [
  ['結束活動 (編號)', 'a1005'],
  ['開啟活動 (3001 a1004 r1002 6001-6021)', activity],
];
const hunting = during('a1007');
const farming = during('a1010');
const COUNT = 6200;

/** Finds so many pairs, and leaves a further creel open. */
async function openPairs(game: Game, pairs: number): Promise<void> {
  const creels = game.all(ContestFlipViewItem);
  for (let fish = 1; fish <= pairs; fish++) {
    for (const creel of creels.filter(({ templateId }) => templateId === fish)) await game.tap(creel);
  }
  const next = creels.find(({ isTurn }) => !isTurn);
  if (next) await game.tap(next);
}

/** Deal after deal, with all creels open before each. */
function dealAgain(game: Game): void {
  const { contestFlipInfo: info } = GameData.contestData;
  const [{ board }] = game.all(ContestFlipView);
  if (!info.isStatus('STATUS_WAIT_TURN')) return;
  info.setStatus('STATUS_WAIT_START');
  for (const creel of board.itemList) creel.open(() => {});
  board.deal();
}

export default {
  creels: { open: ContestFlipCmd },
  gathering: { open: ContestFlipCmd, taps: ['開始遊戲', 480], heavy: dealAgain },
  dealt: { open: ContestFlipCmd, taps: ['開始遊戲', 1500] },
  pairs: { open: ContestFlipCmd, taps: ['開始遊戲', 1500, (game) => openPairs(game, 5)] },
  paired: { open: ContestFlipCmd, taps: ['開始遊戲', 1500, (game) => openPairs(game, 8), 1500] },
  lost: { open: ContestFlipCmd, taps: ['開始遊戲', 64_000] },
  usedUp: {
    setUp: ({ player }) => player.counter(CounterId.CONTEST_PAIRS).spend(5),
    open: ContestFlipCmd,
    taps: ['開始遊戲', 1500, (game) => openPairs(game, 8), 1500],
  },
  puzzle: { switches: hunting, open: ContestPuzzleCmd },
  counting: { switches: hunting, open: ContestPuzzleCmd, taps: ['開始遊戲', 1400] },
  pieces: { switches: hunting, open: ContestPuzzleCmd, taps: ['開始遊戲', COUNT, (game) => fillPuzzle(game, 4)] },
  whole: { switches: hunting, open: ContestPuzzleCmd, taps: ['開始遊戲', COUNT, (game) => fillPuzzle(game, 9), 1500] },
  stroke: { switches: farming, open: ContestOneTouchCmd },
  drawing: {
    switches: farming,
    open: ContestOneTouchCmd,
    taps: ['開始遊戲', COUNT, (game) => drawFigure(game, 5, true)],
  },
  deadEnd: {
    switches: farming,
    open: ContestOneTouchCmd,
    taps: ['開始遊戲', COUNT, (game) => drawFigure(game, [4, 3, 2, 4]), 600],
  },
  drawn: {
    switches: farming,
    open: ContestOneTouchCmd,
    taps: ['開始遊戲', COUNT, (game) => drawFigure(game, 99), 1500],
  },
  leaving: { open: ContestFlipCmd, taps: ['開始遊戲', 1500, 'backBtn'] },
} satisfies Samples;
