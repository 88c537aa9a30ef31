import type { Command } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { AbstractFullPopupMediator } from '@/view';

/** Drives a screen of the hunt. It closes when the player has read that the hunt is over. */
export abstract class OpenWeaponScreenMediator<
  V extends Sprite = Sprite,
  K extends Command<unknown> | undefined = Command<unknown> | undefined,
> extends AbstractFullPopupMediator<V, K> {
  override hideRes = true;

  override listNotify(): void {
    super.listNotify();
    this.onNotify('OPEN_WEAPON_ACTIVITY_STOP', () => this.removeMediator(this));
  }
}
