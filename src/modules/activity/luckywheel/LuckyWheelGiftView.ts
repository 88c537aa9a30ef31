import { AssetsUtil } from '@/media/AssetsUtil';
import type { LuckyWheelData } from '@/model/meta/activity/LuckyWheelData';
import type { WheelKind } from '@/model/meta/activity/luckyWheels';
import { follow } from '@/model/meta/Updater';
import { GiftShopView } from '../shared/GiftShopView';
import { LuckyWheelGiftViewItem } from '../shared/LuckyWheelGiftViewItem';
import { activityOf } from './wheelOf';

/** The packs with keys for a wheel. Raises "E_LUCKY_BUY" with the pack. */
export class LuckyWheelGiftView extends GiftShopView {
  private data: LuckyWheelData | null = null;

  constructor(private readonly wheel: WheelKind) {
    const { rule, key: currency } = wheel;
    const picture = AssetsUtil.getUIBgUrl('lucky_wheel_gift.jpg');
    const time = { pattern: '{0}後刷新' };
    super({ card: LuckyWheelGiftViewItem, picture, title: '輪盤禮包', mark: '運', rule, currency, time });
  }

  setData(data: LuckyWheelData): void {
    this.data = data;
    follow(this, data, this.draw);
    this.draw();
  }

  private draw(): void {
    this.setActivity(activityOf(this.wheel));
    this.setGifts(this.data?.giftList ?? [], (a, b) => a.templateId - b.templateId);
  }
}
