/*
 * Sends the player's settings to the server and applies its answers to the shared GameData.
 * Requests for name, head and frame change nothing locally; the handlers registered in onRegister
 * do so when the answer comes, and then notify the screens. Switches are the exception, changed
 * here first and sent after. Red dots are worked out anew from the bag and the frame list, after
 * each change of the decorations among the props and after records arrive.
 */
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import type { Avatar } from '@/model/meta/Avatar';
import type { AvatarBox } from '@/model/meta/AvatarBox';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { GameUtil } from '@/utils/GameUtil';
import { SDKManager } from '@/utils/SDKManager';
import { SoundUtil } from '@/utils/SoundUtil';

const AVATAR_FEATURE = 900101;
const FRAME_FEATURE = 900102;
/** Cards and heads lie among the props. */
const PROPS = 2;
const PROPS_KIND = 3;
const DECORATIONS = [319];

interface EntryRecord {
  templateId: number;
  expired?: boolean;
  expireTime?: number;
}

/** What the player sets: name, head and its frame, switches, and the music of the place where he is. */
export class SettingService extends Service {
  override onRegister(): void {
    super.onRegister();
    this.onRpc(4101, this.setRename);
    this.onRpc(4114, this.setGMRename);

    this.onRpc(4104, this.setAvatarBoxData);
    this.onRpc(4103, this.setEnableAvatarBox);
    this.onRpc(4102, this.setUseAvatarBox);
    this.onRpc(4105, this.setAvatarBoxTime);
    this.onRpc(4106, this.setAvatarBoxExpored);
    this.onRpc(4112, this.setAvatarBoxItem);
    this.onRpc(4113, this.setDefaultAvatarBox);

    this.onRpc(4109, this.setAvatarData);
    this.onRpc(4108, this.setEnableAvatar);
    this.onRpc(4107, this.setUseAvatar);
    this.onRpc(4110, this.setAvatarTime);
    this.onRpc(4111, this.setAvatarExpored);
  }

  override onInitialize(): void {
    super.onInitialize();
    GameData.itemData.getItemPack(PROPS).onCategoryUpdate(this, this.checkDecorations, PROPS_KIND, DECORATIONS);
    // The listener reports changes from now on; this first check sets the dots for what the bag
    // holds already.
    this.checkDecorations();
  }

  override onUninitialize(): void {
    // Names the same object and method as the registration in onInitialize, so the two must change
    // together.
    GameData.itemData.getItemPack(PROPS).offCategoryUpdate(this, this.checkDecorations);
    super.onUninitialize();
  }

  /**
   * The profile keeps its old name until message 4101 confirms the new one, so a refused request
   * needs no undoing.
   */
  rename(name: string): void {
    this.rpc('settingRO', 'rename', [name]);
  }

  getAvatarData(): void {
    this.rpc('settingRO', 'getAvatarData');
  }

  getAvatarBoxData(): void {
    this.rpc('settingRO', 'getAvatarBoxData');
  }

  useAvatar(avatar: Avatar): void {
    this.rpc('settingRO', 'useAvatar', [avatar.templateId]);
  }

  /** Opens a frame with an item: for good, or for the time that the item brings. */
  activeAvatarBox(itemId: number): void {
    this.rpc('settingRO', 'activeAvatarBox', [itemId]);
  }

  /** Unlocks the frame with a card at hand, or wears it. */
  useAvatarBox(box: AvatarBox): void {
    // A held card goes first, unless the frame is owned for good or isAddTime says otherwise.
    // Without a card to use, a frame that still runs is worn, and for one that has run out nothing
    // is sent.
    if (box.isEnable() && !box.isForeverActive() && !box.isAddTime()) {
      this.rpc('settingRO', 'enableAvatarBox', [box.getHeldCard()]);
    } else if (!box.expired) this.rpc('settingRO', 'useAvatarBox', [box.templateId]);
    this.checkAvatarBox();
  }

  /** Turns one of the player's switches. The server keeps them all. */
  setSettingFlag(bit: number, on: boolean): void {
    const { profile } = GameData;
    // A switch that already stands as wanted costs neither an update nor a call.
    if (profile.hasSettingFlag(bit) === on) return;
    if (on) profile.addSettingFlag(bit);
    else profile.removeSettingFlag(bit);
    profile.update();
    // All flags travel as one value, so the local change has to come before this line; otherwise
    // the server would get the old state.
    this.rpc('settingRO', 'setSettingFlags', [profile.settingFlags]);
  }

  /** The music of the place, for screens with music of their own when they close. */
  playDefaultMusic(): void {
    const { uiStatus, mazeData, pveData } = GameData;
    if (uiStatus.hasSceneFlag(UIStatus.SCENE_FLAG_MAZE)) {
      // A missing level template or a level without a sound gives 0, and then no sound is looked
      // up.
      const sound = GameConfig.getMazeLevelTemplate(mazeData.templateId, mazeData.level)?.sound ?? 0;
      const music = sound > 0 && GameConfig.getSoundTemplate(sound);
      if (music) SoundUtil.playMusic(music.url, false);
      // Leaves even when the maze has no music, so the music of the scene behind it doesn't start
      // instead.
      return;
    }
    // Without a current scene, or a sound in its template, 0 is looked up; nothing new is played
    // unless a template is found.
    const music = GameConfig.getSoundTemplate(pveData.currScene?.getTemplate()?.sound ?? 0);
    if (music) SoundUtil.playMusic(music.url);
  }

