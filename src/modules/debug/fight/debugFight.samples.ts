import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { Dispatcher } from '@/engine';
import type { Game } from '../../../../test/play';
import type { Samples } from '../../../../test/sample';
import { MagicFightService } from '../MagicFightService';
import { DebugFightWarriorView } from './DebugFightWarriorView';

const setUp = ({ world }: Game) => void (ClientConfig.debug = world.operator.edition.debugPlatform = true);
const open = async (game: Game) => {
  Facade.getService(MagicFightService).openDebugFormation();
  await game.settle();
};
const tapFigure = (game: Game) => {
  const [figure] = game.all(DebugFightWarriorView);
  Dispatcher.dispatch(figure, 'E_EDIT', figure.warrior);
};

export default {
  formation: { setUp, open },
  points: { setUp, open, taps: ['defendBg'] },
  ground: { setUp, open, taps: ['fightBg'] },
  fighter: { setUp, open, taps: [(game) => game.pass(600), tapFigure] },
} satisfies Samples;
