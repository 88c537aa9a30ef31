import { Point, type Sprite } from '@/engine';
import { GameApp } from '@/view';
import { GuideTipView } from './GuideTipView';

let tip: GuideTipView | null = null;

/** The one hint outside of the guides, as long as it is there. */
export const currentGuideTip = (): GuideTipView | null => (tip?.destroyed ? null : tip);

/** Points at a place of the target. The hint lies in the parent and follows the target there. */
export function showGuideTip(
  target: Sprite,
  x: number,
  y: number,
  parent: Sprite | null = null,
  text = '',
  form?: number,
  delay = 0,
): void {
  hideGuideTip();
  const layer = parent ?? GameApp.getInstance().messageLayer;
  const hint = layer.addChild(new GuideTipView().show(text ?? '', form));
  tip = hint;
  const follow = () => {
    if (target.destroyed) {
      hint.destroy();
      return;
    }
    const place = layer.globalToLocal(target.localToGlobal(new Point(x, y)));
    hint.pos(place.x, place.y);
    hint.visible = target.isSeen;
  };
  follow();
  hint.frameLoop(1, layer, follow);
  if (delay) {
    hint.alpha = 0;
    hint.timerOnce(delay, hint, () => {
      hint.alpha = 1;
    });
  }
}

export function hideGuideTip(): void {
  currentGuideTip()?.destroy();
  tip = null;
}
