import { type Ctor, Facade, type Mediator } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { GameApp } from '@/view';

/** Opens a popup over the others, once: another tap finds it open. */
export function openPopup<V extends Sprite>(
  mediator: Ctor<Mediator> & (new (view: V) => Mediator),
  create: () => V,
): void {
  if (Facade.getMediator(mediator)) return;
  Facade.registerMediator(new mediator(GameApp.getInstance().popupLayer.addChild(create())));
}
