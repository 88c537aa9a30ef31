import { AbstractPopupMediator } from '@/view';
import type { GuMergeSelectCmd } from '../../commands';
import type { GuMergeSelectView } from './GuMergeSelectView';

export class GuMergeSelectViewMediator extends AbstractPopupMediator<GuMergeSelectView, GuMergeSelectCmd> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.affirmBtn.on('click', this, this.affirm);
  }

  private affirm(): void {
    const { itemIds } = this.view;
    this.closeHandler();
    this.command.context.choose(itemIds);
  }
}
