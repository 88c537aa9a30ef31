import { AbstractPopupMediator } from '@/view';
import type { FundGiftShowAllView } from './FundGiftShowAllView';

export class FundGiftShowAllViewMediator extends AbstractPopupMediator<FundGiftShowAllView> {
  override closeOtherPopup = false;
}
