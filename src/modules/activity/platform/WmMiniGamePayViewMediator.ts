/*
 * Keeps the payment popup open beside others until the query of the order calls back, and then
 * removes it.
 */
import { WmMiniGameUtil } from '@/platform/WmMiniGameUtil';
import { AbstractPopupMediator } from '@/view';
import type { WmMiniGamePayCmd } from '../commands';
import type { WmMiniGamePayView } from './WmMiniGamePayView';

export class WmMiniGamePayViewMediator extends AbstractPopupMediator<WmMiniGamePayView, WmMiniGamePayCmd> {
  override closeOtherPopup = false;
  override closeWhenPopup = false;

  override onRegister(): void {
    super.onRegister();
    WmMiniGameUtil.queryOrder(() => this.removeMediator(this));
  }

  override onRemove(): void {
    // Runs on every removal, paid or not, so that the timing of the payment doesn't outlive the
    // popup.
    WmMiniGameUtil.clearPayTime();
    super.onRemove();
  }

  /** The code of an older order must not be paid. */
  override onStartAgain({ url }: { url: string }): void {
    this.view.setUrl(url);
  }
}
