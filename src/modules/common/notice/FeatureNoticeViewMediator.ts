import { CommonRuleView } from '@/core/ui';
import { AbstractPopupMediator } from '@/view';
import type { FeatureNoticeView } from './FeatureNoticeView';

export class FeatureNoticeViewMediator extends AbstractPopupMediator<FeatureNoticeView> {
  override onRegister(): void {
    super.onRegister();
    this.view.ruleBtn.on('click', null, () => CommonRuleView.alert(this.view.ruleType));
  }
}
