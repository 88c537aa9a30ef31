import { ClientConfig } from '@/conf/ClientConfig';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { PROPS } from '@/conf/goods';
import { Service } from '@/core/mvc';
import { SoundUtil } from '@/media/SoundUtil';
import { GameData } from '@/model/meta/GameData';
import type { Avatar } from '@/model/meta/profile/Avatar';
import type { AvatarBox } from '@/model/meta/profile/AvatarBox';
import { UIStatus } from '@/model/meta/UIStatus';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { PveService } from '@/model/service/pve/pve/PveService';
import { SDKManager } from '@/platform/SDKManager';
import { CallLater } from '@/utils/CallLater';

const PROPS_KIND = 3;
const DECORATIONS = [319];

const VILLAGE = 1005;
const FERRY = 1008;
const MAZE = 3;

interface EntryRecord {
  templateId: number;
  expired?: boolean;
  expireTime?: number;
}

declare module '@/core/mvc' {
  interface Answers {
    4101: string; // the name that the player has chosen
    4102: EntryRecord;
    4103: EntryRecord;
    4104: EntryRecord[];
    4105: EntryRecord;
    4106: EntryRecord;
    4107: EntryRecord; // the head that the player wears now
    4108: EntryRecord; // the head that he has unlocked
    4109: EntryRecord[];
    4110: EntryRecord;
    4111: EntryRecord;
    4112: EntryRecord;
    4113: number; // the frame that is worn in place of one that has run out
    4114: string; // a name that the operator has given
  }
  interface Notifications {
    PLAYER_ESCAPED: undefined;
    SETTING_AVATARBOX_SUCC: undefined;
    SETTING_AVATARBOX_USE: undefined;
    SETTING_AVATAR_SUCC: undefined;
    SETTING_AVATAR_USE: undefined;
    SETTING_RENAME_SUCC: undefined;
  }
}

/** What the player sets: name, head and its frame, switches, and the music of the place where he is. And his way out. */
export class SettingService extends Service {
  /** He has given up where he was, and the server has not let him into the hub yet. */
  private isEscaping = false;

  override onRegister(): void {
    super.onRegister();
    this.onRpc(4101, this.setRename);
    this.onRpc(4114, this.setGMRename);

    this.onRpc(4104, this.setAvatarBoxData);
    this.onRpc(4103, this.setEnableAvatarBox);
    this.onRpc(4102, this.setUseAvatarBox);
    this.onRpc(4105, this.setAvatarBoxTime);
    this.onRpc(4106, this.setAvatarBoxExpired);
    this.onRpc(4112, this.setAvatarBoxItem);
    this.onRpc(4113, this.setDefaultAvatarBox);

    this.onRpc(4109, this.setAvatarData);
    this.onRpc(4108, this.setEnableAvatar);
    this.onRpc(4107, this.setUseAvatar);
    this.onRpc(4110, this.setAvatarTime);
    this.onRpc(4111, this.setAvatarExpired);

    this.onNotify('PVE_SCENE_ENTER_SUCC', () => (this.isEscaping = false));
    this.onNotify('REQUEST_REFUSED', ({ data }) => {
      if (this.isEscaping && data.object === 'pveRO' && data.method === 'enter') this.enterKeptScene();
    });
  }

  override onInitialize(): void {
    super.onInitialize();
    GameData.itemData.getItemPack(PROPS).onCategoryUpdate(this, this.checkDecorations, PROPS_KIND, DECORATIONS);
    this.checkDecorations();
  }

  rename(name: string): void {
    this.rpcStep('settingRO', 'rename', [name], null);
  }

  getAvatarData(): void {
    this.rpc('settingRO', 'getAvatarData');
  }

  getAvatarBoxData(): void {
    this.rpc('settingRO', 'getAvatarBoxData');
  }

  useAvatar(avatar: Avatar): void {
    this.rpcLast('settingRO', 'useAvatar', [avatar.templateId]);
  }

  /** Opens a frame with an item: for good, or for the time that the item brings. */
  activeAvatarBox(itemId: number): void {
    this.rpcOnce('settingRO', 'activeAvatarBox', [itemId]);
  }

  /** Unlocks the frame with a card at hand, or wears it. */
  useAvatarBox(box: AvatarBox): void {
    if (box.isEnable() && !box.isForeverActive() && !box.isAddTime()) {
      this.rpcOnce('settingRO', 'enableAvatarBox', [box.getHeldCard()]);
    } else if (!box.expired) this.rpcLast('settingRO', 'useAvatarBox', [box.templateId]);
    this.checkAvatarBox();
  }

  /** Turns one of the player's switches. The server keeps them all. */
  setSettingFlag(bit: number, on: boolean): void {
    const { profile } = GameData;
    if (profile.hasSettingFlag(bit) === on) return;
    if (on) profile.addSettingFlag(bit);
    else profile.removeSettingFlag(bit);
    profile.update();
    this.rpc('settingRO', 'setSettingFlags', [profile.settingFlags]);
  }

  /** The music of the place, for screens with music of their own when they close. */
  playDefaultMusic(): void {
    const { uiStatus, mazeData, pveData, innData, profile } = GameData;
    if (uiStatus.hasSceneFlag(UIStatus.SCENE_FLAG_MAZE)) {
      SoundUtil.playMusicTemplate(GameConfig.getMazeLevelTemplate(mazeData.templateId, mazeData.level)?.sound ?? 0);
      return;
    }
    const isInInn = uiStatus.hasSceneFlag(UIStatus.SCENE_FLAG_INN);
    // There it may be a piece of the player's choice.
    const chosen =
      isInInn && GameConfig.getFairySoundTemplate(profile.simpleData.fairySound[innData.inn.getScene()] ?? 0);
    SoundUtil.playMusicTemplate((chosen || pveData.currScene?.getTemplate())?.sound ?? 0, !isInInn);
  }

