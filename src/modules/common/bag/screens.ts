import { BAG_TABS } from '@/model/meta/item/bagTabs';
import { page, popup, registerScreens } from '@/view';
import { BagCmd, GiftFreeCmd } from '../commands';
import { BagListView } from './BagListView';
import { BagListViewMediator } from './BagListViewMediator';
import { BagView } from './BagView';
import { BagViewMediator } from './BagViewMediator';
import { GiftFreeView } from './GiftFreeView';
import { GiftFreeViewMediator } from './GiftFreeViewMediator';

registerScreens([
  popup(BagCmd, BagViewMediator, (tab) => new BagView(tab)),
  page([100601, 100602, 100603], (_, { id }) => new BagListViewMediator(new BagListView(BAG_TABS[id]))),
  popup(GiftFreeCmd, GiftFreeViewMediator, ({ item }) => new GiftFreeView(item)),
]);
