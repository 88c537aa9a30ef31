import { ActivityId } from '@/conf/activity/ActivityId';
import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { LIMIT_POOL } from '@/model/meta/summon/WarriorLottery';
import { LimitLotteryGiftCmd, LimitLotteryWishCmd } from '../../commands';
import { WishPoolViewMediator } from '../WishPoolViewMediator';
import type { LimitLotteryView } from './LimitLotteryView';

const RULE = 8007;

export class LimitLotteryViewMediator extends WishPoolViewMediator<LimitLotteryView> {
  protected readonly pool = LIMIT_POOL;
  protected readonly result = 'WARRIOR_LOTTERY_LIMIT_RESULT';

  override onRegister(): void {
    super.onRegister();
    this.view.giftBtn.on('click', this, () => LimitLotteryGiftCmd.start());
    this.view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACTIVITY_STOP', ({ data }) => {
      if (data === GameData.activityData.getActivity(ActivityId.LIMIT_LOTTERY)) this.removeMediator(this);
    });
  }

  protected draw(count: number): void {
    this.service.limitLottery(count);
  }

  protected openWish(): void {
    LimitLotteryWishCmd.start();
  }
}
