/*
 * Importing this module is enough to bind both commands to their popups; each factory receives
 * what the command was started with, a context or a chain.
 */
import { popup, registerScreens } from '@/view';
import { EquipChainCmd, EquipResultUpCmd } from '../../../commands';
import { EquipChainView } from './EquipChainView';
import { EquipChainViewMediator } from './EquipChainViewMediator';
import { EquipResultUpView } from './EquipResultUpView';
import { EquipResultUpViewMediator } from './EquipResultUpViewMediator';

registerScreens([
  popup(EquipChainCmd, EquipChainViewMediator, (context) => new EquipChainView(context)),
  popup(EquipResultUpCmd, EquipResultUpViewMediator, (chain) => new EquipResultUpView(chain)),
]);
