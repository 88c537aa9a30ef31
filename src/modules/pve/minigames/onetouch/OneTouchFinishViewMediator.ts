/*
 * Shows the finished figure while the other popups stay open.
 */
import { AbstractPopupMediator } from '@/view';
import type { OneTouchFinishView } from './OneTouchFinishView';

export class OneTouchFinishViewMediator extends AbstractPopupMediator<OneTouchFinishView> {
  override closeOtherPopup = false;
}
