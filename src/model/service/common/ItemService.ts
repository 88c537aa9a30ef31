import { notBuilt, Service } from '@/core/mvc';
import type { Item } from '@/model/meta/Item';

/** The player's bags: what comes in, goes out and is used. */
export class ItemService extends Service {
  itemUpdate(item: Item, _record: any, _incres = false, _notify = true): Item {
    notBuilt('ItemService.itemUpdate');
    return item;
  }

  setItemObtain(_records: any[], _showTips = true): void {
    notBuilt('ItemService.setItemObtain');
  }

  useItem(_item: Item, _num: number): void {
    notBuilt('ItemService.useItem');
  }

  lockItem(_id: number): void {
    notBuilt('ItemService.lockItem');
  }
}
