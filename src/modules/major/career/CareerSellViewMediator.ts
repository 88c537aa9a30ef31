import { TipsView } from '@/core/ui';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AbstractPopupMediator } from '@/view';
import type { CareerSellView } from './CareerSellView';

/** The bag itself tells the screen what was sold. */
export abstract class CareerSellViewMediator extends AbstractPopupMediator<CareerSellView> {
  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.sellBtn.on('click', this, this.onSell);
    view.pathBtn.on('click', this, () => this.getService(FeatureService).openFeature(view.sale.path.feature));
  }

  protected abstract sell(itemIds: number[]): void;

  private onSell(): void {
    const ids = this.view.sellItemList.map(({ id }) => id);
    if (ids.length) this.sell(ids);
    else TipsView.showAlert(this.view.sale.nothing);
  }
}
