import { FeatureId } from '@/conf/feature/FeatureId';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { SDKManager } from '@/platform/SDKManager';
import { AbstractHudMediator, GameApp, holdButton } from '@/view';
import type { FcmAuthView } from './FcmAuthView';

const NAME = /^[\u4e00-\u9fa5]{2,4}$/;
const MONTH_AND_DAY = '(0[1-9]|1[0-2])(0[1-9]|[12]\\d|3[01])';
const IDENTITY = new RegExp(
  `^[1-9]\\d{5}((18|19|[23]\\d)\\d{2}${MONTH_AND_DAY}\\d{3}[\\dXx]|\\d{2}${MONTH_AND_DAY}\\d{3})$`,
);

/** Lets nobody past who may not play. While it stands, play doesn't start. */
export class FcmAuthViewMediator extends AbstractHudMediator<FcmAuthView> {
  override onRegister(): void {
    super.onRegister();
    GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_FCM);
    this.view.authBtn.on('click', this, this.onAuth);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FCM_AUTH_SUCC', this.checkFcm);
    this.onNotify('SOCKET_CLOSE', this.onSocketClose);
  }

  override onRemove(): void {
    GameData.uiStatus.removePopupFlag(UIStatus.POPUP_FLAG_FCM);
    super.onRemove();
  }

  /** Leaving means being judged by the rules again. */
  override closeHandler(): void {
    this.checkFcm();
  }

  /** Whoever was verified elsewhere meanwhile goes the usual way into play. */
  override onReconnected(): void {
    if (!GameData.account.isUnknown()) this.removeMediator(this);
  }

  private onAuth(): void {
    const { authNameInput, authIdInput, authBtn } = this.view;
    if (!NAME.test(authNameInput.text)) TipsView.showAlert('姓名必須是2-4個中文字');
    else if (!IDENTITY.test(authIdInput.text)) TipsView.showAlert('身份資訊有誤，請輸入正確的資訊');
    else {
      holdButton(authBtn, 'auth', 'FCM_AUTH_SUCC');
      this.rpc('profileRO', 'auth', [authNameInput.text, authIdInput.text]);
    }
  }

  private checkFcm(): void {
    const { account, featureData, profile } = GameData;
    if (account.isAdult()) this.letIn();
    else if (account.isUnknown()) this.sendAway();
    else if (!featureData.isFeatureOpen(FeatureId.MINORS) || profile.isFcmTimeLimit()) SDKManager.reload();
    else this.letIn();
  }

  /** The form goes first: as long as it stands, play doesn't start. */
  private letIn(): void {
    this.removeMediator(this);
    if (!GameApp.getInstance().mainView) this.getService(ProfileService).init();
  }

  private sendAway(): void {
    this.view.visible = false;
    AlertView.alert(AlertContext.onlyWay(TextUtil.parse('未實名用戶當前被禁止登入遊戲'), () => SDKManager.reload()));
  }

  /** With the servers beneath, the player logs in from there, and the form comes back. */
  private onSocketClose(): void {
    if (GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_SERVER | UIStatus.POPUP_FLAG_LOGIN)) {
      this.removeMediator(this);
    }
  }
}
