import { popup, registerScreens } from '@/view';
import { EquipExploreResultBuyCmd } from '../commands';
import { EquipExploreResultBuyView } from './EquipExploreResultBuyView';
import { EquipExploreResultBuyViewMediator } from './EquipExploreResultBuyViewMediator';

registerScreens([
  popup(EquipExploreResultBuyCmd, EquipExploreResultBuyViewMediator, () => new EquipExploreResultBuyView(true)),
]);
