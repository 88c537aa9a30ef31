import { AbstractPopupMediator } from '@/view';
import type { CookedResultView } from '../kitchen/CookedResultView';

declare module '@/core/mvc' {
  interface Notifications {
    /** The player has seen that he has a new photo. */
    SUPPLEMENT_RESULT_CLOSE: undefined;
  }
}

export class FestivalSuppleResultViewMediator extends AbstractPopupMediator<CookedResultView> {
  override closeWhenPopup = false;

  override onRemoveNotify(): void {
    super.onRemoveNotify();
    if (this.view.news) this.notify('SUPPLEMENT_RESULT_CLOSE');
  }
}
