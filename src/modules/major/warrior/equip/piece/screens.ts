import { popup, registerScreens } from '@/view';
import { EquipDetailCmd, EquipReplaceCmd, EquipStrengthenCmd } from '../../../commands';
import { EquipDetailView } from './EquipDetailView';
import { EquipDetailViewMediator } from './EquipDetailViewMediator';
import { EquipReplaceView } from './EquipReplaceView';
import { EquipReplaceViewMediator } from './EquipReplaceViewMediator';
import { EquipStrengthenView } from './EquipStrengthenView';
import { EquipStrengthenViewMediator } from './EquipStrengthenViewMediator';

registerScreens([
  popup(EquipDetailCmd, EquipDetailViewMediator, (slot) => new EquipDetailView(slot)),
  popup(EquipReplaceCmd, EquipReplaceViewMediator, (slot) => new EquipReplaceView(slot)),
  popup(EquipStrengthenCmd, EquipStrengthenViewMediator, (slot) => new EquipStrengthenView(slot)),
]);
