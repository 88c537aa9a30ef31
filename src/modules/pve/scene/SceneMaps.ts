import { TipsView } from '@/core/ui';
import { Point } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { leaveScene, takeLead } from '@/model/service/common/quests/stage';
import { openWorld } from '@/model/service/pve/pve/openWorld';
import { PveService } from '@/model/service/pve/pve/PveService';
import { GameApp } from '@/view';
import { PveSceneNavigateCmd } from '../commands';
import { ScenePart } from './ScenePart';

/** The small map in the corner, and the ways from it to the whole scene, to the others and to the world. */
export class SceneMaps extends ScenePart {
  override listNotify(): void {
    const { view } = this;
    const { mapBtn, miniMapBtn } = view.miniMapView;
    view.on('MAP_CLICK', this, this.openScene);
    miniMapBtn.on('click', this, this.openScene);
    view.on('ENTRY_MAP', this, this.enter);
    mapBtn.on('click', this, openWorld);
    this.hear('PVE_CLEARANCE_DISAPPEAR', () => this.flyTo());
  }

  /** On his own way the player sees himself walk there. */
  private openScene(): void {
    const { scene } = this.view;
    if (!scene) return;
    if (!scene.isPass() && scene.getTemplate().fog) TipsView.showAlert('需通關當前地圖才可查看小地圖');
    else if (!GameData.questsData.pathType || leaveScene()) PveSceneNavigateCmd.start();
  }

  /** The player has chosen a scene from the list. */
  private enter(sceneId: number): void {
    takeLead();
    this.getService(PveService).enter(sceneId);
  }

  /** The scene is on the map now: lights fly there, from where that was told. */
  private flyTo(): void {
    const { view } = this;
    if (this.isGone || !view.visible) return;
    const map = view.miniMapView.mapContent;
    const from = new Point(view.width / 2, view.height / 2);
    const to = map.localToGlobal(new Point(map.width / 2, map.height / 2 + 20));
    TipsView.showFlyEffect(from, to, () => this.glow(), GameApp.getInstance().popupLayer, {
      count: 30,
      burstMs: 100,
      flyMs: 320,
      delay: 340,
    });
  }

  private glow(): void {
    if (this.isGone || !this.view.visible) return;
    const { mapLayer, mapContent: map } = this.view.miniMapView;
    TipsView.showEffect('tavern_open_card', mapLayer, map.width / 2 + 2, map.height / 2 + 16, { scale: 1.4 });
  }
}
