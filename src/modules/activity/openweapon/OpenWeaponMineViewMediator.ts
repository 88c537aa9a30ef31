import type { PveSceneTemplate } from '@/conf/pve/pve';
import { TipsView } from '@/core/ui';
import type { OpenWeaponMineRecord } from '@/model/meta/activity/OpenWeaponMine';
import { GameData } from '@/model/meta/GameData';
import { OpenWeaponService } from '@/model/service/activity/open/OpenWeaponService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { GameResource } from '@/utils/GameResource';
import type { OpenWeaponMineView } from './OpenWeaponMineView';
import { OpenWeaponScreenMediator } from './OpenWeaponScreenMediator';

export class OpenWeaponMineViewMediator extends OpenWeaponScreenMediator<OpenWeaponMineView> {
  override onRegister(): void {
    const { view } = this;
    view.setData(GameData.openWeaponData);
    view.on('E_PATH_MINE', this, this.onPath);
    view.on('E_SHARE', this, ({ mineId }: OpenWeaponMineRecord) =>
      this.getService(OpenWeaponService).shareMine(mineId),
    );
    super.onRegister();
  }

  private onPath({ id, name }: PveSceneTemplate): void {
    if (this.getService(PveService).standsIn(id)) {
      TipsView.showAlert('您已在該場景！');
      return;
    }
    this.getService(OpenWeaponService).pathToMines(id);
    // The walk goes on unseen, behind this screen.
    if (GameData.questsData.pathType) TipsView.showAlert(GameResource.fill('正在前往{0}', name));
  }
}
