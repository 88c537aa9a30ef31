import { AbstractPopupMediator } from '@/view';
import type { DevilMirageHighOpenCmd } from '../../../commands';
import type { DevilMirageHighOpenView } from './DevilMirageHighOpenView';

declare module '@/core/mvc' {
  interface Notifications {
    /** The type of the mirage whose opening the player has seen. */
    DEVIL_MIRAGE_HIGH_OPEN_VIEW_CLOSE: number;
  }
}

export class DevilMirageHighOpenViewMediator extends AbstractPopupMediator<
  DevilMirageHighOpenView,
  DevilMirageHighOpenCmd
> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.okBtn.on('click', this, this.closeHandler);
  }

  override onRemove(): void {
    const { type } = this.view;
    super.onRemove();
    this.notify('DEVIL_MIRAGE_HIGH_OPEN_VIEW_CLOSE', type);
  }
}
