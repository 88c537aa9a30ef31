/*
 * Registers a popup and a page. PartnerCmd opens the popup, and the page goes by the id 100401 and
 * gets its mediator and view made together.
 */
import { Feature } from '@/model/meta/feature/Feature';
import { page, popup, registerScreens } from '@/view';
import { PartnerCmd } from '../../commands';
import { PartnerView } from './PartnerView';
import { PartnerViewMediator } from './PartnerViewMediator';
import { WarriorListView } from './WarriorListView';
import { WarriorListViewMediator } from './WarriorListViewMediator';

// A tab that is no Feature reaches the view as null.
registerScreens([
  popup(PartnerCmd, PartnerViewMediator, (tab) => new PartnerView(tab instanceof Feature ? tab : null)),
  page(100401, () => new WarriorListViewMediator(new WarriorListView())),
]);
