import type { Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameApp } from '@/view';
import { GuideTipView } from './GuideTipView';
import { isWithinReach } from './reach';

let tip: GuideTipView | null = null;

/** The one hint outside of the guides, as long as it is there. */
export const currentGuideTip = (): GuideTipView | null => (tip?.destroyed ? null : tip);

/** Points at the target while that can be tapped, and ends with it. */
export function showGuideTip(target: Sprite, text = ''): void {
  hideGuideTip();
  const hint = GameApp.getInstance().messageLayer.addChildAt(new GuideTipView().show(text), 0);
  tip = hint;
  const follow = () => {
    if (target.destroyed) {
      hint.destroy();
      return;
    }
    // A screen that is still opening has yet to fill.
    hint.visible = !GameData.uiStatus.isLocked() && isWithinReach(target);
    if (hint.visible) hint.standBy(target);
  };
  follow();
  hint.frameLoop(1, hint, follow);
}

export function hideGuideTip(): void {
  currentGuideTip()?.destroy();
  tip = null;
}
