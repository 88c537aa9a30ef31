/*
 * Makes the offline popup show its award on registration, without closing other popups for it.
 */
import { AbstractPopupMediator } from '@/view';
import type { InnOfflineView } from './InnOfflineView';

export class InnOfflineViewMediator extends AbstractPopupMediator<InnOfflineView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.award.show = true;
  }
}
