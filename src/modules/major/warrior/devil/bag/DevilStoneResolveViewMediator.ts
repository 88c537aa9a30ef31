import { ResolveViewMediator } from '@/component';
import type { Item } from '@/model/meta/item/Item';
import { ItemService } from '@/model/service/common/item/ItemService';

export class DevilStoneResolveViewMediator extends ResolveViewMediator {
  protected readonly done = 'DEVIL_SET_RESOLVE_SUCC';
  protected readonly nothing = '沒有可分解的魄晶';

  protected resolve(_stones: Item[], ids: number[]): void {
    this.getService(ItemService).resolveDevilStone(ids);
  }
}
