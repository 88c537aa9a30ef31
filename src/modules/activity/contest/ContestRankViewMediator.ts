import { contestTypeOf } from '@/model/meta/career/contests';
import { AbstractPopupMediator } from '@/view';
import type { ContestRankView } from './ContestRankView';

export class ContestRankViewMediator extends AbstractPopupMediator<ContestRankView> {
  override onRegister(): void {
    const { view } = this;
    view.on('TAB_SELECTED', view, view.select);
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('AREA_ACTIVITY_STOP', ({ data }) => contestTypeOf(data) && this.removeMediator(this));
  }
}
