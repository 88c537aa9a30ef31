import { GameData } from '@/model/meta/GameData';
import { PveSurpriseService } from '@/model/service/pve/pve/PveSurpriseService';
import { AbstractPopupMediator } from '@/view';
import type { PveSurpriseReadView } from './PveSurpriseReadView';

export class PveSurpriseReadViewMediator extends AbstractPopupMediator<PveSurpriseReadView> {
  override hidePveSceneContent = false;
  /** Its awards show over it. */
  override closeWhenPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { id, pointId } = this.view.surprise;
    if (GameData.pveData.getPvePoint(pointId)?.hasSurprise())
      this.getService(PveSurpriseService).finishSurpriseDialogue(id);
  }
}
