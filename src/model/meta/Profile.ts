import { Cd } from './Cd';
import { Flagable } from './Flagable';
import { ProfileActivityData } from './ProfileActivityData';
import { ProfileCommonData } from './ProfileCommonData';
import { ProfileFestivalData } from './ProfileFestivalData';
import { ProfileSimpleData } from './ProfileSimpleData';

/** The player. */
export class Profile extends Flagable {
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
  fcm = 0;
  banned = 0;
  /** Where the player stands: 1 PvE, 3 maze, 5 clan forest, 6 hang-up scene. */
  sceneType = 0;
  /** 1 music, 2 sound, 4 hide other players. */
  settingFlags = 0;

  readonly simpleData = new ProfileSimpleData();
  readonly commonData = new ProfileCommonData();
  readonly activityData = new ProfileActivityData();
  readonly festivalData = new ProfileFestivalData();

  private cds: Record<number, Cd> = {};

  /** The same object for ever, also before the server has sent it. */
  getCd(id: number): Cd {
    return (this.cds[id] ??= new Cd(id));
  }

  /** Copies the records into the counters that screens listen to. */
  setCd(records: { templateId: number }[]): void {
    for (const record of records) {
      const cd = this.getCd(record.templateId);
      cd.setData(record);
      cd.update();
    }
  }

  override dropData(): void {
    const cds = this.cds;
    super.dropData();
    this.cds = cds;
    for (const cd of Object.values(cds)) cd.dropData();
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
}
