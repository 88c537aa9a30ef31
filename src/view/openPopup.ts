import { type Ctor, Facade, type Mediator } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { GameApp } from './GameApp';

/** Opens a popup that has no command, for a screen of the same feature. A second tap finds it open. */
export function openPopup<V extends Sprite>(
  mediator: Ctor<Mediator> & (new (view: V) => Mediator),
  createView: () => V,
): void {
  if (Facade.hasMediator(mediator)) return;
  Facade.registerMediator(new mediator(GameApp.getInstance().popupLayer.addChild(createView())));
}
