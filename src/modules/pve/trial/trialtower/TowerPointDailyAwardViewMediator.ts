import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { TrialTowerService } from '@/model/service/pve/trial/TrialTowerService';
import { AbstractPopupMediator } from '@/view';
import type { TowerPointDailyAwardView } from './TowerPointDailyAwardView';

export class TowerPointDailyAwardViewMediator extends AbstractPopupMediator<TowerPointDailyAwardView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.yesBtn.on('click', this, this.onYes);
    view.setCd(GameData.profile.getCd(CounterId.TOWER_PRODUCE));
  }

  private onYes(): void {
    const { view } = this;
    if (!view.isDue) this.closeHandler();
    else if (GameData.trialData.isProduceDue)
      this.getService(TrialTowerService).receiveTowerProduce(view.tower.templateId);
  }
}
