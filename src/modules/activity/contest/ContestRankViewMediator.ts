import { ContestPopupMediator } from './ContestPopupMediator';
import type { ContestRankView } from './ContestRankView';

export class ContestRankViewMediator extends ContestPopupMediator<ContestRankView> {
  override onRegister(): void {
    const { view } = this;
    view.on('TAB_SELECTED', view, view.select);
    super.onRegister();
  }
}
