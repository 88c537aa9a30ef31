import type { NoticeName } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import type { Item } from '@/model/meta/item/Item';
import { AbstractPopupMediator } from '@/view';
import type { ResolveView } from './ResolveView';

/** Has the ticked things resolved, and lists what is left of them. */
export abstract class ResolveViewMediator<View extends ResolveView = ResolveView> extends AbstractPopupMediator<View> {
  /** Raised when it is done. */
  protected abstract readonly done: NoticeName;
  /** Said when nothing is ticked. */
  protected abstract readonly nothing: string;

  protected abstract resolve(items: Item[], ids: number[]): void;

  override onRegister(): void {
    super.onRegister();
    this.view.resolveBtn.on('click', this, this.onResolve);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.done, () => this.view.setResolve());
  }

  private onResolve(): void {
    const items = this.view.resolveItemList;
    if (items.length) {
      this.resolve(
        items,
        items.map(({ id }) => id),
      );
    } else TipsView.showAlert(this.nothing);
  }
}
