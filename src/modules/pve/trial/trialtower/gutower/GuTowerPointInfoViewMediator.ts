import { GuTowerService } from '@/model/service/pve/trial/GuTowerService';
import { PointInfoViewMediator } from '../PointInfoViewMediator';
import type { GuTowerPointInfoView } from './GuTowerPointInfoView';

export class GuTowerPointInfoViewMediator extends PointInfoViewMediator<GuTowerPointInfoView> {
  protected readonly news = 'GU_TOWER_POINT_RECORD';

  protected askForRecords(): void {
    this.getService(GuTowerService).getGuTowerPointRecords(this.view.template.id);
  }

  protected attack(): void {
    this.notify('GU_TOWER_POINT_ATTACK', this.view.template.id);
  }
}
