import type { Command } from '@/core/mvc';
import type { Sprite } from '@/engine';
import { contestTypeOf } from '@/model/meta/career/contests';
import { AbstractFullPopupMediator } from '@/view';

/** Drives a whole screen of the contest. It stays under those that the player opens from there, and closes with any contest. */
export abstract class ContestScreenMediator<
  V extends Sprite = Sprite,
  K extends Command<unknown> | undefined = Command<unknown> | undefined,
> extends AbstractFullPopupMediator<V, K> {
  override closeWhenFullPopup = false;
  override hideRes = true;

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => contestTypeOf(data) && this.removeMediator(this));
  }
}
