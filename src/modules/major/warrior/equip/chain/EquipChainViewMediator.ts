import { EquipChainSkillSelectView } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GuideView, TipsView } from '@/core/ui';
import type { Feature } from '@/model/meta/feature/Feature';
import type { EquipChainSkill } from '@/model/meta/gear/EquipChainSkill';
import { AbstractPopupMediator, openPopup } from '@/view';
import { EquipChainSkillSelectViewMediator } from './EquipChainSkillSelectViewMediator';
import { CHAIN_INFO, type EquipChainView } from './EquipChainView';

export class EquipChainViewMediator extends AbstractPopupMediator<EquipChainView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { featureSliderView, context } = view;
    view.on('REFRESH_SELECTED', this, this.showTab);
    view.on('E_SELECT', this, this.ask);
    view.on('E_CLICK_CHAIN', this, () => featureSliderView.onGroupSelected(FeatureId.EQUIP_CHAIN_SKILLS));
    featureSliderView.onGroupSelected(context.feature?.id ?? CHAIN_INFO);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('EQUIP_CHAIN_SKILL_ACTIVATE', () => TipsView.showTextTweenEffect('chain_skill_succ'));
  }

  private showTab(feature: Feature): void {
    this.view.currentFeature = feature;
    this.view.createTabView();
    GuideView.check();
  }

  private ask(skill: EquipChainSkill): void {
    openPopup(EquipChainSkillSelectViewMediator, EquipChainSkillSelectView, skill);
  }
}
