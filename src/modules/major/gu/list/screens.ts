import { GuPreviewCmd } from '@/modules/major/commands';
import { page, popup, registerScreens } from '@/view';
import { GuListView } from './GuListView';
import { GuListViewMediator } from './GuListViewMediator';
import { GuPreView } from './GuPreView';
import { GuPreViewMediator } from './GuPreViewMediator';

registerScreens([
  page(10021701, () => new GuListViewMediator(new GuListView())),
  popup(GuPreviewCmd, GuPreViewMediator, (gu) => new GuPreView(gu)),
]);
