import type { Sprite } from '@/engine';
import { GameApp } from '@/view';

/** The one sprite of its class among the short messages. It is made when the first one needs it. */
export function inMessages<T extends Sprite>(cls: new () => T): T {
  const layer = GameApp.getInstance().messageLayer;
  const known = layer.children.find((child): child is T => child.constructor === cls);
  return known ?? layer.addChild(new cls());
}
