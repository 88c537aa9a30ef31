import type { OpenWeaponExchange } from '@/model/meta/activity/OpenWeaponExchange';
import { GameData } from '@/model/meta/GameData';
import { OpenWeaponService } from '@/model/service/activity/open/OpenWeaponService';
import { exchangeWare, FloorWareCountViewMediator, tellWhatOpensFloor } from '../shared/floorWares';
import type { OpenWeaponExchangeView } from './OpenWeaponExchangeView';
import { OpenWeaponScreenMediator } from './OpenWeaponScreenMediator';

class OpenWeaponCountViewMediator extends FloorWareCountViewMediator {
  override listNotify(): void {
    super.listNotify();
    this.onNotify('OPEN_WEAPON_ACTIVITY_STOP', () => this.removeMediator(this));
  }
}

export class OpenWeaponExchangeViewMediator extends OpenWeaponScreenMediator<OpenWeaponExchangeView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_OPEN_WEAPON_EXCHANGE', this, this.onExchange);
    view.on('E_OPEN_WEAPON_LOCKED', this, (ware: OpenWeaponExchange) =>
      tellWhatOpensFloor(ware.getFloor()?.lessConsume),
    );
    GameData.openWeaponData.onUpdate(this, this.showNewFloor);
    this.showNewFloor();
  }

  private showNewFloor(): void {
    if (!GameData.openWeaponData.newFloorUnlock) return;
    this.getService(OpenWeaponService).showNewFloors();
    this.view.showNewFloor();
  }

  private onExchange(ware: OpenWeaponExchange): void {
    const { awardItem: award, consume, limit } = ware.getTemplate();
    const exchange = (count: number) => this.getService(OpenWeaponService).exchange(ware.templateId, count);
    exchangeWare({ award, consume, limit, left: ware.left }, exchange, OpenWeaponCountViewMediator);
  }
}