  // --- red dots ---

  checkAvatar(): void {
    // The work is put off through addCallLater, so a caller can't read the new dot right after
    // this returns. Code that needs it at once calls doCheckAvatar.
    GameUtil.addCallLater(this, this.doCheckAvatar);
  }

  checkAvatarBox(): void {
    GameUtil.addCallLater(this, this.doCheckAvatarBox);
  }

  doCheckAvatar(): void {
    // Avatar ids serve as item ids here: one held item that bears the id of an avatar is enough.
    const isHeld = GameConfig.getSheetList('avatar', 'id').some(({ id }) => GameUtil.checkItem(id, 1, false));
    GameData.featureData.getFeature(AVATAR_FEATURE).setTipNum(isHeld ? 1 : 0);
  }

  doCheckAvatarBox(): void {
    const isHeld = GameData.avatarBoxData.getShowAvatarBoxList().some((box) => box.isEnable());
    // The dot is a yes or no, not a count: three usable cards give 1, just as one does.
    GameData.featureData.getFeature(FRAME_FEATURE).setTipNum(isHeld ? 1 : 0);
  }

  private checkDecorations(): void {
    this.checkAvatar();
    this.checkAvatarBox();
  }

  // --- name ---

  private setRename(name: string): void {
    // The part shared with the operator's rename writes the name and tells the listeners. What
    // follows belongs only to a change that the player made himself.
    this.setGMRename(name);
    GameData.profile.simpleData.renamed = true;
    this.notify('SETTING_RENAME_SUCC');
    // One kind of mini game reports the changed name, other editions send the profile anew, and
    // the isWmWxGame edition does neither.
    if (ClientConfig.isZkMiniGame()) SDKManager.changeName();
    else if (!ClientConfig.isWmWxGame()) SDKManager.createProfile();
  }

  /** The operator gave the name: the player's own free change stays his. */
  private setGMRename(name: string): void {
    const { profile } = GameData;
    profile.name = name;
    profile.event('PROFILE_NAME_UPDATE');
    profile.update();
  }

  // --- frames ---

  private setAvatarBoxData(records: EntryRecord[]): void {
    // A record whose frame the client doesn't know is skipped. Listeners are told once, after the
    // whole list is in.
    for (const record of records) GameData.avatarBoxData.getAvatarBox(record.templateId)?.setData(record);
    GameData.avatarBoxData.update();
    this.checkAvatarBox();
  }

  private setEnableAvatarBox(record: EntryRecord): void {
    this.setAvatarBoxData([record]);
    this.notify('SETTING_AVATARBOX_SUCC');
  }

  private setUseAvatarBox(record: EntryRecord): void {
    // The profile names the new frame before the frame list updates, so listeners of that list
    // already find the right one worn.
    this.wear('avatarBox', record.templateId);
    this.setAvatarBoxData([record]);
    this.notify('SETTING_AVATARBOX_USE');
  }

  private setAvatarBoxTime(record: EntryRecord): void {
    this.setAvatarBoxData([record]);
  }

  private setAvatarBoxExpored(record: EntryRecord): void {
    // The copy puts expired last, so it counts as true even if the record leaves it out or says
    // false.
    this.setAvatarBoxData([{ ...record, expired: true }]);
  }

  private setAvatarBoxItem(record: EntryRecord): void {
    this.setAvatarBoxData([record]);
  }

  /**
   * This message brings a bare id instead of a record. There is no frame data to merge, only the
   * worn frame changes and the list is told to redraw.
   */
  private setDefaultAvatarBox(templateId: number): void {
    this.wear('avatarBox', templateId);
    GameData.avatarBoxData.update();
  }

  // --- avatars ---

  private setAvatarData(records: EntryRecord[]): void {
    // Works as setAvatarBoxData does for frames: unknown ids are skipped, and one update follows
    // the whole list.
    for (const record of records) GameData.avatarData.getAvatar(record.templateId)?.setData(record);
    GameData.avatarData.update();
    this.checkAvatar();
  }

  private setEnableAvatar(record: EntryRecord): void {
    this.setAvatarData([record]);
    this.notify('SETTING_AVATAR_SUCC');
  }

  private setUseAvatar(record: EntryRecord): void {
    // As with frames, the profile changes before the records, and the notice comes last, when both
    // are in place.
    this.wear('avatar', record.templateId);
    this.setAvatarData([record]);
    this.notify('SETTING_AVATAR_USE');
  }

  private setAvatarTime(record: EntryRecord): void {
    this.setAvatarData([record]);
  }

  private setAvatarExpored(record: EntryRecord): void {
    this.setAvatarData([{ ...record, expired: true }]);
  }

  /**
   * The part is also the name of the profile field, so both kinds of look share this one write and
   * its update.
   */
  private wear(part: 'avatar' | 'avatarBox', templateId: number): void {
    GameData.profile[part] = templateId;
    GameData.profile.update();
  }
}
