import { ItemInfoView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { ChatService } from '@/model/service/common/social/ChatService';
import { AbstractPopupMediator } from '@/view';
import { DEVIL_STONES } from '../../features';
import type { DevilStoneBagView } from './DevilStoneBagView';

export class DevilStoneBagViewMediator extends AbstractPopupMediator<DevilStoneBagView> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
    this.view.on('ITEM_CLICK', this, this.onItem);
  }

  private onItem(item: Item): void {
    if (!item.template.isDevilStone) {
      this.notify('ITEM_OPEN_INFO', item);
      return;
    }
    const major = GameData.warriorData.getMajorWarrior();
    ItemInfoView.open(item, {
      handler: () => this.getService(ProfileService).openFeature(DEVIL_STONES, major.devilStoneList[0]),
      showItem: () => this.getService(ChatService).showItem(item),
    });
  }
}
