import { AbstractPopupMediator } from '@/view';
import type { GuMergeResultView } from './GuMergeResultView';

export class GuMergeResultViewMediator extends AbstractPopupMediator<GuMergeResultView> {
  override closeOtherPopup = false;
}
