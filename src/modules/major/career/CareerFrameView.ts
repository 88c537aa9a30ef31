import { AbstractFullTabPopup } from '@/component';
import type { Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { GuideClient } from '@/view/GuideClient';

/** What a guide points at: the tab of a feature, while that is open and this holds. */
export type TabGuide = [guideId: number, featureId: number, isDue?: () => boolean];

/** The frame of one career, with a tab for each of its sides. */
export abstract class CareerFrameView extends AbstractFullTabPopup implements GuideClient {
  protected abstract readonly guides: readonly TabGuide[];

  getGuideList(): number[] {
    return this.guides.map(([id]) => id);
  }

  getGuideTarget(id: number): Sprite | null {
    const [, featureId = 0, isDue] = this.guides.find(([guide]) => guide === id) ?? [];
    const isOpen = this.visible && GameData.featureData.isFeatureOpen(featureId);
    return isOpen && (isDue?.() ?? true) ? this.getTabToOpen(featureId) : null;
  }

  getGuideRect(): Rect | null {
    return null;
  }
}
