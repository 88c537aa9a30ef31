/*
 * Extends the popup's closing by one step: after the inherited handler has run, DREAM_UPDATE_QUEST
 * goes out without a payload.
 */
import { AbstractPopupMediator } from '@/view';
import type { DreamInfoLetterView } from './DreamInfoLetterView';

declare module '@/core/mvc' {
  interface Notifications {
    /** A dream's letter was put away. */
    DREAM_UPDATE_QUEST: undefined;
  }
}

export class DreamInfoLetterViewMediator extends AbstractPopupMediator<DreamInfoLetterView> {
  override closeHandler(event?: unknown): void {
    super.closeHandler(event);
    this.notify('DREAM_UPDATE_QUEST');
  }
}
