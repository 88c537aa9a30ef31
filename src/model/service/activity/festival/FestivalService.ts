import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';

declare module '@/core/mvc' {
  interface Notifications {
    /** The player may enter the hall from now on. */
    FESTIVAL_HALL_OPEN: undefined;
  }
}

/** The hall of the festival that is on. Its events come and go as activities, and each has a service of its own. */
export class FestivalService extends Service {
  private wasHallOpen = false;

  override onRegister() {
    super.onRegister();
    this.onNotify('FESTIVAL_CHANGE', () => this.updateFestival(true));
    this.onNotify('ACTIVITY_START', this.checkFestivalTime);
    this.onNotify('PROFILE_LEVEL_UP', this.checkHall);
  }

  override onInitialize() {
    super.onInitialize();
    this.wasHallOpen = GameData.featureData.isFeatureOpen(FeatureId.FESTIVAL_HALL);
    GameData.featureData.getFeature(FeatureId.FESTIVAL_HALL).onUpdate(this, this.checkHall);
    DateUtil.onTimer(this, this.checkFestivalTime);
    this.updateFestival(false);
    this.checkFestivalTime();
  }

  /** The hall shows as late as the last of its open tabs. */
  private checkFestivalTime() {
    const hall = GameData.featureData.getFeature(FeatureId.FESTIVAL_HALL);
    if (!hall.open) return;
    for (const { showTime } of hall.openChildren) if (showTime > hall.showTime) hall.setShowTime(showTime);
  }

  /** Gives the hall and the events the icons of the festival that is on. */
  private updateFestival(tells: boolean) {
    const { featureData, globalInfo } = GameData;
    if (globalInfo.festival <= 0) return;
    for (const { id, icon, activity } of GameConfig.getSheetList('feature', 'id')) {
      if (id !== FeatureId.FESTIVAL_HALL && !GameConfig.getActivityTemplate(activity)?.festival) continue;
      const feature = featureData.getFeature(id);
      feature.icon = [...icon.split('_').slice(0, -1), globalInfo.festivalLinkage].join('_');
      if (tells) feature.update();
    }
  }

  /** It opens with a level, or when the server says so afterwards. */
  private checkHall() {
    if (this.wasHallOpen || !GameData.featureData.isFeatureOpen(FeatureId.FESTIVAL_HALL)) return;
    this.wasHallOpen = true;
    this.updateFestival(false);
    this.checkFestivalTime();
    this.notify('FESTIVAL_HALL_OPEN');
  }
}
