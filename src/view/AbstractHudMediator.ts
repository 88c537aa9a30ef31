import type { Command } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { AbstractPopupMediator } from './AbstractPopupMediator';
import { hudFlags } from './screenFlags';

/** Drives what neither closes nor hides others and stays until the player logs out: the main view, floating areas, questions. */
export abstract class AbstractHudMediator<
  V extends Sprite = Sprite,
  K extends Command | undefined = Command | undefined,
> extends AbstractPopupMediator<V, K> {
  /** It goes because the player has: nothing follows from its end. */
  protected isLoggedOut = false;

  override listNotify(): void {
    super.listNotify();
    this.onNotify('LOGOUT', this.onLogout);
  }

  /** It is always in sight. */
  override comeBack(): void {}

  protected onLogout(): void {
    this.isLoggedOut = true;
    this.removeMediator(this);
  }
}

Object.assign(AbstractHudMediator.prototype, hudFlags);
