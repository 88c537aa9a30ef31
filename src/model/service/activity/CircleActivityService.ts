/*
 * Decides when the data of the gift making, favor and team work activities is loaded, checked and
 * dropped. Runs that are on already are served in `onInitialize`, later ones by the start notices,
 * and a stop notice clears what its run has left. The first two are told of by `ACTIVITY_…`, team
 * work by `AREA_ACTIVITY_…`. The checks are repeated each day.
 */
import type { Notice } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { FAVOR_RUN, TALKS } from './circle/CircleFavors';
import { MAKE_GIFT_RUN } from './circle/CircleMakeGifts';
import { CircleTeamWork } from './circle/CircleTeamWork';

const TEAM_WORK_RUN = 1015;

/** Activities that come back again and again. Each is a link in `circle/`; this one says when they act. */
export class CircleActivityService extends CircleTeamWork {
  override onRegister() {
    super.onRegister();
    this.onNotify('ACTIVITY_START', this.onActivityStart);
    this.onNotify('ACTIVITY_STOP', this.onActivityStop);
    this.onNotify('AREA_ACTIVITY_START', this.onAreaActivityStart);
    this.onNotify('AREA_ACTIVITY_STOP', this.onAreaActivityStop);
  }

  override onInitialize() {
    super.onInitialize();
    // The start notices serve runs that begin while the game is on; for one that is on already,
    // the data is fetched here.
    if (this.isOn(MAKE_GIFT_RUN)) this.getMakeGiftTemplate();
    if (this.isOn(FAVOR_RUN)) this.getFavorTables();
    if (GameData.areaActivityData.getAreaActivity(TEAM_WORK_RUN)?.isRunning()) this.getCircleTeamWorkData();
    this.checkMakeGift();
    this.checkCircleFavor();
    DateUtil.onDaily(this, this.onDaily);
    // Favor depends on this record too, so a change of it runs the check between two days.
    GameData.profile.getCd(TALKS).onUpdate(this, this.checkCircleFavor);
  }

  override onUninitialize() {
    super.onUninitialize();
    DateUtil.offDaily(this, this.onDaily);
    GameData.profile.getCd(TALKS).offUpdate(this, this.checkCircleFavor);
  }

  private onActivityStart({ data: { id } }: Notice<'ACTIVITY_START'>) {
    if (id === MAKE_GIFT_RUN) this.getMakeGiftTemplate();
    if (id === FAVOR_RUN) this.getFavorTables();
  }

  /** A stop that is told late must not drop what has come of the next run. */
  private onActivityStop({ data: activity }: Notice<'ACTIVITY_STOP'>) {
    if (activity.isRunning()) return;
    if (activity.id === MAKE_GIFT_RUN) this.setMakeGiftTemplate([]);
    if (activity.id === FAVOR_RUN) this.finishCircleFavor();
  }

  private onAreaActivityStart({ data: { id } }: Notice<'AREA_ACTIVITY_START'>) {
    if (id === TEAM_WORK_RUN) this.getCircleTeamWorkData();
  }

  private onAreaActivityStop({ data: activity }: Notice<'AREA_ACTIVITY_STOP'>) {
    // Empty lists take the place of the ended run's awards and gifts, unless the next run is on
    // already.
    if (activity.id === TEAM_WORK_RUN && !activity.isRunning()) this.setCircleTeamWorkData({ awards: [], gifts: [] });
  }

  private onDaily() {
    this.checkMakeGift();
    this.checkCircleFavor();
    this.checkCircleTeamWorkTip();
  }
}
