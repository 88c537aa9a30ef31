/*
 * Registers the platform as a page under its number and the two dialogs of a slot as popups under
 * their commands. The slot with which a command is started goes to the constructor of the popup's
 * view. The registration runs when the module is loaded.
 */
import { page, popup, registerScreens } from '@/view';
import { ResonateTroughClearCmd, ResonateTroughSelectCmd } from '../../../commands';
import { ResonateTroughClearView } from './ResonateTroughClearView';
import { ResonateTroughClearViewMediator } from './ResonateTroughClearViewMediator';
import { ResonateTroughSelectView } from './ResonateTroughSelectView';
import { ResonateTroughSelectViewMediator } from './ResonateTroughSelectViewMediator';
import { ResonateTroughView } from './ResonateTroughView';
import { ResonateTroughViewMediator } from './ResonateTroughViewMediator';

registerScreens([
  page(10030703, () => new ResonateTroughViewMediator(new ResonateTroughView())),
  popup(ResonateTroughClearCmd, ResonateTroughClearViewMediator, (trough) => new ResonateTroughClearView(trough)),
  popup(ResonateTroughSelectCmd, ResonateTroughSelectViewMediator, (trough) => new ResonateTroughSelectView(trough)),
]);
