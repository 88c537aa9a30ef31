import type { Notice } from '@/core/mvc';
import { AlertContext, AlertView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { FestivalService } from '@/model/service/activity/FestivalService';
import { FestivalCmd } from '@/modules/activity/commands';
import type { AirWarCmd } from '@/modules/pve/commands';
import { DateUtil } from '@/utils/DateUtil';
import { AirWarFlightMediator } from './AirWarFlightMediator';
import { AirWarResultData } from './AirWarResultData';

const [ACTIVITY, FEATURE] = [6012, 501811];

/** The air war of the festival. Points that were won are reported, and at the end the hall comes back. */
export class AirWarViewMediator extends AirWarFlightMediator<AirWarCmd> {
  /** Won points that the server hasn't confirmed, the oldest first: it lets nobody skip one. */
  private readonly won: number[] = [];

  private get festival(): FestivalService {
    return this.getService(FestivalService);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('ACTIVITY_STOP', this.onActivityStop);
    this.onNotify('FESTIVAL_AIR_WAR_DATA', this.onReported);
  }

  override onReconnected(): void {
    this.report();
  }

  override onRemove(): void {
    super.onRemove();
    if (!GameData.inited) return;
    this.festival.finishFestivalAirWarGame();
    if (GameData.activityData.isActivityRunning(ACTIVITY)) FestivalCmd.start(FEATURE);
  }

  protected override onWon(pointId: number): void {
    this.won.push(pointId);
    this.report();
  }

  private report(): void {
    const [pointId] = this.won;
    if (!pointId) return;
    const time = DateUtil.now();
    this.festival.updateAirWarPoint(time, AirWarResultData.getToken(time), pointId);
  }

  /** Whoever stands at the point still has not been heard. */
  private onReported(): void {
    if (GameData.festivalData.getAirWar.airWarPointId === this.won[0]) return;
    this.won.shift();
    this.report();
  }

  private onActivityStop({ data: activity }: Notice<'ACTIVITY_STOP'>): void {
    if (!activity.getTemplate()?.festival) return;
    this.closeParts();
    this.view.gameStop = true;
    const news = new AlertContext('活動已經結束！', () => this.removeMediator(this), false, 'center');
    AlertView.alert(Object.assign(news, { closeYes: true, singleton: true }));
  }
}
