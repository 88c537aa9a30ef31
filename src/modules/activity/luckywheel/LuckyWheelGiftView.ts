import { ActivityHead, GiftGrid } from '@/component';
import type { Named } from '@/component/layout';
import type { LuckyWheelData } from '@/model/meta/activity/LuckyWheelData';
import type { LuckyWheelGift } from '@/model/meta/activity/LuckyWheelGift';
import type { WheelKind } from '@/model/meta/activity/luckyWheels';
import { follow } from '@/model/meta/Updater';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { AbstractFullPopup } from '@/view';
import { LuckyWheelGiftViewItem } from '../LuckyWheelGiftViewItem';
import type layout from './LuckyWheelGiftView.layout';
import { activityOf } from './wheelOf';

/** What can still be bought comes first. */
const sortGifts = (a: LuckyWheelGift, b: LuckyWheelGift) =>
  Number(b.checkLimitBuy()) - Number(a.checkLimitBuy()) || a.templateId - b.templateId;

export interface LuckyWheelGiftView extends Named<typeof layout> {}

/** The packs with keys for a wheel. */
export class LuckyWheelGiftView extends AbstractFullPopup {
  private readonly grid = new GiftGrid(LuckyWheelGiftViewItem);
  private data: LuckyWheelData | null = null;

  constructor(private readonly wheel: WheelKind) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    const { title, key, rule } = this.wheel;
    const picture = AssetsUtil.getUIBgUrl('lucky_wheel_gift.jpg');
    const head = this.headBox.addChild(
      new ActivityHead({ picture, title: `${title}禮包`, mark: '運', rule, currency: key }),
    );
    head.setTime(activityOf(this.wheel)?.stopTime ?? 0, { pattern: '{0}後刷新' });
    this.goodsBox.addChild(this.grid);
  }

  setData(data: LuckyWheelData): void {
    this.data = data;
    follow(this, data, this.draw);
    this.draw();
  }

  private draw(): void {
    this.grid.array = [...(this.data?.giftList ?? [])].sort(sortGifts);
  }
}
