import { AreaArenaService } from '@/model/service/pve/trial/AreaArenaService';
import { AbstractPopupMediator } from '@/view';
import type { AreaArenaSeasonView } from './AreaArenaSeasonView';

/** Once it has closed, the season is forgotten. */
export class AreaArenaSeasonViewMediator extends AbstractPopupMediator<AreaArenaSeasonView> {
  override closeWhenPopup = false;

  override onRemove(): void {
    this.getService(AreaArenaService).clearSeason();
    super.onRemove();
  }
}
