import { AbstractPopupMediator } from '@/view';
import type { DragonEnrollView } from './DragonEnrollView';

/** The page needs nothing but to be laid out. */
export class DragonEnrollViewMediator extends AbstractPopupMediator<DragonEnrollView> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }
}
