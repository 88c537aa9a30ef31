/*
 * Fetches the day's holiday offer, sends the player's choice and stores what came of it in
 * GameData.festivalData.holiday. The feature's dot shows while the activity runs and nothing has
 * been received yet. An accepted offer also affects other parts of the game, so its handler has
 * their dots recounted after its own data is stored.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { AwardItem } from '@/conf/item/AwardItem';
import type { Answers } from '@/core/mvc';
import { AwardResultView, type Goods } from '@/core/ui';
import { type LightenRecord, LightenTemplate } from '@/model/meta/festival/LightenTemplate';
import { GameData } from '@/model/meta/GameData';
import { ElfTreasureService } from '@/model/service/common/elf/ElfTreasureService';
import { MazeService } from '@/model/service/pve/maze/MazeService';
import { CallLater } from '@/utils/CallLater';
import { DateUtil } from '@/utils/DateUtil';
import { FestivalEventService, REMOTE } from './FestivalEventService';

declare module '@/core/mvc' {
  interface Answers {
    65307: LightenRecord | null; // today's offer
    65308: { awardList: Goods[] | null; lightenFeatures: number[] | null };
  }
  interface Notifications {
    LIGHTEN_RECEIVE_REFRESH: undefined;
    LIGHTEN_TEMPLATE_REFRESH: undefined;
  }
}

/** The relaxed holiday, which finishes some tasks of the day for the player, or gives him jade. */
export class FestivalHolidayService extends FestivalEventService {
  override onRegister() {
    super.onRegister();
    this.onRpc(65307, this.setLightenTemplate);
    this.onRpc(65308, this.setReceiveLightenAward);
    this.onActivity(ActivityId.FESTIVAL_HOLIDAY, { start: this.renew, stop: this.checkFestivalLighten });
  }

  protected renew(): void {
    // The offer is asked for just while the activity runs, but the dot is checked in any case, so
    // that it also goes out.
    if (this.isOn) this.getLightenTemplate();
    this.checkFestivalLighten();
  }

  protected override onDaily(): void {
    this.checkFestivalLighten();
  }

  getLightenTemplate(): void {
    this.rpc(REMOTE, 'getLightenTemplate');
  }

  /** `type`: 1 the jade, 2 the tasks. `buysDouble`: the mirage brings twice as much, for a price. */
  receiveLightenAward(type: number, buysDouble = false): void {
    this.rpcOnce(REMOTE, 'receiveLightenAward', [type, buysDouble], null);
  }

  checkFestivalLighten(): void {
    // Deferred, so the state is read after the calling handler has run on.
    CallLater.add(this, this.doCheckFestivalLighten);
  }

  private get isOn(): boolean {
    return GameData.activityData.isActivityRunning(ActivityId.FESTIVAL_HOLIDAY);
  }

  private doCheckFestivalLighten() {
    const { featureData, festivalData } = GameData;
    // The plus makes the condition 1 or 0: a dot, not a count.
    featureData
      .getFeature(FeatureId.FESTIVAL_HOLIDAY)
      .setTipNum(+(this.isOn && !festivalData.holiday.isLightenReceived()));
  }

  private setLightenTemplate(offer: LightenRecord | null) {
    // A null offer is stored as null and replaces the former one.
    GameData.festivalData.holiday.lightenTemplate = offer && new LightenTemplate(offer);
    this.notify('LIGHTEN_TEMPLATE_REFRESH');
  }

  private setReceiveLightenAward({ awardList, lightenFeatures }: Answers[65308]) {
    this.answered('receiveLightenAward');
    // Stored before the notification and the check of the dot, which depend on it. A null list
    // becomes an empty one, so readers need no test.
    Object.assign(GameData.festivalData.holiday, {
      lightenTime: DateUtil.now(),
      lightenFeatures: lightenFeatures ?? [],
    });
    AwardResultView.alert({ awardList: AwardItem.generate(awardList) });
    this.notify('LIGHTEN_RECEIVE_REFRESH');
    this.checkFestivalLighten();
    // Tasks that were finished for the player can change what the maze and the elf treasure have
    // open, so their dots are recounted too.
    this.getService(MazeService).checkMazeTip();
    this.getService(ElfTreasureService).checkQuestsElfTreasureTip();
  }
}
