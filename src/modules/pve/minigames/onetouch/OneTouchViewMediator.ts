import { TipsView } from '@/core/ui';
import { runCallback } from '@/engine';
import { AbstractPopupMediator, openPopup } from '@/view';
import type { OneTouchCmd } from '../../commands';
import { OneTouchFinishView } from './OneTouchFinishView';
import { OneTouchFinishViewMediator } from './OneTouchFinishViewMediator';
import type { OneTouchView } from './OneTouchView';

export class OneTouchViewMediator extends AbstractPopupMediator<OneTouchView, OneTouchCmd> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_FINISH', this, this.finish);
    view.on('E_DEAD_END', this, this.pointToReset);
    view.resetBtn.on('click', this, this.reset);
    view.layout();
  }

  /** Left before it was done. */
  override onRemove(): void {
    TipsView.hideGuideTip();
    if (!this.view.board.isFinish) runCallback(this.command.context.callback, false);
    super.onRemove();
  }

  private finish(): void {
    const { callback } = this.command.context;
    openPopup(OneTouchFinishViewMediator, () => new OneTouchFinishView(callback, this.view.oneTouchTemplate!));
  }

  private pointToReset(): void {
    const { resetBtn } = this.view;
    TipsView.showAlert('四週都是已經連接的路線，無法繼續連接了！');
    if (!TipsView.guideTipView) TipsView.showGuideTip(resetBtn, resetBtn.width / 2, resetBtn.height / 2, this.view);
  }

  private reset(): void {
    TipsView.hideGuideTip();
    this.view.board.onReset();
  }
}
