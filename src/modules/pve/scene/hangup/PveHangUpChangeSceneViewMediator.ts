import { GameData } from '@/model/meta/GameData';
import { PveHangUpService } from '@/model/service/pve/pve/PveHangUpService';
import { AbstractPopupMediator } from '@/view';
import type { PveHangUpChangeSceneView } from './PveHangUpChangeSceneView';

export class PveHangUpChangeSceneViewMediator extends AbstractPopupMediator<PveHangUpChangeSceneView> {
  override hidePveSceneContent = false;
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.setData(GameData.pveData);
    view.on('CHANGE_BTN_CLICK', this, (sceneId: number) => this.getService(PveHangUpService).enterHangUpScene(sceneId));
  }

  override notifyShowFight(): void {
    this.removeMediator(this);
  }
}
