import { AlertContext, AlertView } from '@/core/ui';
import type { Callback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ContestGameService } from '@/model/service/activity/contest/ContestGameService';
import { openPopup } from '@/view';
import { ContestScreenMediator } from '../ContestScreenMediator';
import { ContestFlipResultView } from './ContestFlipResultView';
import { ContestFlipResultViewMediator } from './ContestFlipResultViewMediator';
import type { ContestGameView } from './ContestGameView';

declare module '@/core/mvc' {
  interface Notifications {
    /** The result of a round has gone. */
    FISH_CONTEST_FLIP_RESULT_CLOSE: undefined;
    HUNTER_CONTEST_PUZZLE_FINISH_CLOSE: undefined;
  }
}

/** Drives a small game of the contest from round to round. */
export abstract class ContestGameViewMediator<V extends ContestGameView> extends ContestScreenMediator<V> {
  /** Whether the round has begun with a rewarded play left. */
  protected hasCdCount = false;

  override onRegister(): void {
    const { view } = this;
    view.on('E_START', this, this.start);
    view.on('E_TIME_OVER', this, () => this.endRound(false));
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FISH_CONTEST_FLIP_RESULT_CLOSE', this.restart);
    this.onNotify('HUNTER_CONTEST_PUZZLE_FINISH_CLOSE', this.restart);
  }

  /** Leaving in the middle of a round ends it. */
  override closeHandler(): void {
    if (this.isResting) super.closeHandler();
    else this.ask('confirm', '退出會結束本次挑戰，是否退出？', () => this.removeMediator(this));
  }

  /** Nothing is being played, so nothing is lost by leaving. */
  protected abstract get isResting(): boolean;
  /** The board of the next round is dealt. */
  protected abstract deal(): void;
  /** The board takes no more moves. */
  protected abstract stop(): void;
  /** The board stands as it does before a round. */
  protected abstract rest(): void;

  private start(): void {
    if (!this.isResting) return;
    this.hasCdCount = GameData.profile.getCd(this.view.template.cd).getValue() > 0;
    this.view.showCover(false);
    this.deal();
  }

  /** A win and the last second may come at once: the first of them ends the round. */
  protected endRound(isWon: boolean): void {
    if (this.isResting) return;
    this.view.stopClock();
    this.stop();
    if (isWon) this.getService(ContestGameService).receiveFlipAward();
    this.showResult(isWon);
  }

  protected showResult(isWon: boolean): void {
    const { durationTime } = this.view;
    openPopup(ContestFlipResultViewMediator, ContestFlipResultView, isWon, durationTime, this.hasCdCount);
  }

  private restart(): void {
    this.rest();
    this.view.showCover(true);
  }

  /** The question goes when the round ends. */
  protected ask(kind: 'confirm' | 'alert', text: string, yes: Callback): void {
    const question = new AlertContext(text, yes, null, 'center');
    question.until = () => this.removed || this.isResting;
    if (kind === 'alert') question.closable = question.closeAnyWhere = false;
    AlertView[kind](question);
  }
}
