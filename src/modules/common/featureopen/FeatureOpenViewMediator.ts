import { FeatureLayoutUtil } from '@/component/feature/FeatureLayoutUtil';
import { TipsView } from '@/core/ui';
import { middleOf, type Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { leaveScene } from '@/model/service/common/quests/stage';
import { AbstractHudMediator } from '@/view';
import type { FeatureOpenView } from './FeatureOpenView';

const ICON = 72;

/** Quests and dramas wait until the player has seen what is new. */
export class FeatureOpenViewMediator extends AbstractHudMediator<FeatureOpenView> {
  override hideItemUse = true;

  override onRegister(): void {
    super.onRegister();
    // The player may have set out while it was on its way. What he would come to opens over it.
    leaveScene();
  }

  /** Each sign flies to where the player finds it from now on. */
  override closeHandler(): void {
    const { features, icons } = this.view;
    const places = icons.map((icon) => middleOf(icon));
    super.closeHandler();
    for (const [i, feature] of features.entries()) {
      const button = buttonOf(feature);
      if (button) TipsView.fly(places[i], middleOf(button), AssetsUtil.getOpenFeatureIconUrl(feature.id), ICON);
    }
  }

  override onRemove(): void {
    const { features } = this.view;
    super.onRemove();
    if (!this.isLoggedOut) this.getService(FeatureService).finishNewFeatures(features.map(({ id }) => id));
  }
}

/** Its own button on the main screen, or that of the feature that it belongs to. */
function buttonOf(feature: Feature): Sprite | null {
  for (let above: Feature | null = feature; above; above = above.parent) {
    const button = FeatureLayoutUtil.featureMap[above.id];
    if (button && !button.destroyed) return button;
  }
  return null;
}
