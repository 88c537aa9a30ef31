import { ContestBoardViewMediator } from './ContestBoardViewMediator';
import type { ContestOneTouchView } from './ContestOneTouchView';

export class ContestOneTouchViewMediator extends ContestBoardViewMediator<ContestOneTouchView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_FINISH', this, () => this.endRound(true));
    this.view.on('E_DEAD_END', this, () => this.ask('alert', '本次連線已失敗，重置後重新嘗試吧', () => this.reset()));
  }

  protected open(): void {
    this.view.board.mouseEnabled = true;
  }

  protected close(): void {
    const { board } = this.view;
    board.mouseUp();
    board.mouseEnabled = false;
  }

  protected renew(): void {
    this.view.drawFigure();
  }

  /** A new stroke has all the time again. */
  private reset(): void {
    this.view.board.onReset();
    this.view.durationTime = 0;
  }
}
