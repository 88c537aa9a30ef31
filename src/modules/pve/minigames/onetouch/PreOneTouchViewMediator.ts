import { openPopup } from '@/view';
import { PreLoginGameMediator } from '../PreLoginGameMediator';
import { OneTouchFinishView } from './OneTouchFinishView';
import { OneTouchFinishViewMediator } from './OneTouchFinishViewMediator';
import type { PreOneTouchView } from './PreOneTouchView';
import { hideWayOut, showWayOut } from './wayOut';

export class PreOneTouchViewMediator extends PreLoginGameMediator<PreOneTouchView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_FINISH', this, this.finish);
    view.on('E_DEAD_END', null, () => showWayOut(view));
    view.resetBtn.on('click', null, () => {
      hideWayOut();
      view.board.onReset();
    });
  }

  override onRemove(): void {
    hideWayOut();
    super.onRemove();
  }

  private finish(): void {
    const { view } = this;
    const next = () => !view.destroyed && view.onNext();
    openPopup(OneTouchFinishViewMediator, OneTouchFinishView, next, view.oneTouchTemplate!);
  }
}
