import { TipsView } from '@/core/ui';
import type { PveSceneView } from './PveSceneView';

/** What the player reads from when the hero has gone away until he is back. */
const LEFT = {
  circleTreasureView: '已離開寶藏區域，請使用羅盤重新查看寶藏位置',
  festivalWalkView: '已離開遊歷區域，請重新尋找遊歷點位置',
};

/** Offers what can be done where the hero stands, and takes it back when he leaves. `thing`: what he has come to. */
export function offerNearby<Thing>(
  view: PveSceneView,
  offer: keyof typeof LEFT,
  thing: Thing | undefined,
  show: (thing: Thing) => void,
): void {
  if (thing) {
    TipsView.takeBackBlackAlert(LEFT[offer]);
    show(thing);
  } else if (view[offer]) {
    TipsView.showBlackAlert(LEFT[offer]);
    view.closeOffer(offer);
  }
}
