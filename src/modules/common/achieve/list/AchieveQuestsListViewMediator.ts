import type { ButtonTabData } from '@/component';
import type { Achieve } from '@/model/meta/achieve/Achieve';
import { AchieveHelpService } from '@/model/service/common/achieve/AchieveHelpService';
import { AchieveHideAwardService } from '@/model/service/common/achieve/AchieveHideAwardService';
import { AchieveService } from '@/model/service/common/achieve/AchieveService';
import { AbstractPopupMediator } from '@/view';
import { AchieveLevelAwardCmd } from '../../commands';
import { goToGoal } from '../goals';
import type { AchieveQuestsListView } from './AchieveQuestsListView';

export class AchieveQuestsListViewMediator extends AbstractPopupMediator<AchieveQuestsListView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', this, this.onTab);
    view.on('E_RECEIVE', this, ({ templateId }: Achieve) =>
      this.getService(AchieveService).receiveAchieveAward(templateId),
    );
    view.on('E_HELP', this, ({ templateId }: Achieve) => this.getService(AchieveHelpService).sendHelp(templateId));
    view.on('E_PATH', this, this.onPath);
    view.awardButton.on('click', this, () => AchieveLevelAwardCmd.start());
    view.hideAwardBg.on('click', this, () => this.getService(AchieveHideAwardService).getHideAchieveRankList());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACHIEVE_RECEIVED_REFRESH', ({ data }) => this.view.refresh(data));
    this.onNotify('ACHIEVE_LEVEL_REFRESH', this.onRecount);
  }

  override onReconnected(): void {
    this.view.draw();
  }

  /** An achievement may have been reached while the list is open. */
  private onRecount(): void {
    this.view.drawAwards();
    this.view.initBar();
  }

  private onTab({ data: smallType }: ButtonTabData<number>): void {
    if (smallType !== this.view.selectId) this.view.onSelectGroup(smallType);
  }

  private onPath(achieve: Achieve): void {
    this.notify('ACHIEVE_PATH');
    goToGoal(achieve);
  }
}
