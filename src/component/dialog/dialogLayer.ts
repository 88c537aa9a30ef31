import type { Sprite } from '@/engine';
import { AbstractPopup, GameApp } from '@/view';

/** With the popups, or above a screen that lies higher. */
export function dialogLayer(): Sprite {
  const { popupLayer, topLayer, tipLayer } = GameApp.getInstance();
  const isOpen = (layer: Sprite) => layer.children.some((view) => view instanceof AbstractPopup && view.visible);
  return [tipLayer, topLayer].find(isOpen) ?? popupLayer;
}
