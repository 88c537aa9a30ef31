import { AbstractPopupMediator } from '@/view';
import type { WarriorFcView } from './WarriorFcView';

export class WarriorFcViewMediator extends AbstractPopupMediator<WarriorFcView> {
  override hideWhenShowVip = true;
  override closeWhenPopup = false;
  override hideWhenPopup = true;
}
