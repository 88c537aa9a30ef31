import { AbstractFullPopupMediator } from '@/view';
import type { MatchResultView } from './MatchResultView';

/** The fight follows when the player has seen both sides, and not when the screen goes with the connection. */
export abstract class MatchResultViewMediator extends AbstractFullPopupMediator<MatchResultView> {
  override closeOtherPopup = false;
  override hidePrompt = true;
  override hideRes = true;

  override onReconnected(): void {
    this.removeMediator(this);
  }

  override closeHandler(): void {
    super.closeHandler();
    this.startFight();
  }

  protected abstract startFight(): void;
}
