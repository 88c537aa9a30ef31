import { AbstractPopupMediator } from '@/view';
import type { TeamPointSoulTipView } from './TeamPointSoulTipView';

export class TeamPointSoulTipViewMediator extends AbstractPopupMediator<TeamPointSoulTipView> {
  override closeOtherPopup = false;
}
