import { GameData } from '@/model/meta/GameData';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { TrialTowerService } from '@/model/service/pve/trial/TrialTowerService';
import { PointInfoViewMediator } from './PointInfoViewMediator';
import { ATTACK_GUIDE, type TowerPointInfoView } from './TowerPointInfoView';

export class TowerPointInfoViewMediator extends PointInfoViewMediator<TowerPointInfoView> {
  protected readonly news = 'TOWER_POINT_RECORD';

  override onRegister(): void {
    super.onRegister();
    const { template, footBox } = this.view;
    const tower = GameData.trialData.getTrialTower(template.tower);
    // Its guard has fled, or was beaten.
    if (footBox.visible) tower?.onUpdate(this, () => tower.getNextPointTemplate() !== template && this.closeHandler());
  }

  protected askForRecords(): void {
    this.getService(TrialTowerService).getTrialTowerPointRecords(this.view.template.id);
  }

  protected attack(): void {
    const { template, checkBox } = this.view;
    this.getService(ProfileService).finishGuide(ATTACK_GUIDE);
    GameData.trialData.autoStartNext = checkBox.selected;
    this.notify('TOWER_POINT_ATTACK', template.id);
  }
}
