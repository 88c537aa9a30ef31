import { AbstractFullTabPopupMediator } from '@/component';
import { CommonRuleView } from '@/core/ui';
import type { SwordTrainView } from './SwordTrainView';

const RULE = 4201;

export class SwordTrainViewMediator extends AbstractFullTabPopupMediator<SwordTrainView> {
  /** Whoever has lost grows stronger, and comes back. */
  override closeWhenFullPopup = false;

  override onRegister(): void {
    const { view } = this;
    view.ruleBtn.on('click', this, () => CommonRuleView.alert(RULE));
    super.onRegister();
  }
}
