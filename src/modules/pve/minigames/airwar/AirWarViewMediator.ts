import { GameConfig } from '@/conf/GameConfig';
import { Facade, type Notice } from '@/core/mvc';
import { AlertContext, AlertView } from '@/core/ui';
import { clock } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { FestivalService } from '@/model/service/activity/FestivalService';
import { FestivalCmd } from '@/modules/activity/commands';
import type { AirWarCmd } from '@/modules/pve/commands';
import { DateUtil } from '@/utils/DateUtil';
import { AbstractFullPopupMediator, openPopup } from '@/view';
import { AirWarResultData } from './AirWarResultData';
import { AirWarResultView } from './AirWarResultView';
import { AirWarResultViewMediator } from './AirWarResultViewMediator';
import { AirWarStopView } from './AirWarStopView';
import { AirWarStopViewMediator } from './AirWarStopViewMediator';
import type { AirWarView } from './AirWarView';

const [ACTIVITY, FEATURE] = [6012, 501811];

declare module '@/core/mvc' {
  interface Notifications {
    /** What the player chooses in a pause, or after a flight. */
    SMALL_GAME_EXIT: undefined;
    SMALL_GAME_AGAIN: undefined;
    SMALL_GAME_NEXT: undefined;
    SMALL_GAME_CONTINUE: undefined;
  }
}

/** The air war of the festival. Points that were won are reported, and at the end the hall comes back. */
export class AirWarViewMediator extends AbstractFullPopupMediator<AirWarView, AirWarCmd> {
  override hideRes = true;
  override hideHead = true;
  override hideNavigator = true;
  override hideActivityPrompt = true;
  override hideAchieveTipWhenOpen = true;
  override closeWhenFullPopup = false;

  /** Won points that the server hasn't confirmed, the oldest first: it lets nobody skip one. */
  private readonly won: number[] = [];

  private get festival(): FestivalService {
    return this.getService(FestivalService);
  }

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.layout();
    view.start();
    view.on('GAME_OVER', this, this.onGameOver);
    view.on('GAME_OVER_END', this, this.onGameOverEnd);
    view.on('GAME_STOP', this, this.onGameStop);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SMALL_GAME_CONTINUE', this.onContinue);
    this.onNotify('SMALL_GAME_AGAIN', () => this.view.start());
    this.onNotify('SMALL_GAME_NEXT', this.onNext);
    this.onNotify('SMALL_GAME_EXIT', () => this.removeMediator(this));
    this.onNotify('ACTIVITY_STOP', this.onActivityStop);
    this.onNotify('FESTIVAL_AIR_WAR_DATA', this.onReported);
    // The phone has slept, or the player has looked at something else.
    this.onNotify('ON_SHOW', () => this.view.stopGame());
  }

  override onReconnected(): void {
    this.report();
  }

  override onRemove(): void {
    super.onRemove();
    this.closeParts();
    if (!GameData.inited) return;
    this.festival.finishFestivalAirWarGame();
    if (GameData.activityData.isActivityRunning(ACTIVITY)) FestivalCmd.start(FEATURE);
  }

  private onGameOver(): void {
    const { view } = this;
    view.gameOver = true;
    if (view.roleHp > 0) view.gameOverAnimation();
    else this.onGameOverEnd();
  }

  private onGameOverEnd(): void {
    const { pointId, roleHp, enemyNum, bossNum } = this.view;
    const win = roleHp > 0;
    this.view.gameEnd = true;
    const result = Object.assign(new AirWarResultData(), { pointId, win, enemyNum, bossNum });
    openPopup(AirWarResultViewMediator, () => new AirWarResultView(result));
    if (!win || !result.getPointTempalte()?.next) return;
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

  private onGameStop(): void {
    this.view.gameStop = true;
    this.view.stopTime = clock.now;
    openPopup(AirWarStopViewMediator, () => new AirWarStopView());
  }

  private onContinue(): void {
    const { view } = this;
    view.gameStop = false;
    view.startTime += clock.now - view.stopTime;
  }

  private onNext(): void {
    const { view } = this;
    view.pointId = GameConfig.getAirwarChapterPointTemplate(view.pointId)?.next ?? 0;
    view.pointTemplate = GameConfig.getAirwarPointTemplate(view.pointId);
    view.checkLayer();
    view.start();
  }

  private onActivityStop({ data: activity }: Notice<'ACTIVITY_STOP'>): void {
    if (!activity.getTemplate()?.festival) return;
    this.closeParts();
    this.view.gameStop = true;
    const news = new AlertContext('活動已經結束！', () => this.removeMediator(this), false, 'center');
    AlertView.alert(Object.assign(news, { closeYes: true, singleton: true }));
  }

  /** The pause and the result belong to the game. */
  private closeParts(): void {
    for (const part of [AirWarStopViewMediator, AirWarResultViewMediator]) Facade.removeMediatorByType(part);
  }
}
