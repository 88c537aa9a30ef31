import { AbstractPopupMediator } from '@/view';
import type { LuckyWheelFinishView } from './LuckyWheelFinishView';

export class LuckyWheelFinishViewMediator extends AbstractPopupMediator<LuckyWheelFinishView> {
  override closeOtherPopup = false;
  override hideRes = true;
}
