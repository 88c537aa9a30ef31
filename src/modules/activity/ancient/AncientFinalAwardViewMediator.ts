import { ActivityId } from '@/conf/activity/ActivityId';
import { isSettled } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { AncientService } from '@/model/service/activity/circle/AncientService';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { AncientFinalAwardView } from './AncientFinalAwardView';

declare module '@/core/mvc' {
  interface Notifications {
    /** The player has left the choice of a prize. */
    ANCIENT_AWARD_CLOSE: undefined;
  }
}

export class AncientFinalAwardViewMediator extends ActivityScreenMediator<AncientFinalAwardView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.ANCIENT;

  override onRegister(): void {
    super.onRegister();
    this.view.affirmBtn.on('click', this, this.onAffirm);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ANCIENT_FINAL_AWARD_REFRESH', () => {
      // He may have picked another one since.
      if (this.view.selectedFinalAward === GameData.ancientData.finalAwardId) this.removeMediator(this);
    });
  }

  override onRemove(): void {
    super.onRemove();
    this.notify('ANCIENT_AWARD_CLOSE');
  }

  private onAffirm(): void {
    const { selectedFinalAward: id } = this.view;
    const isSet = !id || isSettled(id === GameData.ancientData.finalAwardId);
    if (!isSet) this.getService(AncientService).changeFinalAward(id);
    else this.removeMediator(this);
  }
}
