import { AbstractPopupMediator } from '@/view';
import type { CircleFavorTipView } from './CircleFavorTipView';

export class CircleFavorTipViewMediator extends AbstractPopupMediator<CircleFavorTipView> {
  override closeOtherPopup = false;
  override hideNavigator = false;
}
