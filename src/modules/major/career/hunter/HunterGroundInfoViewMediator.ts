import { AbstractPopupMediator } from '@/view';
import type { HunterGroundInfoView } from './HunterGroundInfoView';

export class HunterGroundInfoViewMediator extends AbstractPopupMediator<HunterGroundInfoView> {
  override closeOtherPopup = false;
}
