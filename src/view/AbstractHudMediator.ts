import type { Sprite } from '@/engine';
import { AbstractPopupMediator } from './AbstractPopupMediator';
import { hudFlags } from './screenFlags';

/** Drives the main view and what floats over the scenes. They stay until the player logs out. */
export abstract class AbstractHudMediator<V extends Sprite = any> extends AbstractPopupMediator<V> {
  override listNotify(): void {
    super.listNotify();
    this.onNotify('LOGINOUT', () => this.removeMediator(this));
  }
}

Object.assign(AbstractHudMediator.prototype, hudFlags);
