import { AbstractFullTabPopup } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Sprite } from '@/engine';
import type { ArtifactContext } from '@/model/meta/artifact/ArtifactContext';
import { GameData } from '@/model/meta/GameData';
import type { GuideClient } from '@/view/GuideClient';

const GUIDES: Record<number, { tab: number; isDue: () => boolean }> = {
  15604: { tab: FeatureId.DEMONS, isDue: () => GameData.demonData.bossList.some((boss) => boss.dropsMissingPart()) },
  15804: { tab: FeatureId.ARTIFACT_HANDBOOK, isDue: () => !!GameData.artifactData.getCanActivateSuitPart() },
  15703: { tab: FeatureId.ARTIFACT_WEARING, isDue: () => GameData.artifactData.getCanEquipCategory() > 0 },
};

/** All about artifacts: what the protagonist wears, the suits, who drops them, and what lies in the bag. */
export class ArtifactChildView extends AbstractFullTabPopup implements GuideClient {
  override readonly ground = {
    10030501: 'ui/bg/artifact_bag_bg.jpg',
    10030502: 'ui/bg/artifact_bag_bg.jpg',
    10030503: 'ui/bg/artifact_bg.jpg',
    10030504: 'ui/bg/artifact_bg.jpg',
    10030505: 'ui/bg/artifact_bg.jpg',
  };

  /** `handbookContext`: the suit or the demon that its tab shows next. */
  constructor(public handbookContext: ArtifactContext) {
    super(handbookContext.tabContext.feature);
  }

  get featureId(): number {
    return FeatureId.ARTIFACTS;
  }

  getGuideList(): number[] {
    return Object.keys(GUIDES).map(Number);
  }

  getGuideTarget(id: number): Sprite | null {
    const { tab, isDue } = GUIDES[id];
    return this.visible && isDue() ? this.getTabToOpen(tab) : null;
  }

  getGuideRect(): null {
    return null;
  }
}
