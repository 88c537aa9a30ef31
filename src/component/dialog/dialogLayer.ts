import { ClientConfig } from '@/conf/ClientConfig';
import type { Sprite } from '@/engine';
import { AbstractPopup, GameApp } from '@/view';

/** With the popups, or above a screen or a drama's cover that lies higher. */
export function dialogLayer(): Sprite {
  const { popupLayer, topLayer, tipLayer } = GameApp.getInstance();
  if (ClientConfig.isInDramaTransition) return tipLayer;
  const isOpen = (layer: Sprite) => layer.children.some((view) => view instanceof AbstractPopup && view.visible);
  return [tipLayer, topLayer].find(isOpen) ?? popupLayer;
}
