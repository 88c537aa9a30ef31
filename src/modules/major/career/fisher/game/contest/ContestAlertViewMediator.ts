import type { ResultPopup } from '@/component';
import { AbstractPopupMediator } from '@/view';

/** News of the contest, over its water. */
abstract class ContestAlertViewMediator extends AbstractPopupMediator<ResultPopup> {
  override closeWhenPopup = false;
  override closeOtherPopup = false;
  override hideItemUse = true;
}

export class FishContestAwardViewMediator extends ContestAlertViewMediator {}
export class FishContestFinishViewMediator extends ContestAlertViewMediator {}
