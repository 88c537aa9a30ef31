import { Facade, type Mediator, Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { AccountService } from '@/model/service/common/account/AccountService';
import { AbstractHudMediator } from '@/view';
import type { ReconnectView } from './ReconnectView';

/** Stays until the player's data is back, whoever wants to close it. */
export class ReconnectViewMediator extends AbstractHudMediator<ReconnectView> {
  override onRegister(): void {
    this.view.reconnectBtn.on('click', this, this.onReconnect);
    GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_RECONNECT);
    super.onRegister();
    // The way back may be shorter than the loading of this screen.
    if (Service.isConnected() && !GameData.reconnect) this.leave();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DATA_INIT', this.leave);
    this.onNotify('LOGOUT', this.leave);
    this.onNotify('LOGIN_ERROR', this.onLoginError);
  }

  override onRemove(): void {
    GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_RECONNECT);
    super.onRemove();
  }

  override removeMediator(mediator: Mediator): void {
    if (mediator !== this || Service.isConnected()) super.removeMediator(mediator);
  }

  override closeHandler(): void {}

  /** An account that must not come back reads why, and this screen would lie above it. */
  private onLoginError() {
    if (GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_REFUSED)) this.leave();
  }

  private leave() {
    Facade.removeMediator(this);
  }

  private onReconnect() {
    this.getService(AccountService).doReconnect();
    GameData.tryReconnect = 1;
  }
}
