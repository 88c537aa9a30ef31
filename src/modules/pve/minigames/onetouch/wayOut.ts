import { TipsView } from '@/core/ui';
import type { Button, Sprite } from '@/engine';

/** The stroke has run into a dead end: only a new beginning leads on. */
export function showWayOut(view: Sprite & { resetBtn: Button }): void {
  const { resetBtn } = view;
  TipsView.showAlert('四周都是已經連接的路線，無法繼續連接了！');
  if (!TipsView.guideTipView) TipsView.showGuideTip(resetBtn);
}

export const hideWayOut = () => TipsView.hideGuideTip();
