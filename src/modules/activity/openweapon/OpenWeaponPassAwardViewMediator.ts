import { GameData } from '@/model/meta/GameData';
import { OpenWeaponService } from '@/model/service/activity/OpenWeaponService';
import { AbstractPopupMediator } from '@/view';
import { OpenPassBuyHighCmd } from '../commands';
import type { OpenWeaponPassAwardView } from './OpenWeaponPassAwardView';

export class OpenWeaponPassAwardViewMediator extends AbstractPopupMediator<OpenWeaponPassAwardView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_RECEIVE', this, (level: number) => this.getService(OpenWeaponService).receiveLevelPassAward(level));
    view.buyHighBtn.on('click', this, () => OpenPassBuyHighCmd.start());
    GameData.openWeaponData.onUpdate(this, this.draw);
    this.draw();
  }

  override onReconnected(): void {
    this.draw();
  }

  private draw(): void {
    this.view.setData(GameData.openWeaponData);
  }
}
