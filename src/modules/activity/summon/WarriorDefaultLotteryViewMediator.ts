import { TipsView } from '@/core/ui';
import { COMMON_POOL, RELATION_POOL } from '@/model/meta/summon/WarriorLottery';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { poolOf } from '@/model/service/common/summon/WarriorLotteryService';
import { WarriorPreviewCmd } from '@/modules/major/commands';
import { PoolViewMediator } from './PoolViewMediator';
import type { WarriorDefaultLotteryView, WeekStop } from './WarriorDefaultLotteryView';

export class WarriorDefaultLotteryViewMediator extends PoolViewMediator<WarriorDefaultLotteryView> {
  override onRegister(): void {
    const { view } = this;
    this.selectType(view.defaultType);
    super.onRegister();
    view.commonTab.on('click', this, () => this.selectType(COMMON_POOL));
    view.relationTab.on('click', this, () => this.selectType(RELATION_POOL));
    view.on('E_CLICK', this, this.receiveWeekAward);
    view.on('E_PREVIEW', this, (form: WarriorFormState) => WarriorPreviewCmd.start(form));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_LOTTERY_WEEK_COUNT_FRESH', () => this.view.refreshWeekCount());
    this.onNotify('WARRIOR_LOTTERY_COUNT_AWARD_RECEIVE', this.setAwardTip);
  }

  override onRemove(): void {
    TipsView.hideGuideTip();
    super.onRemove();
  }

  protected lottery(count: number): void {
    const { lottery } = this.view;
    if (lottery.isHeldByWeekAward()) {
      TipsView.showAlert('有未領取的獎勵，請領取後再進行召喚');
      this.onShowGuideTip();
    } else this.service.lottery(lottery.templateId, count);
  }

  private selectType(type: number): void {
    this.view.setLottery(poolOf(type));
  }

  private receiveWeekAward({ record }: WeekStop): void {
    if (!record.available) return;
    TipsView.hideGuideTip();
    this.service.receiveWeekCountAward(record.templateId);
  }

  private setAwardTip(): void {
    this.view.refreshWeekCount();
    if (this.view.lottery.isHeldByWeekAward()) this.onShowGuideTip();
  }

  private onShowGuideTip(): void {
    const box = this.view.getDueBox();
    if (box) TipsView.showGuideTip(box);
  }
}
