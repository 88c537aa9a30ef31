import { CommonRuleView } from '@/core/ui';
import type { Achieve } from '@/model/meta/achieve/Achieve';
import { AchieveService } from '@/model/service/common/achieve/AchieveService';
import { AbstractFullPopupMediator } from '@/view';
import { AchieveCmd, type AchieveLimitInfoCmd } from '../../commands';
import { goToGoal } from '../goals';
import type { AchieveLimitInfoView } from './AchieveLimitInfoView';

const RULE = 3402;

export class AchieveLimitInfoViewMediator extends AbstractFullPopupMediator<AchieveLimitInfoView, AchieveLimitInfoCmd> {
  override hideRes = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.on('OPEN_FEATURE', this, goToGoal);
    view.on('RECEIVED_AWARD', this, (id: number) => this.getService(AchieveService).receiveAchieveAward(id));
    view.on('CLOSE_ACHIEVE', this, this.refreshLimit);
    view.callLater(this, this.closeWhenEmpty);
  }

  override onStartAgain(templateId: number): void {
    this.view.showAchieve(templateId);
    this.closeWhenEmpty();
  }

  override onReconnected(): void {
    this.onStartAgain(this.view.ring.at()?.templateId ?? 0);
  }

  /** The way back leads to the hub. */
  override closeHandler(): void {
    super.closeHandler();
    AchieveCmd.start();
  }

  private refreshLimit(achieve: Achieve): void {
    this.getService(AchieveService).limitQuestsFinishMail();
    this.view.refreshLimit(achieve);
    this.closeWhenEmpty();
  }

  private closeWhenEmpty(): void {
    if (!this.view.ring.list.length) this.closeHandler();
  }
}
