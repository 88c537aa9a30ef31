import { CountPopup, limitText, mostToBuy } from '@/component';
import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import type { OpenWeaponExchange } from '@/model/meta/activity/OpenWeaponExchange';
import { GameData } from '@/model/meta/GameData';
import { OpenWeaponService } from '@/model/service/activity/OpenWeaponService';
import { GameResource } from '@/utils/GameResource';
import { GameUtil } from '@/utils/GameUtil';
import { AbstractPopupMediator } from '@/view';
import { openPopup } from '@/view/openPopup';
import type { OpenWeaponExchangeView } from './OpenWeaponExchangeView';
import { OpenWeaponScreenMediator } from './OpenWeaponScreenMediator';

/** How many of a ware. */
class OpenWeaponCountView extends CountPopup {
  constructor(readonly ware: OpenWeaponExchange) {
    const { awardItem, consume, limit } = ware.getTemplate();
    super({
      title: '兌換',
      buyLabel: '兌換',
      item: awardItem ?? undefined,
      max: mostToBuy({ left: limit > 0 ? ware.left : undefined, price: consume }),
      limit: limit > 0 ? limitText('限兌', ware.left, limit) : '',
      price: (count) => consume && { id: consume.id, num: consume.num * count },
    });
  }
}

class OpenWeaponCountViewMediator extends AbstractPopupMediator<OpenWeaponCountView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.layout();
    view.buyBtn.on('click', this, () => {
      this.getService(OpenWeaponService).exchange(view.ware.templateId, view.currNum);
      this.removeMediator(this);
    });
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('OPEN_WEAPON_ACTIVITY_STOP', () => this.removeMediator(this));
  }
}

export class OpenWeaponExchangeViewMediator extends OpenWeaponScreenMediator<OpenWeaponExchangeView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const { openWeaponData: hunt } = GameData;
    view.layout();
    view.setData(hunt);
    view.on('E_FLOOR', this, (id: number) =>
      view.selectNewFloor(hunt.exchangeFloorList.find(({ templateId }) => templateId === id)),
    );
    view.on('E_OPEN_WEAPON_EXCHANGE', this, this.onExchange);
    view.on('E_OPEN_WEAPON_LOCKED', this, this.tellWhatLacks);
    hunt.onUpdate(this, this.showNewFloor);
    this.showNewFloor();
  }

  /** The new floor opens before the player's eyes. */
  private showNewFloor(): void {
    const { openWeaponData: hunt } = GameData;
    if (!hunt.newFloorUnlock) return;
    this.getService(OpenWeaponService).showNewFloors();
    const floor = hunt.exchangeFloorList.findLast(({ unlock }) => unlock);
    if (!floor) return;
    this.view.selectNewFloor(floor);
    this.view.celebrate(floor);
  }

  private onExchange(ware: OpenWeaponExchange): void {
    const { consume } = ware.getTemplate();
    if (consume && !GameUtil.checkItemConsume(consume, true, true)) return;
    if (ware.left > 1) openPopup(OpenWeaponCountViewMediator, () => new OpenWeaponCountView(ware));
    else this.getService(OpenWeaponService).exchange(ware.templateId, 1);
  }

  private tellWhatLacks(ware: OpenWeaponExchange): void {
    const less = ware.getFloor()?.lessConsume;
    if (!less) return;
    const lack = `${less.num}${GameConfig.getItemTemplate(less.id)?.name ?? ''}`;
    TipsView.showAlert(GameResource.getResource('再消耗{0}可解鎖本層禮包', lack));
  }
}
