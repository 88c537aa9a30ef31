import type { PveSceneTemplate } from '@/conf/pve/pve';
import { TipsView } from '@/core/ui';
import type { OpenWeaponMineRecord } from '@/model/meta/activity/OpenWeaponMine';
import { GameData } from '@/model/meta/GameData';
import { OpenWeaponService } from '@/model/service/activity/OpenWeaponService';
import type { OpenWeaponMineView } from './OpenWeaponMineView';
import { OpenWeaponScreenMediator } from './OpenWeaponScreenMediator';

export class OpenWeaponMineViewMediator extends OpenWeaponScreenMediator<OpenWeaponMineView> {
  override onRegister(): void {
    const { view } = this;
    view.layout();
    view.setData(GameData.openWeaponData);
    view.on('E_PATH_MINE', this, this.onPath);
    view.on('E_SHARE', this, ({ mineId }: OpenWeaponMineRecord) =>
      this.getService(OpenWeaponService).shareMine(mineId),
    );
    super.onRegister();
  }

  private onPath({ id }: PveSceneTemplate): void {
    if (GameData.pveData.currScene?.templateId === id) TipsView.showAlert('您已在該場景！');
    else this.getService(OpenWeaponService).pathToMines(id);
  }
}
