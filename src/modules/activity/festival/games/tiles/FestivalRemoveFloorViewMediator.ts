/*
 * Runs the loop of the tile game between the view and the service. A win is kept in `passed` and
 * reported; FESTIVAL_REMOVE_FLOOR_PASSED clears it and shows the result, and the button there
 * starts the next level. While `passed` is set, the same button sends the report again instead.
 * Clearing level 3, for example, holds 3 until that notice comes.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import type { Notice } from '@/core/mvc';
import { AlertContext, AlertView } from '@/core/ui';
import { FestivalGameService } from '@/model/service/activity/festival/FestivalGameService';
import { AbstractFullPopupMediator } from '@/view';
import type { FestivalRemoveFloorView } from './FestivalRemoveFloorView';

/** The hall waits below the table. */
export class FestivalRemoveFloorViewMediator extends AbstractFullPopupMediator<FestivalRemoveFloorView> {
  override readonly isFullPopup = false;
  override hideRes = true;
  override hideTopChat = true;

  /** The level that was cleared, until the server has told the next one. */
  private passed = 0;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.start();
    view.exitBtn.on('click', view, view.onClose);
    view.leaveBtn.on('click', view, view.onClose);
    view.openBtn.on('click', this, this.goOn);
    view.on('GAME_WIN', this, this.onWin);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FESTIVAL_REMOVE_FLOOR_PASSED', this.onPassed);
    this.onNotify('REQUEST_REFUSED', this.onRefused);
    this.onNotify('ACTIVITY_STOP', ({ data }) => data.id === ActivityId.FESTIVAL_REMOVE_FLOOR && this.onActivityStop());
  }

  /**
   * A win whose answer has not come is reported once more; with nothing pending this does nothing.
   */
  override onReconnected(): void {
    this.report();
  }

  private onWin(): void {
    this.passed = this.view.removeFloor.level;
    this.report();
  }

  /**
   * Zero means that nothing is pending, so a level numbered 0 would not be reported.
   */
  private report(): void {
    if (this.passed) this.getService(FestivalGameService).passRemoveFloor(this.passed);
  }

  private onPassed(): void {
    // Cleared before the result is shown, so that the button goes on to the next level.
    this.passed = 0;
    this.view.showResult();
  }

  /** The button there asks once more. */
  private onRefused({ data: { method } }: Notice<'REQUEST_REFUSED'>): void {
    // `passed` stays set here, which is what makes the button repeat the report. Refusals of other
    // methods are ignored.
    if (method === 'passRemoveFloor') this.view.showResult();
  }

  /** To the next level, or to a new deal of this one. */
  private goOn(): void {
    if (this.passed) this.report();
    else this.view.start(this.view.removeFloor.isPass);
  }

  private onActivityStop(): void {
    const news = new AlertContext('活動已經結束！', () => this.removeMediator(this), false, 'center');
    AlertView.alert(Object.assign(news, { closeYes: true, singleton: true }));
  }
}
