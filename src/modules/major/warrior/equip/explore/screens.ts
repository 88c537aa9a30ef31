import { popup, registerScreens } from '@/view';
import { EquipExploreCmd, EquipExploreResultCmd } from '../../../commands';
import { EquipExploreResultView } from './EquipExploreResultView';
import { EquipExploreResultViewMediator } from './EquipExploreResultViewMediator';
import { EquipExploreView } from './EquipExploreView';
import { EquipExploreViewMediator } from './EquipExploreViewMediator';

registerScreens([
  popup(EquipExploreCmd, EquipExploreViewMediator, (context) => new EquipExploreView(context)),
  popup(EquipExploreResultCmd, EquipExploreResultViewMediator, (placeId) => new EquipExploreResultView(placeId)),
]);
