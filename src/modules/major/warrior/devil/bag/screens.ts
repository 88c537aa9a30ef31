import { page, registerScreens } from '@/view';
import { DevilStoneBagView } from './DevilStoneBagView';
import { DevilStoneBagViewMediator } from './DevilStoneBagViewMediator';
import { DevilStoneResolveView } from './DevilStoneResolveView';
import { DevilStoneResolveViewMediator } from './DevilStoneResolveViewMediator';

registerScreens([
  page(1004010402, () => new DevilStoneResolveViewMediator(new DevilStoneResolveView())),
  page(1004010403, () => new DevilStoneBagViewMediator(new DevilStoneBagView())),
]);
