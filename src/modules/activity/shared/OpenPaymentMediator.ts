import type { Sprite } from '@/engine';
import { ActivityScreenMediator } from './ActivityScreenMediator';

/** Drives a popup on what payments in the first weeks of a server bring. It is there again after the payment. */
export abstract class OpenPaymentMediator<
  V extends Sprite & { setData(data: null): void },
> extends ActivityScreenMediator<V> {
  override closeWhenPopup = false;
  override hideWhenShowVip = true;

  override onReconnected(): void {
    this.showRecord();
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }

  protected abstract showRecord(): void;
}
