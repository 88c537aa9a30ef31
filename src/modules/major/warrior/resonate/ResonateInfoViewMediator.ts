import { CommonRuleView, GuideView, TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { ResonateState } from '@/model/meta/warrior/ResonateState';
import { ResonateService } from '@/model/service/common/warrior/ResonateService';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import { ResonateFormationCmd } from '../../commands';
import type { ResonateInfoView } from './ResonateInfoView';

const RULE = 6601;

export class ResonateInfoViewMediator extends AbstractPopupMediator<ResonateInfoView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_RESONATE_OPEN', this, this.openFormation);
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    view.upgradeBtn.on('click', this, () => this.getService(ResonateService).resonateUpgrade());
    GuideView.check();
  }

  override preLoadAssets(): void {
    AssetsUtil.preLoad(AssetsUtil.getUIBgUrl('resonate_formation_bg.jpg'));
  }

  private openFormation(resonate: ResonateState): void {
    if (resonate.isOpen()) ResonateFormationCmd.start(resonate);
    else TipsView.showAlert(GameResource.fill('靈氣共鳴達到{0}級可解鎖', resonate.openLevel));
  }
}
