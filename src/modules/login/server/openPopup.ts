import { type Ctor, Facade, type Mediator } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { GameApp } from '@/view';

/** Opens a screen over the servers, unless it is open already. */
export function openPopup<V extends Sprite>(mediator: Ctor<Mediator> & (new (view: V) => Mediator), view: () => V) {
  if (Facade.hasMediator(mediator)) return;
  Facade.registerMediator(new mediator(GameApp.getInstance().popupLayer.addChild(view())));
}
