import { ResolveViewMediator } from '@/component';
import type { Item } from '@/model/meta/item/Item';
import { ItemService } from '@/model/service/common/item/ItemService';

export class CollectionResolveViewMediator extends ResolveViewMediator {
  protected readonly done = 'COLLECTION_SET_RESOLVE_SUCC';
  protected readonly nothing = '沒有可回收的古董碎片';

  protected resolve(_fragments: Item[], ids: number[]): void {
    this.getService(ItemService).resolveCollectionFragment(ids);
  }
}
