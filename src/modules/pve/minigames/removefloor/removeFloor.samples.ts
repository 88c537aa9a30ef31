import { FloorBoard } from '@/component/game/FloorBoard';
import type { Game } from '../../../../../test/play';
import type { Samples } from '../../../../../test/sample';
import { beforeLogin } from '../../../../../test/smallGames';
import { RemoveFloorCmd } from '../../commands';

/** Takes free tiles, always one that is alike if there is one, or never. */
const take = (isWise: boolean) => async (game: Game) => {
  const [board] = game.all(FloorBoard);
  const { game: first } = board;
  while (!board.gameOver && board.game === first) {
    const { source, waitList } = first;
    const free = source.filter(({ show }) => show);
    const isAlike = ({ type }: { type: number }) => waitList.some((item) => item.type === type);
    const next = free.find((item) => isAlike(item) === isWise) ?? free[0];
    if (next) board.onSelect(next);
    await game.pass(400);
  }
};

export default {
  preLogin: { ...beforeLogin(4), taps: [(game) => game.waitFor('outBtn')] },
  lost: { open: () => RemoveFloorCmd.start(4002), taps: [take(false)] },
  harder: { open: () => RemoveFloorCmd.start(4001), taps: [take(true), 900] },
  hard: { open: () => RemoveFloorCmd.start(4005) },
} satisfies Samples;
