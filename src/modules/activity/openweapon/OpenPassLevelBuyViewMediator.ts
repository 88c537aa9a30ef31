import { GameData } from '@/model/meta/GameData';
import { OpenWeaponService } from '@/model/service/activity/OpenWeaponService';
import { AbstractPopupMediator } from '@/view';
import type { OpenPassLevelBuyView } from './OpenPassLevelBuyView';

export class OpenPassLevelBuyViewMediator extends AbstractPopupMediator<OpenPassLevelBuyView> {
  override closeOtherPopup = false;
  override hideWhenShowVip = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.layout();
    view.buyBtn.on('click', this, () => this.getService(OpenWeaponService).buyPassLevel(view.currNum));
    GameData.openWeaponData.onUpdate(this, () => view.setRange(GameData.openWeaponData.levelsLeft));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('OPEN_WEAPON_PASS_LEVEL_BUY_SUCC', () => this.closeHandler());
    this.onNotify('OPEN_WEAPON_ACTIVITY_STOP', () => this.closeHandler());
  }

  /** A purchase may have gone through unanswered: the pass below shows how it stands. */
  override onReconnected(): void {
    this.closeHandler();
  }
}
