import { AbstractPopupMediator } from '@/view';
import type { AreaArenaRecordView } from './AreaArenaRecordView';

export class AreaArenaRecordViewMediator extends AbstractPopupMediator<AreaArenaRecordView> {
  override closeOtherPopup = false;
}
