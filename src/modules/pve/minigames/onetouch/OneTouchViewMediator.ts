import { runCallback } from '@/engine';
import { AbstractPopupMediator, openPopup } from '@/view';
import type { OneTouchCmd } from '../../commands';
import { OneTouchFinishView } from './OneTouchFinishView';
import { OneTouchFinishViewMediator } from './OneTouchFinishViewMediator';
import type { OneTouchView } from './OneTouchView';
import { hideWayOut, showWayOut } from './wayOut';

export class OneTouchViewMediator extends AbstractPopupMediator<OneTouchView, OneTouchCmd> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_FINISH', this, this.finish);
    view.on('E_DEAD_END', null, () => showWayOut(view));
    view.resetBtn.on('click', this, this.reset);
  }

  /** Left before it was done. */
  override onRemove(): void {
    hideWayOut();
    if (!this.view.board.isFinish) runCallback(this.command.context.callback, false);
    super.onRemove();
  }

  private finish(): void {
    const { callback } = this.command.context;
    openPopup(OneTouchFinishViewMediator, OneTouchFinishView, callback, this.view.oneTouchTemplate!);
  }

  private reset(): void {
    hideWayOut();
    this.view.board.onReset();
  }
}
