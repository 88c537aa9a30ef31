import { AreaActivityId } from '@/conf/activity/ActivityId';
import { GoldenHouseData } from '@/model/meta/activity/GoldenHouseData';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { FestivalGiftCard } from '../shared/FestivalGiftCard';
import { GiftShopView } from '../shared/GiftShopView';

/** The packs with tickets for the golden house. Raises "E_BUY_CLICK" with the pack. */
export class GoldenHouseGiftView extends GiftShopView {
  constructor() {
    super({
      card: FestivalGiftCard,
      picture: 'ui/bg/golden_house.jpg',
      title: '黃金屋禮包',
      mark: '金',
      currency: GoldenHouseData.TICKET,
      time: { pattern: '剩餘時間：{0}' },
    });
  }

  setData(data: GoldenHouseData): void {
    follow(this, data, this.draw);
    this.draw();
  }

  private draw(): void {
    this.setActivity(GameData.areaActivityData.getAreaActivity(AreaActivityId.GOLDEN_HOUSE));
    this.setGifts(GameData.goldenHouseData.giftList, (a, b) => a.order - b.order || a.id - b.id);
  }
}
