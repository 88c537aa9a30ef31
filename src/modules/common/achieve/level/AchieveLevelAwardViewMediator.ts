import { AchieveService } from '@/model/service/common/achieve/AchieveService';
import { AbstractPopupMediator } from '@/view';
import type { AchieveLevelAwardView } from './AchieveLevelAwardView';

declare module '@/core/mvc' {
  interface Notifications {
    /** The popup has opened or closed. */
    ACHIEVE_LEVEL_AWARD_POP_CHANGE: undefined;
  }
}

export class AchieveLevelAwardViewMediator extends AbstractPopupMediator<AchieveLevelAwardView> {
  override onRegister(): void {
    const { view } = this;
    view.on('RECEIVED_AWARD', this, (level: number) => this.getService(AchieveService).receiveAchieveLevelAward(level));
    super.onRegister();
    this.notify('ACHIEVE_LEVEL_AWARD_POP_CHANGE');
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACHIEVE_LEVEL_AWARD_REFRESH', () => this.view.draw());
  }

  override onReconnected(): void {
    this.view.draw();
  }

  override onRemove(): void {
    this.notify('ACHIEVE_LEVEL_AWARD_POP_CHANGE');
    super.onRemove();
  }
}
