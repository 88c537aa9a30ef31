import { ClientConfig } from '@/conf/ClientConfig';
import { LoadingView, TipsView } from '@/core/ui';
import { UIStatus } from '@/model/meta/UIStatus';
import { AccountService } from '@/model/service/common/account/AccountService';
import { StringUtil } from '@/utils/StringUtil';
import { LoginScreenMediator } from '../LoginScreenMediator';
import type { LoginView } from './LoginView';

export class LoginViewMediator extends LoginScreenMediator<LoginView> {
  protected override readonly popupFlag = UIStatus.POPUP_FLAG_LOGIN;

  override onRegister(): void {
    super.onRegister();
    this.view.enterBtn.on('click', this, this.onEnter);
  }

  private onEnter(): void {
    const { view } = this;
    const name = StringUtil.trim(view.nameTxt.text);
    const invite = StringUtil.trim(view.inviteTxt.text);
    if (!name) {
      TipsView.showAlert('請輸入帳號！');
      return;
    }
    ClientConfig.uid = name;
    ClientConfig.pwd = view.pwdTxt.text;
    if (invite) ClientConfig.extra.inviteCode = invite;
    view.mouseEnabled = false;
    LoadingView.show(0, 1, '正在努力登入遊戲中...');
    this.getService(AccountService).login(ClientConfig.uid, ClientConfig.pwd);
  }
}
