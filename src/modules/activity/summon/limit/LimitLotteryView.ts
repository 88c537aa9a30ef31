import { CountDownView, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { skinUrl } from '@/component/layout/skins';
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { WishPoolView } from '../WishPoolView';
import type layout from './LimitLotteryView.layout';

export interface LimitLotteryView extends Named<typeof layout> {}

/** The pool that comes round with the circle, and brings the wished partner at the latest with its last draw. */
export class LimitLotteryView extends WishPoolView {
  private readonly countDown = new CountDownView();

  constructor() {
    super('limitLottery');
  }

  override createChildren(): void {
    super.createChildren();
    const { stopTime = 0 } = GameData.activityData.getActivity(ActivityId.LIMIT_LOTTERY) ?? {};
    this.timeBox.addChild(this.countDown).anchorX = 0;
    this.countDown.setData(stopTime, '剩餘時間：<#qg>{0}<#n>', null, null, skinUrl('veil'));
  }

  protected override draw(): void {
    super.draw();
    showRedDot(this.giftBtn, this.lottery.limitGiftTip > 0, 74, 8);
  }
}
