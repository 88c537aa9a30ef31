import type { Sprite } from '@/engine';
import { contestTypeOf } from '@/model/meta/career/contests';
import { AbstractPopupMediator } from '@/view';

/** Drives a popup that closes with any contest. */
export abstract class ContestPopupMediator<V extends Sprite = Sprite> extends AbstractPopupMediator<V> {
  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => contestTypeOf(data) && this.removeMediator(this));
  }
}
