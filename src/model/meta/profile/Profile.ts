import { GameConfig } from '@/conf/GameConfig';
import type { VipTemplate } from '@/conf/shop/VipTemplate';
import { ProfileActivityData } from '@/model/meta/activity/ProfileActivityData';
import { Apparel } from '@/model/meta/artifact/Apparel';
import { Flagable } from '@/model/meta/Flagable';
import type { FestivalRecord } from '@/model/meta/festival/FestivalData';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import type { Fields } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { HOUR } from '@/utils/spans';
import { Cd, type CdRecord } from './Cd';
import { ProfileCommonData } from './ProfileCommonData';
import { ProfileSimpleData } from './ProfileSimpleData';

const FRIDAY = 4;
const MINORS_PLAY_AT = 20;

/** Where a player last stood in a kind of scene. */
interface KeptScene {
  sceneId: number;
}

export interface ProfileRecord extends Fields<Profile> {
  cds?: CdRecord[];
  /** Where he last stood, for each kind of scene. */
  scenes?: { type: number; sceneId: number }[];
  festivalData?: FestivalRecord;
}

/** The player. Events: "PROFILE_VIP_UPDATE", "PROFILE_LEVEL_UPDATE", "GAME_CLUB_ENTER". */
export class Profile extends Flagable {
  static readonly SETTING_MUSIC = 1;
  static readonly SETTING_SOUND = 2;
  static readonly SETTING_HIDE_PLAYERS = 4;

  id = 0;
  name = '';
  sex = 0;
  templateId = 0;
  sid = '';
  account = '';
  gameId = 0;
  /** 1: a tester, who may pay with the test token. */
  authority = 0;

  level = 0;
  vip = 0;
  fc = 0;
  avatar = 0;
  avatarBox = 0;
  /** Kind of title → the worn one. */
  warriorTitle: Record<number, number> = {};
  warriorTitleColor = 0;
  /** Worn clothes and weapon skin. */
  bodyApparel = 0;
  weaponApparel = 0;
  /** In which of its two lights he wears it. */
  weaponLight = 1;

  /** 0 or less: in no clan. */
  clanId = 0;
  clanPos = 0;
  clanJoinTime = 0;
  clanLastExitTime = 0;
  clanSkill = 0;

  createTime = 0;
  loginTime = 0;
  dailyOnlineTime = 0;

  /** Features that the server has opened for the player. */
  features: number[] = [];
  /** Tier → when it was first recharged. Key 1 is the first recharge of all. */
  firstRechargeTimes: Record<number, number> = {};
  triggerAfterRechargeTime: Record<number, number> = {};
  elfTreasureLevel = 0;
  devilStoneEquipMaxNum = 0;
  devilHighEquipMaxNum = 0;
  dailyFactor = 0;
  /** Above 0 on days on which minors may play although it is no weekend. */
  fcm = 0;
  banned = 0;
  /** Where the player stands: 1 PvE, 3 maze, 5 clan forest, 6 hang-up scene. */
  sceneType = 0;
  settingFlags = 0;

  /** The player has shared the game before. */
  shared = false;

  readonly simpleData = new ProfileSimpleData();
  readonly commonData = new ProfileCommonData();
  readonly activityData = new ProfileActivityData();

  /** Kept apart from the fields, which records of the server may fill and a new login replaces. */
  readonly #cds: Record<number, Cd> = {};
  readonly #scenes: Record<number, KeptScene> = {};

  /** Whether a record tells of the player. Not every server gives the role's id with it: then the name has to do. */
  isSelf(name: string | undefined, profileId?: number): boolean {
    return profileId ? profileId === this.id : name === this.name;
  }

