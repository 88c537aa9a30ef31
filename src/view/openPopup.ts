import { Command, type Ctor, Facade, type Mediator } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { GameApp } from './GameApp';

/** Opens a popup that has no command, for a screen of the same feature, and gives its view. A second tap finds it open: null. */
export function openPopup<V extends Sprite, Args extends unknown[]>(
  mediator: Ctor<Mediator> & (new (view: V) => Mediator),
  view: new (...args: Args) => V,
  ...args: Args
): V | null {
  const isOpen = Facade.getMediators().some((one) => one.constructor === mediator && one.viewComponent instanceof view);
  if (isOpen) return null;
  Command.choose(mediator);
  const opened = GameApp.getInstance().popupLayer.addChild(new view(...args));
  Facade.registerMediator(new mediator(opened));
  return opened;
}