  /** From one hub to the other, and from everywhere else to the village. */
  getEscapeScene(): number {
    return GameData.pveData.currScene?.templateId === VILLAGE ? FERRY : VILLAGE;
  }

  /** Whatever holds the player is given up, then he stands at the entrance of a hub. */
  escape(): void {
    const { dramaData, fightData, questsData, profile } = GameData;
    dramaData.drama = null;
    fightData.fight = null;
    questsData.dialogue = null;
    questsData.showGear = false;
    this.notify('PLAYER_ESCAPED');
    if (profile.sceneType === MAZE) this.getService(MazeService).escapeMaze();
    this.isEscaping = true;
    if (!this.getService(PveService).enter(this.getEscapeScene())) this.enterKeptScene();
  }

  /** The hub is closed to him. What he has left is gone all the same, so his last scene begins anew. */
  private enterKeptScene(): void {
    this.isEscaping = false;
    this.getService(PveService).enterPveScene(0, 0, true);
  }

  checkAvatar(): void {
    CallLater.add(this, this.doCheckAvatar);
  }

  checkAvatarBox(): void {
    CallLater.add(this, this.doCheckAvatarBox);
  }

  doCheckAvatar(): void {
    const isHeld = GameData.avatarData.getAvatarList().some((avatar) => avatar.isEnable());
    GameData.featureData.getFeature(FeatureId.AVATARS).setTipNum(isHeld ? 1 : 0);
  }

  doCheckAvatarBox(): void {
    const isHeld = GameData.avatarBoxData.getShowAvatarBoxList().some((box) => box.isEnable());
    GameData.featureData.getFeature(FeatureId.AVATAR_FRAMES).setTipNum(isHeld ? 1 : 0);
  }

  private checkDecorations(): void {
    this.checkAvatar();
    this.checkAvatarBox();
  }

  private setRename(name: string): void {
    this.answered('rename');
    GameData.profile.simpleData.renamed = true;
    this.setGMRename(name);
    this.notify('SETTING_RENAME_SUCC');
    if (ClientConfig.isZkMiniGame()) SDKManager.changeName();
    else if (!ClientConfig.isWmWxGame()) SDKManager.createProfile();
  }

  /** The operator gave the name: the player's own free change stays his. */
  private setGMRename(name: string): void {
    const { profile } = GameData;
    profile.name = name;
    profile.update();
    GameData.pveData.currScene?.refreshOwnName();
  }

  private setAvatarBoxData(records: EntryRecord[] = []): void {
    for (const record of records) GameData.avatarBoxData.getAvatarBox(record.templateId)?.setData(record);
    GameData.avatarBoxData.update();
    this.checkAvatarBox();
  }

  private setEnableAvatarBox(record: EntryRecord): void {
    this.answered('enableAvatarBox');
    this.answered('activeAvatarBox');
    if (!GameData.avatarBoxData.getAvatarBox(record.templateId)) return;
    this.setAvatarBoxData([record]);
    this.notify('SETTING_AVATARBOX_SUCC');
  }

  private setUseAvatarBox(record: EntryRecord): void {
    this.answeredUpTo('useAvatarBox', ([id]) => id === record.templateId);
    const box = GameData.avatarBoxData.getAvatarBox(record.templateId);
    if (!box) return;
    box.setData(record);
    this.wear('avatarBox', box.templateId);
    this.notify('SETTING_AVATARBOX_USE');
  }

  /** Also the answer to a card that makes a frame last longer. */
  private setAvatarBoxTime(record: EntryRecord): void {
    this.answered('activeAvatarBox');
    this.setAvatarBoxData([record]);
  }

  private setAvatarBoxExpired(record: EntryRecord): void {
    this.setAvatarBoxData([{ ...record, expired: true }]);
  }

  private setAvatarBoxItem(record: EntryRecord): void {
    this.setAvatarBoxData([record]);
  }

  private setDefaultAvatarBox(templateId: number): void {
    if (GameData.avatarBoxData.getAvatarBox(templateId)) this.wear('avatarBox', templateId);
  }

  private setAvatarData(records: EntryRecord[] = []): void {
    for (const record of records) GameData.avatarData.getAvatar(record.templateId)?.setData(record);
    GameData.avatarData.update();
    this.checkAvatar();
  }

  private setEnableAvatar(record: EntryRecord): void {
    this.answered('useAvatar');
    if (!GameData.avatarData.getAvatar(record.templateId)) return;
    this.setAvatarData([record]);
    this.notify('SETTING_AVATAR_SUCC');
  }

  private setUseAvatar(record: EntryRecord): void {
    this.answeredUpTo('useAvatar', ([id]) => id === record.templateId);
    const avatar = GameData.avatarData.getAvatar(record.templateId);
    if (!avatar) return;
    avatar.setData(record);
    this.wear('avatar', avatar.templateId);
    this.notify('SETTING_AVATAR_USE');
  }

  private setAvatarTime(record: EntryRecord): void {
    this.setAvatarData([record]);
  }

  private setAvatarExpired(record: EntryRecord): void {
    this.setAvatarData([{ ...record, expired: true }]);
  }

  private wear(part: 'avatar' | 'avatarBox', templateId: number): void {
    GameData.profile[part] = templateId;
    GameData.profile.update();
    GameData[`${part}Data`].update();
  }
}
