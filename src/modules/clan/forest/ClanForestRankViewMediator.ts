import { CommonRuleView } from '@/core/ui';
import { AbstractPopupMediator } from '@/view';
import { closeWithClan } from '../members';
import type { ClanForestRankView } from './ClanForestRankView';

const RULE = 1307;

export class ClanForestRankViewMediator extends AbstractPopupMediator<ClanForestRankView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
  }

  override listNotify(): void {
    super.listNotify();
    closeWithClan(this);
  }
}
