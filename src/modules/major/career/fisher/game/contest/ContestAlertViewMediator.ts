import type { ResultPopup } from '@/component';
import { Facade } from '@/core/mvc';
import { AbstractPopupMediator } from '@/view';

/** News of the contest, over its water. */
abstract class ContestAlertViewMediator extends AbstractPopupMediator<ResultPopup> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;
  override hideItemUse = true;
}

export class FishContestAwardViewMediator extends ContestAlertViewMediator {}

export class FishContestFinishViewMediator extends ContestAlertViewMediator {
  /** It sums up the catch that may still show, too. */
  override onRegister(): void {
    for (const screen of Facade.getMediators()) {
      if (screen instanceof FishContestAwardViewMediator) this.removeMediator(screen);
    }
    super.onRegister();
  }
}
