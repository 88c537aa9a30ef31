import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { AlertContext, AlertView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { Profile } from '@/model/meta/Profile';
import { SettingService } from '@/model/service/common/SettingService';
import { MazeService } from '@/model/service/pve/MazeService';
import { PveService } from '@/model/service/pve/PveService';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { SDKManager } from '@/utils/SDKManager';
import { SoundUtil } from '@/utils/SoundUtil';
import { AbstractPopupMediator } from '@/view';
import { DecorateChangeCmd, GiftCodeCmd, RenameCmd } from '../commands';
import { FEATURE, type SettingView } from './SettingView';

const VILLAGE = 1005;
const FERRY = 1008;
const MAZE = 3;

/** From one hub to the other, and from everywhere else to the village. */
const wayOut = () => (GameData.pveData.currScene?.templateId === VILLAGE ? FERRY : VILLAGE);

export class SettingViewMediator extends AbstractPopupMediator<SettingView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.layout();
    view.musicChk.on('change', this, this.onMusicChk);
    view.soundChk.on('change', this, this.onSoundChk);
    view.hideChk.on('change', this, () => this.setFlag(Profile.SETTING_HIDE_PLAYERS, view.hideChk.selected));
    view.musicSlider.on('change', this, () => {
      SoundUtil.setMusicVolume(view.musicSlider.value / 100);
      GameData.setLocalValue('LOCAL_MUSIC_VOLUME', view.musicSlider.value / 100);
    });
    view.soundSlider.on('change', this, () => {
      SoundUtil.setSoundVolume(view.soundSlider.value / 100);
      GameData.setLocalValue('LOCAL_SOUND_VOLUME', view.soundSlider.value / 100);
    });
    view.renameBtn.on('click', null, () => RenameCmd.start());
    view.copyBtn.on('click', null, () => DataUtil.setClipboard(GameData.profile.account, '複製成功'));
    view.decorateBtn.on('click', this, this.openDecorations);
    view.giftCodeBtn.on('click', null, () => GiftCodeCmd.start());
    view.kefuBtn.on('click', null, () => SDKManager.openService());
    view.switchBtn.on('click', null, () => SDKManager.switchUser());
    view.escapeBtn.on('click', this, this.onEscape);
    view.destroyBtn.on('click', this, this.onAccountDestory);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SETTING_AVATARBOX_VIEW', ({ data }) => this.setVisible(!!data));
    this.onNotify('SETTING_ITEM_PATH', () => this.closeHandler());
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
    const [page] = GameData.featureData.getFeature(FEATURE).openChildren;
    if (page) DecorateChangeCmd.start({ featureId: page.id, assets: 0 });
  }

  private onEscape(): void {
    if (GameData.careerData.hunterInfo?.gameLock) {
      TipsView.showAlert('正在狩獵中，無需脫離卡死！');
      return;
    }
    const name = GameConfig.getPveSceneTemplate(wayOut())?.name ?? '';
    const text = GameResource.getResource('將返回至[{0}]入口，是否確認脫離卡死？', name);
    AlertView.confirm(new AlertContext(text, () => this.onEscapeBtn(), null, 'center'));
  }

  /** Whatever holds the player is given up, then he stands at the entrance of a hub. */
  private onEscapeBtn(): void {
    const { dramaData, fightData, questsData, profile, pveData } = GameData;
    dramaData.drama = null;
    fightData.fight = null;
    questsData.dialogue = null;
    questsData.showGear = false;
    const pve = this.getService(PveService);
    const kept = pveData.currScene?.templateId ?? 0;
    const isInMaze = profile.sceneType === MAZE;
    if (isInMaze) this.getService(MazeService).escapeMaze();
    // A refusal must not leave him between the places.
    if (!pve.enter(wayOut()) && isInMaze && kept) pve.enter(kept);
  }

  private onAccountDestory(): void {
    const context = new AlertContext(
      '親愛的玩家，為了確保您的角色財產安全，請聯繫遊戲客服申請帳號註銷。',
      null,
      null,
      'center',
    );
    context.title = '註銷提醒';
    if (ClientConfig.isZkQd()) SDKManager.openService();
    else AlertView.alert(context);
  }
}
