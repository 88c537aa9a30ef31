import { GameData } from '@/model/meta/GameData';
import { PveHangUpService } from '@/model/service/pve/pve/PveHangUpService';
import { AbstractPopupMediator } from '@/view';
import { PveHangUpChangeSceneCmd } from '../../commands';
import type { PveHangUpAwardView } from './PveHangUpAwardView';

/** However the popup goes, the awards are taken. */
export class PveHangUpAwardViewMediator extends AbstractPopupMediator<PveHangUpAwardView> {
  override hidePveSceneContent = false;
  override hideTopChat = true;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.okBtn.on('click', this, this.receiveAward);
    view.changeBtn.on('click', this, () => {
      this.receiveAward();
      PveHangUpChangeSceneCmd.start();
    });
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('HANG_UP_AWARD', () => this.removeMediator(this));
    this.onNotify('HANG_UP_REFRESH_AWARD', () => this.view.draw());
  }

  override notifyShowFight(): void {
    this.removeMediator(this);
  }

  override onRemove(): void {
    this.getService(PveHangUpService).receiveHangUpAward();
    super.onRemove();
  }

  private receiveAward(): void {
    if (GameData.profile.commonData.hangUpAwardList.length) this.getService(PveHangUpService).receiveHangUpAward();
    else this.removeMediator(this);
  }
}
