import { AbstractFullTabPopup } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GuideView } from '@/core/ui';
import type { Sprite } from '@/engine';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { ResonateData } from '@/model/meta/warrior/ResonateData';
import type { GuideClient } from '@/view/GuideClient';

const ARENA_GUIDE = { first: 22001, steps: [22003, 22004] };

/** The tab that each step of a guide points at, and when. */
const GUIDES: Record<number, [tab: number, isDue: () => boolean]> = {
  22004: [FeatureId.RESONANCE_ARENA, () => true],
  23004: [FeatureId.RESONANCE_LEVEL, () => GameData.resonateData.isWaiting(ResonateData.TIP_LEVEL)],
  24004: [FeatureId.RESONANCE_LEVEL, () => GameData.resonateData.isWaiting(ResonateData.TIP_FORMATION)],
};

/** The frame around the level of the resonance, its arena and its platform. */
export class ResonateView extends AbstractFullTabPopup implements GuideClient {
  override readonly ground = {
    10030701: 'ui/bg/resonate_bg.jpg',
    10030702: 'ui/bg/resonate_tower.jpg',
    10030703: 'ui/bg/resonate_trough_bg.jpg',
  };

  constructor(feature?: Feature) {
    super(feature ?? guidedTab());
  }

  get featureId(): number {
    return FeatureId.RESONANCE;
  }

  getGuideList(): number[] {
    return [24004, 23004, 22004];
  }

  getGuideTarget(id: number): Sprite | null {
    const [tab, isDue] = GUIDES[id];
    return this.visible && isDue() ? this.getTabToOpen(tab) : null;
  }

  getGuideRect(): null {
    return null;
  }
}

/** A player whom the guide leads to the arena begins there. */
function guidedTab(): Feature | null {
  const isLed = ARENA_GUIDE.steps.includes(GuideView.current()?.id ?? 0);
  const isNew = !GameData.profile.simpleData.isGuideFinish(ARENA_GUIDE.first);
  return isLed && isNew ? GameData.featureData.getFeature(FeatureId.RESONANCE_ARENA) : null;
}
