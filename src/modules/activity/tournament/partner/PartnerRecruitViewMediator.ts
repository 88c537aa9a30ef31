import { CommonRuleView } from '@/core/ui';
import type { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';
import type { PartnerService } from '@/model/service/activity/tournament/PartnerService';
import { AbstractFullPopupMediator } from '@/view';
import type { PartnerRecruitView } from './PartnerRecruitView';

export abstract class PartnerRecruitViewMediator extends AbstractFullPopupMediator<PartnerRecruitView> {
  override hideRes = true;

  protected abstract readonly service: PartnerService;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_SELECT', this, (element: number) => view.selectElement(element));
    view.on('BUY_WARRIOR', this, (partner: ApexWarrior) => this.service.onRecruit(partner));
    view.on('WARRIOR_CLICK', this, this.showTips);
    view.fosterBtn.on('click', this, this.onFoster);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(view.data.terms.rule));
  }

  /** The partners go with the run. */
  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => data === this.service.activity && this.removeMediator(this));
  }

  protected abstract showTips(partner: ApexWarrior): void;
  protected abstract onFoster(): void;
}
