import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { GiftShopView } from '../shared/GiftShopView';
import { LuckyWheelGiftViewItem } from '../shared/LuckyWheelGiftViewItem';

/** The packs with pickaxes for the dig. Raises "E_LUCKY_BUY" with the pack. */
export class AncientGiftView extends GiftShopView {
  constructor() {
    super({
      card: LuckyWheelGiftViewItem,
      picture: 'ui/bg/ancient_top_bg.jpg',
      title: '挖掘禮包',
      mark: '掘',
      currency: GameData.ancientData.getFloorTemplate()?.consumeItem?.id,
    });
  }

  draw(): void {
    this.setActivity(GameData.activityData.getActivity(ActivityId.ANCIENT));
    this.setGifts(GameData.ancientData.giftList, (a, b) => a.templateId - b.templateId);
  }
}
