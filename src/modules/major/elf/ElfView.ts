import { AbstractFullTabPopup } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Rect, Sprite } from '@/engine';
import type { ElfContext } from '@/model/meta/elf/ElfContext';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import type { GuideClient } from '@/view/GuideClient';

const TRACKING = FeatureId.ELF_TREASURE;
/** Levels, stars and resolving. */
const NEED_A_SPIRIT = [1900102, 1900103, 1900104];

const GUIDE_FORMATION = 15304;
const GUIDE_TRACKING = 15204;

/** The home of all that is done with spirits. */
export class ElfView extends AbstractFullTabPopup implements GuideClient {
  /** The tab that a feature lies on: itself, or the one above it. Null for the whole screen. */
  static tabOf(featureId = 0): Feature | null {
    let feature: Feature | null = GameData.featureData.featureDic[featureId] ?? null;
    while (feature && feature.parent?.id !== ElfView.FEATURE) feature = feature.parent;
    return feature;
  }

  static isBarred({ id }: Feature): boolean {
    return NEED_A_SPIRIT.includes(id) && !GameData.elfData.hasElf();
  }

  private static readonly FEATURE = 19001;

  /** A player without spirits begins where he finds some. */
  constructor(context?: ElfContext) {
    const tab = ElfView.tabOf(context?.featureId);
    const usual = GameData.elfData.hasElf() ? null : ElfView.tabOf(TRACKING);
    super(tab && !ElfView.isBarred(tab) ? tab : usual);
  }

  get featureId(): number {
    return ElfView.FEATURE;
  }

  getGuideList(): number[] {
    return [GUIDE_FORMATION, GUIDE_TRACKING];
  }

  getGuideTarget(id: number): Sprite | null {
    const { elfData, elfTreasureData } = GameData;
    if (!this.visible) return null;
    if (id === GUIDE_FORMATION) return elfData.getPositionPos() ? this.getTabToOpen(FeatureId.ELF_FORMATION) : null;
    return elfTreasureData.getRestCount() > 0 ? this.getTabToOpen(TRACKING) : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }
}
