import { AbstractFullTabPopupMediator } from '@/component';
import type { Item } from '@/model/meta/item/Item';
import type { SoulEquipRaiseView } from './SoulEquipRaiseView';

export class SoulEquipRaiseViewMediator extends AbstractFullTabPopupMediator<SoulEquipRaiseView> {
  override hideRes = true;
  override hideTopChat = true;

  protected override get pageContext(): Item {
    return this.view.selectItem;
  }
}
