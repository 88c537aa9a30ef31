import { ActivityId } from '@/conf/activity/ActivityId';
import { isSettled } from '@/core/mvc';
import { LIMIT_POOL } from '@/model/meta/summon/WarriorLottery';
import { poolOf, WarriorLotteryService } from '@/model/service/common/summon/WarriorLotteryService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import type { LimitLotteryWishView } from './LimitLotteryWishView';

export class LimitLotteryWishViewMediator extends ActivityScreenMediator<LimitLotteryWishView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.LIMIT_LOTTERY;

  override onRegister(): void {
    super.onRegister();
    this.view.on('WISH_SELECT', this, this.onSelect);
  }

  private onSelect(formId: number): void {
    const isWish = formId === poolOf(LIMIT_POOL).meetWarriorFormId;
    if (!isSettled(isWish)) this.getService(WarriorLotteryService).limitWarriorId(formId);
  }
}
