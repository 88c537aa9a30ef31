import type { Notice } from '@/core/mvc';
import { GuideView, TipsView } from '@/core/ui';
import { SkillService } from '@/model/service/common/warrior/SkillService';
import { AbstractPopupMediator, openPopup } from '@/view';
import { TalentResultView } from './TalentResultView';
import { TalentResultViewMediator } from './TalentResultViewMediator';
import type { TalentView } from './TalentView';
import { unmetText } from './talentSteps';

declare module '@/core/mvc' {
  interface Notifications {
    TALENT_VIEW_CLOSE: undefined;
  }
}

export class TalentViewMediator extends AbstractPopupMediator<TalentView> {
  private result: TalentResultView | null = null;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { bottomView } = view;
    view.on('UPGRADE_END', this, this.gather);
    view.on('SWITCH_WARRIOR', this, () => this.result?.event('SWITCH_WARRIOR', view.warrior));
    bottomView.upstarBtn.on('click', this, this.gather);
    bottomView.autoBtn.on('click', this, this.startAuto);
    bottomView.stopBtn.on('click', this, () => bottomView.clearAuto());
    bottomView.activeBtn.on('click', this, this.upgrade);
    bottomView.upgradeBtn.on('click', this, this.upgrade);
    GuideView.check();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('TALENT_STAR_UPGRADE', this.onGathered);
    this.onNotify('TALENT_SKILL_SUCCESS', this.openResult);
    this.onNotify('REQUEST_REFUSED', ({ data }) => {
      if (data.method === 'upgradeTalentStar') this.view.bottomView.clearAuto();
    });
  }

  override onReconnected(): void {
    this.view.bottomView.clearAuto();
  }

  override onRemove(): void {
    this.notify('TALENT_VIEW_CLOSE');
    super.onRemove();
  }

  private startAuto(): void {
    this.view.bottomView.auto = true;
    this.gather();
  }

  private gather(): void {
    const { warrior, bottomView } = this.view;
    const service = this.getService(SkillService);
    if (service.isAsked('upgradeTalentStar', warrior.templateId)) return;
    if (!service.upgradeTalentStar(warrior)) bottomView.clearAuto();
  }

  private onGathered(): void {
    this.view.bottomView.drawLevel();
    GuideView.check(false);
  }

  private upgrade(): void {
    const { warrior } = this.view;
    const unmet = unmetText(warrior);
    if (unmet) TipsView.showAlert(unmet);
    else this.getService(SkillService).upgradeTalnet(warrior);
  }

  private openResult({ data: talent }: Notice<'TALENT_SKILL_SUCCESS'>): void {
    if (!talent) return;
    this.removeMediatorByType(TalentResultViewMediator);
    this.result = openPopup(TalentResultViewMediator, TalentResultView, talent, this.view.totalTalentView);
  }
}
