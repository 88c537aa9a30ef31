import { EquipChainInfoView, EquipChainSkillView, EquipChainSlideTabView } from '@/component';
import type { Named } from '@/component/layout';
import type { View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ApexWarrior } from '@/model/meta/tournament/ApexWarrior';
import { AbstractPopup } from '@/view';
import { PartnerChainAttrView } from './PartnerChainAttrView';
import type layout from './PartnerChainView.layout';

export interface PartnerChainView extends Named<typeof layout> {}

/** What a partner's equipment has reached as a whole, the skills that this offers, and what each level adds. */
export class PartnerChainView extends AbstractPopup {
  readonly featureSliderView: EquipChainSlideTabView;
  private page: (View & { draw(): void }) | null = null;

  constructor(readonly partner: ApexWarrior) {
    super(true);
    const { chainInfo, chainSkills, chainAttr } = partner.data.terms.features;
    const features = [chainInfo, chainSkills, chainAttr].map((id) => GameData.featureData.getFeature(id));
    this.featureSliderView = new EquipChainSlideTabView(features);
  }

  override createChildren(): void {
    super.createChildren();
    const { partner } = this;
    this.tabBox.addChild(this.featureSliderView);
    this.theirsLabel.visible = !partner.isOwn;
    partner.onUpdate(this, this.draw);
    partner.onFlagChange(this, this.draw);
  }

  showPage(featureId: number): void {
    const { chainInfo, chainSkills } = this.partner.data.terms.features;
    const pages = { [chainInfo]: EquipChainInfoView, [chainSkills]: EquipChainSkillView };
    const Page = pages[featureId] ?? PartnerChainAttrView;
    this.page?.destroy();
    this.page = this.pageBox.addChild(new Page(this.partner, this.partner.isOwn));
    this.draw();
  }

  private draw(): void {
    const { partner, featureSliderView } = this;
    featureSliderView.showDot(partner.data.terms.features.chainSkills, partner.hasFlag(ApexWarrior.FLAG_CHAIN));
    this.page?.draw();
  }
}
