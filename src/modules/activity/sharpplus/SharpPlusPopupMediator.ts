import type { Sprite } from '@/engine';
import { SharpPlusService } from '@/model/service/activity/open/SharpPlusService';
import { AbstractPopupMediator } from '@/view';

/** Drives a popup over one of the event's screens. */
export abstract class SharpPlusPopupMediator<V extends Sprite & { layout(): void }> extends AbstractPopupMediator<V> {
  override closeOtherPopup = false;
  protected readonly event = this.getService(SharpPlusService);

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SHARPPLUS_BOSS_CLOSE', () => this.removeMediator(this));
  }
}
