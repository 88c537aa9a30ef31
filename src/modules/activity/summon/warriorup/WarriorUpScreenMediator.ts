import type { Command } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { WarriorUpService } from '@/model/service/activity/summon/WarriorUpService';
import { AbstractFullPopupMediator } from '@/view';

/** Drives a screen of a limited hero event: it goes when the event has ended and the player knows it. */
export abstract class WarriorUpScreenMediator<
  V extends Sprite,
  K extends Command | undefined = undefined,
> extends AbstractFullPopupMediator<V, K> {
  /** The player comes back to it from what it leads to. */
  override closeWhenFullPopup = false;
  override closeOtherPopup = false;
  override hideRes = true;
  protected readonly event = this.getService(WarriorUpService);

  override listNotify(): void {
    super.listNotify();
    this.onNotify('WARRIOR_UP_ACTIVITY_STOP', () => this.removeMediator(this));
  }
}
