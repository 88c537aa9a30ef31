import { JADE } from '@/conf/goods';
import type { ZeroGiftTemplate } from '@/conf/shop/shop';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { ZeroGift } from '@/model/meta/shop/ZeroGift';
import { GiftService } from '@/model/service/common/shop/GiftService';
import { AbstractPopupMediator } from '@/view';
import type { ZeroGiftView } from './ZeroGiftView';

export class ZeroGiftViewMediator extends AbstractPopupMediator<ZeroGiftView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.zeroGiftData);
    view.on('E_ZERO_GIFT_BUY', this, this.buy);
    view.on('E_ZERO_GIFT_RECEIVE', this, (gift: ZeroGift) =>
      this.getService(GiftService).receiveZeroGift(gift.templateId),
    );
  }

  private buy({ id, buyDiamond }: ZeroGiftTemplate): void {
    if (!buyDiamond || GameUtil.checkItem(JADE, buyDiamond, true, true)) this.getService(GiftService).buyZeroGift(id);
  }
}
