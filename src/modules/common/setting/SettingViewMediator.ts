import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { Stage } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { GameData } from '@/model/meta/GameData';
import { Profile } from '@/model/meta/profile/Profile';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { SDKManager } from '@/platform/SDKManager';
import { ZkBdGameUtil } from '@/platform/ZkBdGameUtil';
import { ZkQdUtil } from '@/platform/ZkQdUtil';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import { DecorateChangeCmd, GiftCodeCmd, RenameCmd } from '../commands';
import { getDecorationFeatures } from './features';
import type { SettingView } from './SettingView';

declare module '@/core/mvc' {
  interface Notifications {
    FAIRY_SOUND_CLOSE: undefined;
  }
}

export class SettingViewMediator extends AbstractPopupMediator<SettingView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.musicChk.on('change', this, this.onMusicChk);
    view.soundChk.on('change', this, this.onSoundChk);
    view.hidePlayerChk.on('change', this, () =>
      this.setFlag(Profile.SETTING_HIDE_PLAYERS, view.hidePlayerChk.selected),
    );
    view.musicHS.on('change', this, () => SoundUtil.setMusicVolume(view.musicHS.value / 100));
    view.soundHS.on('change', this, () => SoundUtil.setSoundVolume(view.soundHS.value / 100));
    view.renameBtn.on('click', null, () => RenameCmd.start());
    view.copyBtn.on('click', null, () => DataUtil.setClipboard(GameData.profile.account, '複製成功'));
    view.avatarBtn.on('click', this, this.openDecorations);
    view.exchangeBtn.on('click', null, () => GiftCodeCmd.start());
    view.callBtn.on('click', null, () => SDKManager.openService());
    view.changeBtn.on('click', null, () => SDKManager.switchUser());
    view.escapeBtn.on('click', this, this.onEscape);
    view.destroyBtn.on('click', this, this.onAccountDestroy);
    this.checkCustomerButton();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SETTING_AVATARBOX_VIEW', ({ data }) => this.setVisible(!!data));
    this.onNotify('SETTING_ITEM_PATH', () => this.closeHandler());
    this.onNotify('RESIZE', this.checkCustomerButton);
  }

  override setVisible(visible: boolean): void {
    super.setVisible(visible);
    this.checkCustomerButton();
  }

  override onRemove(): void {
    ZkBdGameUtil.hideSettingCustomerButton();
    super.onRemove();
  }

  /** The platform's button lies over the canvas, and doesn't hide with the screen by itself. */
  private checkCustomerButton(): void {
    const { view } = this;
    const { scale } = Stage;
    const { x, y, width } = view.callBtn;
    const place = {
      left: (view.x + x) * scale,
      top: (view.y + y) * scale,
      width: width * scale,
      height: width * scale,
    };
    if (view.visible) ZkBdGameUtil.showSettingCustomerButton(place);
    else ZkBdGameUtil.hideSettingCustomerButton();
  }

  private setFlag(bit: number, on: boolean): void {
    this.getService(SettingService).setSettingFlag(bit, on);
  }

  private onMusicChk(): void {
    const { selected } = this.view.musicChk;
    this.view.checkSliders();
    SoundUtil.muteMusic(!selected);
    this.setFlag(Profile.SETTING_MUSIC, selected);
    if (!selected) this.notify('FAIRY_SOUND_CLOSE');
  }

  private onSoundChk(): void {
    const { selected } = this.view.soundChk;
    this.view.checkSliders();
    SoundUtil.muteSound(!selected);
    this.setFlag(Profile.SETTING_SOUND, selected);
  }

  private openDecorations(): void {
    const [page] = getDecorationFeatures();
    if (page) DecorateChangeCmd.start({ featureId: page.id, assets: 0 });
  }

  private onEscape(): void {
    if (GameData.careerData.hunterInfo?.gameLock) {
      TipsView.showAlert('正在狩獵中，無需脫離卡死！');
      return;
    }
    const name = GameConfig.getPveSceneTemplate(this.getService(SettingService).getEscapeScene())?.name ?? '';
    const text = GameResource.fill('將返回至[{0}]入口，是否確認脫離卡死？', name);
    AlertView.confirm(new AlertContext(text, () => this.onEscapeBtn(), null, 'center'));
  }

  private onEscapeBtn(): void {
    this.getService(SettingService).escape();
  }

  private onAccountDestroy(): void {
    if (ClientConfig.isZkQd()) {
      ZkQdUtil.destoryAccount();
      return;
    }
    const context = new AlertContext(
      '親愛的玩家，為了確保您的角色財產安全，請聯繫遊戲客服申請帳號註銷。',
      null,
      null,
      'center',
    );
    context.title = '註銷提醒';
    AlertView.alert(context);
  }
}