  /** The same object for ever, also before the server has sent it. */
  getCd(id: number): Cd {
    return (this.#cds[id] ??= new Cd(id));
  }

  /** Copies the records into the counters that screens listen to. One that is used up may come without its value. */
  setCd(records: ({ templateId: number } & Partial<CdRecord>)[]): void {
    for (const record of records) {
      const cd = this.getCd(record.templateId);
      cd.setCd({ value: 0, ...record });
      cd.update();
    }
  }

  /** Lets the counters tell what has come back with time. */
  checkRefill(): void {
    for (const cd of Object.values(this.#cds)) cd.checkRefill();
  }

  /** The counters that the achievement hub lists. */
  getShowCds(): Cd[] {
    return GameConfig.getSheetList('cd', 'id')
      .filter((template) => template.show)
      .map((template) => this.getCd(template.id));
  }

  /** 1 on the day of creation. */
  getCreateDay(): number {
    return DateUtil.getOffsetOfTowDate(this.createTime, DateUtil.now()) + 1;
  }

  /** The scene in which the player last stood, by kind (see `sceneType`). */
  getSceneType(kind: number): KeptScene {
    return (this.#scenes[kind] ??= { sceneId: 0 });
  }

  /** Null for a new player. */
  getSceneTemplate() {
    return GameConfig.getPveSceneTemplate(this.getSceneType(1).sceneId);
  }

  /** Null when the sheet says nothing of his level, as it may of the lowest. */
  getVipTemplate(): VipTemplate | null {
    return GameConfig.getVipTemplate(this.vip);
  }

  getBodyApparel(): Apparel {
    const { apparelMap } = GameData.apparelData;
    return apparelMap[this.bodyApparel] ?? apparelMap[Apparel.BODY];
  }

  getWeaponApparel(): Apparel {
    const { apparelMap } = GameData.apparelData;
    return apparelMap[this.weaponApparel] ?? apparelMap[Apparel.WEAPON];
  }

  getBodyAssets(): number {
    const own = GameData.warriorData.getMajorWarrior()?.getBodyAssets() ?? 0;
    return this.getBodyApparel().getTemplate()?.assets || own;
  }

  /** 0: his own weapon. */
  getWeaponAssets(): number {
    return this.getWeaponApparel().getAssets(this.weaponLight);
  }

  /** The player's figure with his name and titles. */
  getRoleData(): RoleData {
    const role = new RoleData();
    role.id = this.id;
    role.name = this.name;
    role.bodyAssets = this.getBodyAssets();
    role.weaponAssets = this.getWeaponAssets();
    role.title = this.warriorTitle;
    role.titleColor = this.warriorTitleColor;
    return role;
  }

  hasSettingFlag(bit: number): boolean {
    return (this.settingFlags & bit) !== 0;
  }

  addSettingFlag(bit: number): void {
    this.settingFlags |= bit;
  }

  removeSettingFlag(bit: number): void {
    this.settingFlags &= ~bit;
  }

  /** The guide can still be shown. */
  guideable(guideId: number): boolean {
    return !this.simpleData.isGuideFinish(guideId);
  }

  isFirstShare(): boolean {
    return !this.shared;
  }

  /** Minors play from Friday to Sunday and on holidays, from 20 to 21 o'clock. */
  isFcmTimeLimit(): boolean {
    const now = DateUtil.now();
    const hour = Math.floor(DateUtil.getDailyTime(now) / HOUR);
    const weekday = DateUtil.getOffsetOfTowDate(DateUtil.getWeekZeroOffset(now, 0), now);
    return hour !== MINORS_PLAY_AT || (weekday < FRIDAY && this.fcm <= 0);
  }

  override setData(record: ProfileRecord): void {
    super.setData(record);
    if (record.cds) this.setCd(record.cds);
    if (record.festivalData) GameData.festivalData.setData(record.festivalData);
    for (const { type, sceneId } of record.scenes ?? []) this.getSceneType(type).sceneId = sceneId;
  }

  /** His records with him. */
  override dropValues(): void {
    super.dropValues();
    for (const record of [this.simpleData, this.commonData, this.activityData]) record.dropValues();
  }

  override dropData(): void {
    super.dropData();
    for (const cd of Object.values(this.#cds)) cd.dropData();
    for (const scene of Object.values(this.#scenes)) scene.sceneId = 0;
  }
}
