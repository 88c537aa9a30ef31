import { Facade } from '@/core/mvc';
import type { ItemInfoEntries } from '@/core/ui/dialogs';
import type { Item } from '@/model/meta/item/Item';
import { dialogLayer } from '../../dialog/dialogLayer';
import type { ItemInfoView } from './ItemInfoView';
import { ItemInfoViewMediator } from './ItemInfoViewMediator';

/** The entries of one kind of details. Of all kinds one popup shows at a time. */
export function itemInfos(Kind: typeof ItemInfoView): ItemInfoEntries {
  return {
    get instance() {
      const view = Facade.getMediator(ItemInfoViewMediator)?.view;
      return view?.constructor === Kind ? view : null;
    },

    open(item: Item, options = {}) {
      Facade.removeMediatorByType(ItemInfoViewMediator);
      Facade.registerMediator(new ItemInfoViewMediator(dialogLayer().addChild(new Kind(item, options))));
    },
  };
}
