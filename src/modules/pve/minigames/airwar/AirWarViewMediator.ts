import { ActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Notice } from '@/core/mvc';
import { AlertContext, AlertView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { FestivalGameService } from '@/model/service/activity/festival/FestivalGameService';
import { FestivalCmd } from '@/modules/activity/commands';
import type { AirWarCmd } from '@/modules/pve/commands';
import { DateUtil } from '@/utils/DateUtil';
import { AirWarFlightMediator } from './AirWarFlightMediator';
import { AirWarResultData } from './AirWarResultData';

/** The air war of the festival. Points that were won are reported, and whoever leaves it is in the hall again. */
export class AirWarViewMediator extends AirWarFlightMediator<AirWarCmd> {
  /** Won points that the server hasn't confirmed, the oldest first. */
  private readonly won: number[] = [];
  /** The line broke: where the player stands now tells whether the last report was heard. */
  private isUnsure = false;
  private readonly festival = this.getService(FestivalGameService);

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACTIVITY_STOP', this.onActivityStop);
    this.onNotify('FESTIVAL_AIR_WAR_DATA', this.onReported);
  }

  override onReconnected(): void {
    this.isUnsure = true;
    this.festival.getFestivalAirWarData();
  }

  override onRemove(): void {
    super.onRemove();
    if (GameData.inited) this.festival.finishFestivalAirWarGame();
  }

  /** Whoever goes elsewhere from here has left the hall, too. */
  override closeHandler(): void {
    super.closeHandler();
    if (GameData.activityData.isActivityRunning(ActivityId.FESTIVAL_AIR_WAR))
      FestivalCmd.start(FeatureId.FESTIVAL_AIR_WAR);
  }

  protected override onWon(pointId: number): void {
    this.won.push(pointId);
    this.report();
  }

  /** The server takes the player on by one with each report, so an earlier point that he flies again isn't reported. */
  private report(): void {
    const { won, isUnsure } = this;
    if (isUnsure) return;
    while (won.length && won[0] !== GameData.festivalData.games.getAirWar.airWarPointId) won.shift();
    if (!won.length) return;
    const time = DateUtil.now();
    this.festival.updateAirWarPoint(time, AirWarResultData.getToken(time));
  }

  /** Whoever stands at the point still has not been taken on. Only after a broken line is that told again. */
  private onReported(): void {
    if (!this.isUnsure && GameData.festivalData.games.getAirWar.airWarPointId === this.won[0]) return;
    this.isUnsure = false;
    this.report();
  }

  private onActivityStop({ data: activity }: Notice<'ACTIVITY_STOP'>): void {
    if (!activity.getTemplate()?.festival) return;
    this.closeParts();
    this.view.gameStop = true;
    const news = new AlertContext('活動已經結束！', () => this.closeHandler(), false, 'center');
    AlertView.alert(Object.assign(news, { closeYes: true, singleton: true }));
  }
}
