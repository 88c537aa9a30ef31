/*
 * Turns taps on the hidden awards into requests to their service, and the rule button into a rule
 * dialog. Stage taps bring their template's id, the button asks for all stages at once, and the
 * cell asks for the next award of the servers. The view redraws from the changed data, so nothing
 * is drawn here.
 */
import { CommonRuleView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { AchieveHideAwardService } from '@/model/service/common/achieve/AchieveHideAwardService';
import { AbstractFullPopupMediator } from '@/view';
import type { AchieveHideAwardView, StageStop } from './AchieveHideAwardView';

const RULE = 3403;

/** The list from which the player has come waits below it. */
export class AchieveHideAwardViewMediator extends AbstractFullPopupMediator<AchieveHideAwardView> {
  override readonly isFullPopup = false;
  override closeOtherPopup = false;
  override hideRes = true;
  private readonly service = this.getService(AchieveHideAwardService);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    view.on('E_CLICK', this, ({ template }: StageStop) => service.receiveHideAward(template.id));
    view.receiveAllBtn.on('click', this, () => service.receiveAllHideAward());
    view.areaItemView.on('click', this, this.onReceiveAreaAward);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
  }

  private onReceiveAreaAward(): void {
    // Read again at each tap, because the next award moves on as they are received. With none left
    // the tap does nothing.
    const next = GameData.profile.commonData.getNextHideTotalAward();
    if (next) this.service.receiveHideTotalAward(next.id);
  }
}
