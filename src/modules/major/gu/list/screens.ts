/*
 * Registers the list as a page under its number and the preview as a popup under GuPreviewCmd,
 * which the list's mediator starts with a gu.
 */
import { CardPreviewMediator } from '@/component/path/CardPreviewMediator';
import { GuPreviewCmd } from '@/modules/major/commands';
import { page, popup, registerScreens } from '@/view';
import { GuListView } from './GuListView';
import { GuListViewMediator } from './GuListViewMediator';
import { GuPreView } from './GuPreView';

registerScreens([
  page(10021701, () => new GuListViewMediator(new GuListView())),
  popup(GuPreviewCmd, CardPreviewMediator<GuPreView>, (gu) => new GuPreView(gu)),
]);
