import type { ButtonTabData } from '@/component';
import { GameData } from '@/model/meta/GameData';
import type { PvePlace } from '@/model/meta/pve/PvePlace';
import type { PveScene } from '@/model/meta/pve/PveScene';
import { PveService } from '@/model/service/pve/pve/PveService';
import { AbstractPopupMediator } from '@/view';
import type { PvePlaceView } from './PvePlaceView';

export class PvePlaceViewMediator extends AbstractPopupMediator<PvePlaceView> {
  /** The world map stays open below. */
  override closeOtherPopup = false;

  override onRegister(): void {
    const { view } = this;
    const { pveData } = GameData;
    view.on('TAB_SELECTED', this, (tab: ButtonTabData<PvePlace>) => view.setPlace(tab.data));
    view.on('ENTER_SCENE', this, (scene: PveScene) => this.getService(PveService).enterFromWorld(scene.templateId));
    view.setPveData(pveData);
    view.setPlace(view.currPlace ?? pveData.getCurrentPlace());
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('PVE_SCENE_ENTER_SUCC', () => this.removeMediator(this));
  }
}
