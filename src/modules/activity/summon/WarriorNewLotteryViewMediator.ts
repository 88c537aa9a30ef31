import { GameData } from '@/model/meta/GameData';
import { NEW_POOL } from '@/model/meta/summon/WarriorLottery';
import { poolOf } from '@/model/service/common/summon/WarriorLotteryService';
import { DateUtil } from '@/utils/DateUtil';
import { PoolViewMediator } from './PoolViewMediator';
import type { WarriorNewLotteryView } from './WarriorNewLotteryView';

const [DAYS_OVER, DRAWS_USED] = [1, 2];

declare module '@/core/mvc' {
  interface Notifications {
    /** Why the new player's pool is to close. */
    WARRIOR_NEW_LOTTERY_COUNT: number;
  }
}

export class WarriorNewLotteryViewMediator extends PoolViewMediator<WarriorNewLotteryView> {
  override onRegister(): void {
    this.view.setLottery(poolOf(NEW_POOL));
    super.onRegister();
    this.view.on('E_FAST_LOTTERY', this, this.lottery);
    DateUtil.onDaily(this, this.checkWarriorNewStatus);
    this.checkWarriorNewStatus();
  }

  override onRemove(): void {
    GameData.lotteryData.isDrawing = false;
    super.onRemove();
  }

  protected lottery(count: number): void {
    this.service.lottery(NEW_POOL, count);
  }

  private checkWarriorNewStatus(): void {
    const { profile } = GameData;
    const { lottery } = this.view;
    const { days } = lottery.getTemplate();
    if (profile.simpleData.warriorNewClosed) return;
    if (days >= 0 && profile.getCreateDay() > days) this.notify('WARRIOR_NEW_LOTTERY_COUNT', DAYS_OVER);
    else if (!lottery.restCount) this.notify('WARRIOR_NEW_LOTTERY_COUNT', DRAWS_USED);
  }
}
