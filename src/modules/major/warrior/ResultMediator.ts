import type { Sprite } from '@/engine';
import { AbstractPopupMediator } from '@/view';

/** Drives a result that lies over the screen where it was earned: neither closes the other. */
export class ResultMediator<V extends Sprite & { layout(): void }> extends AbstractPopupMediator<V> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;
}
