import { AbstractPopupMediator } from '@/view';
import type { ClanGuardSwapResultView } from './ClanGuardSwapResultView';

export class ClanGuardSwapResultViewMediator extends AbstractPopupMediator<ClanGuardSwapResultView> {
  override closeOtherPopup = false;
}
