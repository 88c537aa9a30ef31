import { AbstractPopupMediator } from '@/view';
import type { DemonBossAwardView } from './DemonBossAwardView';

export class DemonBossAwardViewMediator extends AbstractPopupMediator<DemonBossAwardView> {
  override closeOtherPopup = false;
  override hideWhenShowFight = true;
}
