import { AbstractPopupMediator } from '@/view';
import type { AncientFinalAwardAlert } from './AncientFinalAwardAlert';

export class AncientFinalAwardAlertMediator extends AbstractPopupMediator<AncientFinalAwardAlert> {
  override hideRes = true;
  override closeOtherPopup = false;
}
