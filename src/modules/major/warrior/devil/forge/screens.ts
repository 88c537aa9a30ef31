import { page, popup, registerScreens } from '@/view';
import { DevilStoneSelectCmd } from '../../../commands';
import { DevilStoneForgeView } from './DevilStoneForgeView';
import { DevilStoneForgeViewMediator } from './DevilStoneForgeViewMediator';
import { DevilStoneSelectView } from './DevilStoneSelectView';
import { DevilStoneSelectViewMediator } from './DevilStoneSelectViewMediator';

registerScreens([
  page(1004010404, () => new DevilStoneForgeViewMediator(new DevilStoneForgeView())),
  popup(DevilStoneSelectCmd, DevilStoneSelectViewMediator, () => new DevilStoneSelectView()),
]);
