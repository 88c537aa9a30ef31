import { EquipChainInfoView, EquipChainSkillView, EquipChainSlideTabView } from '@/component';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Sprite } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { EquipChainContext } from '@/model/meta/gear/EquipChainContext';
import { Warrior } from '@/model/meta/warrior/Warrior';
import { AbstractPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './EquipChainView.layout';

export const CHAIN_INFO = 1004010108;
const [INFO_GUIDE, SKILL_GUIDE] = [16506, 16507];

export interface EquipChainView extends Named<typeof layout> {}

/** What a hero's equipment has reached as a whole, and the skills that this offers. */
export class EquipChainView extends AbstractPopup implements GuideClient {
  readonly featureSliderView = new EquipChainSlideTabView(
    [CHAIN_INFO, FeatureId.EQUIP_CHAIN_SKILLS]
      .map((id) => GameData.featureData.getFeature(id))
      .filter(({ id, open }) => id === CHAIN_INFO || open),
  );
  currentFeature: Feature | null = null;
  private page: EquipChainInfoView | EquipChainSkillView | null = null;

  constructor(readonly context: EquipChainContext) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { warrior } = this.context;
    this.tabBox.addChild(this.featureSliderView);
    warrior.onUpdate(this, this.draw);
    warrior.onFlagChange(this, this.draw);
  }

  createTabView(): void {
    const { warrior } = this.context;
    const skills = GameData.featureData.getFeature(FeatureId.EQUIP_CHAIN_SKILLS);
    this.page?.destroy();
    this.page = this.pageBox.addChild(
      this.currentFeature?.id === skills.id
        ? new EquipChainSkillView(warrior)
        : new EquipChainInfoView(warrior, true, skills.open ? '' : skills.getLockDesc()),
    );
    this.draw();
  }

  draw(): void {
    this.featureSliderView.showDot(
      FeatureId.EQUIP_CHAIN_SKILLS,
      this.context.warrior.hasFlag(Warrior.FLAG_CHAIN_SKILL),
    );
    this.page?.draw();
  }

  getGuideList(): number[] {
    return [this.page instanceof EquipChainSkillView ? SKILL_GUIDE : INFO_GUIDE];
  }

  getGuideTarget(): Sprite | null {
    return this.page?.dueCell ?? null;
  }

  getGuideRect(): null {
    return null;
  }
}
