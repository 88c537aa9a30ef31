import { page, popup, registerScreens } from '@/view';
import { CircleTreasureExploreCmd, CircleTreasureResultCmd } from '../../commands';
import { CircleTreasureExploreView } from './CircleTreasureExploreView';
import { CircleTreasureExploreViewMediator } from './CircleTreasureExploreViewMediator';
import { CircleTreasureResultView } from './CircleTreasureResultView';
import { CircleTreasureResultViewMediator } from './CircleTreasureResultViewMediator';
import { CircleTreasureView } from './CircleTreasureView';
import { CircleTreasureViewMediator } from './CircleTreasureViewMediator';

registerScreens([
  page(3100807, () => new CircleTreasureViewMediator(new CircleTreasureView())),
  popup(
    CircleTreasureExploreCmd,
    CircleTreasureExploreViewMediator,
    (reading) => new CircleTreasureExploreView(reading),
  ),
  popup(CircleTreasureResultCmd, CircleTreasureResultViewMediator, (type) => new CircleTreasureResultView(type)),
]);
