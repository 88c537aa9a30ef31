import { AchieveService } from '@/model/service/common/achieve/AchieveService';
import { AbstractPopupMediator } from '@/view';
import type { AchieveLevelAwardView } from './AchieveLevelAwardView';

export class AchieveLevelAwardViewMediator extends AbstractPopupMediator<AchieveLevelAwardView> {
  override onRegister(): void {
    const { view } = this;
    view.on('RECEIVED_AWARD', this, (level: number) => this.getService(AchieveService).receiveAchieveLevelAward(level));
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACHIEVE_LEVEL_AWARD_REFRESH', () => this.view.draw());
  }

  override onReconnected(): void {
    this.view.draw();
  }
}
