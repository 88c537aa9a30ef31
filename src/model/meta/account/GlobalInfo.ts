import { VersionTemplate } from '@/conf/account/VersionTemplate';
import { PveSceneTemplate } from '@/conf/pve/pve';
import { Flagable } from '@/model/meta/Flagable';
import { DateUtil } from '@/utils/DateUtil';
import { DAY } from '@/utils/spans';

const STORY_SCENE = 1;

/** What holds for the whole server. Flag 2: payment is open. */
export class GlobalInfo extends Flagable {
  static readonly FLAG_PAY_OPEN = 2;

  /** ms; the server's first day. */
  openTime = 0;
  areaOnline = false;
  versionUnLock = false;

  mergeTime = 0;
  mergeCount = 0;
  mergeRechargeGroup = 0;
  mergeLoginGroup = 0;
  mergeLotteryGroup = 0;

  /** 1 fishing, 2 hunting, 3 farming, none at 0 or less. */
  contestType = 0;
  huntContestBow = 0;
  farmContestPlantType = 0;
  farmOneTouchRefreshs: number[] = [];

  festival = 0;
  /** The festival's pictures. */
  festivalLinkage = '';

  weather = 0;
  serverRandomId = 0;
  sharpPlusTotalScore = 0;
  circleLimitLotteryIds: number[] = [];

  /** The highest level that the protagonist reaches in this version. */
  get topLevel(): number {
    const version = VersionTemplate.getVersionTemplate();
    return (this.versionUnLock ? version?.debugLevel : version?.maxLevel) ?? Number.POSITIVE_INFINITY;
  }

  /** The story doesn't lead to that scene yet. */
  isBeyondVersion(scene: PveSceneTemplate): boolean {
    const isOpen = scene.hasSceneFlag(PveSceneTemplate.FLAG_HIDDEN | PveSceneTemplate.FLAG_DIRECT);
    if (scene.type !== STORY_SCENE || isOpen || this.versionUnLock) return false;
    return (VersionTemplate.getVersionTemplate()?.sceneId ?? Number.POSITIVE_INFINITY) < scene.id;
  }

  /** 1 on the day on which the server opened; 0 while that day is unknown or to come. */
  getOpenDay(): number {
    if (this.openTime <= 0) return 0;
    return Math.max(0, DateUtil.getOffsetOfTowDate(this.openTime, DateUtil.now()) + 1);
  }

  /** Until that day of the server begins, in ms; 0: it has. */
  getWaitTime(day: number): number {
    return this.getOpenDay() >= day ? 0 : this.openTime + (day - 1) * DAY - DateUtil.now();
  }
}
