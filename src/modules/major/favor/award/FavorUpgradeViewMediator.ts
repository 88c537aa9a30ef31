import { AbstractPopupMediator } from '@/view';
import type { FavorUpgradeView } from './FavorUpgradeView';

declare module '@/core/mvc' {
  interface Notifications {
    /** The level before. */
    FAVOR_UPGRADE_VIEW_CLOSE: number;
  }
}

export class FavorUpgradeViewMediator extends AbstractPopupMediator<FavorUpgradeView> {
  override closeOtherPopup = false;

  override onRemove(): void {
    super.onRemove();
    this.notify('FAVOR_UPGRADE_VIEW_CLOSE', this.view.oldLevel);
  }
}
