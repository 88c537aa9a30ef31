/*
 * Starts a flight as soon as the view is registered, then answers the view's end and pause events
 * with the result or pause popup. SMALL_GAME notices lead on from there: they resume, restart,
 * move to the next point or close the game. The flags gameOver, gameEnd and gameStop are kept on
 * the view, where the flight's other parts can read them. A subclass decides in onWon what follows
 * a victory.
 */
import { GameConfig } from '@/conf/GameConfig';
import { type Command, Facade } from '@/core/mvc';
import { clock } from '@/engine';
import { AbstractFullPopupMediator, openPopup } from '@/view';
import { AirWarResultData } from './AirWarResultData';
import { AirWarResultView } from './AirWarResultView';
import { AirWarResultViewMediator } from './AirWarResultViewMediator';
import { AirWarStopView } from './AirWarStopView';
import { AirWarStopViewMediator } from './AirWarStopViewMediator';
import type { AirWarView } from './AirWarView';

declare module '@/core/mvc' {
  interface Notifications {
    /** What the player chooses in a pause, or after a flight. */
    SMALL_GAME_EXIT: undefined;
    SMALL_GAME_AGAIN: undefined;
    SMALL_GAME_NEXT: undefined;
    SMALL_GAME_CONTINUE: undefined;
  }
}

/** Leads from flight to flight, with the pause and the result between them. */
export abstract class AirWarFlightMediator<
  K extends Command,
  V extends AirWarView = AirWarView,
> extends AbstractFullPopupMediator<V, K> {
  override hideRes = true;
  override hideHead = true;
  override hideNavigator = true;
  override hideActivityPrompt = true;
  override hideAchieveTipWhenOpen = true;
  override closeWhenFullPopup = false;

  /** A point was won that leads on to the next. */
  protected abstract onWon(pointId: number, next: number): void;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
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
    this.onNotify('SMALL_GAME_EXIT', this.closeHandler);
    // The phone has slept, or the player has looked at something else.
    this.onNotify('ON_SHOW', () => this.view.stopGame());
  }

  override onRemove(): void {
    super.onRemove();
    this.closeParts();
  }

  /**
   * A won flight plays its closing animation first, and the result waits for GAME_OVER_END; a lost
   * one goes straight to the result. gameOver is set before either, so dragging and skills are
   * already refused meanwhile.
   */
  private onGameOver(): void {
    const { view } = this;
    view.gameOver = true;
    if (view.roleHp > 0) view.gameOverAnimation();
    else this.onGameOverEnd();
  }

  private onGameOverEnd(): void {
    const { pointId, roleHp, waves } = this.view;
    const { enemyNum, bossNum } = waves;
    const win = roleHp > 0;
    this.view.gameEnd = true;
    const result = Object.assign(new AirWarResultData(), { pointId, win, enemyNum, bossNum });
    openPopup(AirWarResultViewMediator, AirWarResultView, result);
    const next = result.getPointTemplate()?.next ?? 0;
    // A point without a next one gives 0 here, so winning it shows the result but doesn't call
    // onWon.
    if (win && next) this.onWon(pointId, next);
  }

  private onGameStop(): void {
    this.view.gameStop = true;
    this.view.stopTime = clock.now;
    openPopup(AirWarStopViewMediator, AirWarStopView);
  }

  private onContinue(): void {
    const { view } = this;
    view.gameStop = false;
    // Moves the start forward by the length of the pause, so that the pause doesn't count as
    // flight time. Started at 1000, stopped at 5000 and resumed at 8000, the flight gets 4000 as
    // its start: 4000 has passed, just as at the stop.
    view.startTime += clock.now - view.stopTime;
  }

  private onNext(): void {
    const { view } = this;
    view.pointId = GameConfig.getAirwarChapterPointTemplate(view.pointId)?.next ?? 0;
    view.pointTemplate = GameConfig.getAirwarPointTemplate(view.pointId);
    // checkLayer takes the background from view.pointTemplate, so the new template must be set
    // before this.
    view.field.checkLayer();
    view.start();
  }

  /** The pause and the result belong to the game. */
  protected closeParts(): void {
    for (const part of [AirWarStopViewMediator, AirWarResultViewMediator]) Facade.removeMediatorByType(part);
  }
}
