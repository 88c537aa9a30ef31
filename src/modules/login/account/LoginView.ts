import { confirmBy } from '@/component/control/confirmBy';
import type { Named } from '@/component/layout';
import { StagePicture } from '@/component/picture/StagePicture';
import { ClientConfig } from '@/conf/ClientConfig';
import { Image } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './LoginView.layout';

export interface LoginView extends Named<typeof layout> {}

/** Where the player signs in with a name and a password, in builds without a publisher. */
export class LoginView extends AbstractFullPopup {
  override createChildren(): void {
    super.createChildren();
    const [ground, logo, top, isbn] = [
      new StagePicture(AssetsUtil.getLoginBg()),
      new Image(AssetsUtil.getLogoUrl()),
      new Image(AssetsUtil.getLoginTopUrl()),
      new Image(AssetsUtil.getISBNUrl()),
    ];
    logo.centerX = isbn.centerX = 0;
    logo.y = 100;
    isbn.bottom = 0;
    for (const picture of [isbn, logo, top, ground]) this.addChildAt(picture, 0);
    for (const field of [this.pwdTxt, this.inviteTxt]) confirmBy(this.enterBtn, field);
    this.jianxiuIcon.visible = ClientConfig.showJianXiu;
    this.versionLabel.text = `版本 ${ClientConfig.version}`;
  }
}
