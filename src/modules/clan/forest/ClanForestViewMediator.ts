import { RuleId } from '@/conf/feature/RuleId';
import { CommonRuleView } from '@/core/ui';
import { ClanForestService } from '@/model/service/common/clan/ClanForestService';
import { AbstractPopupMediator } from '@/view';
import type { ClanForestView } from './ClanForestView';

export class ClanForestViewMediator extends AbstractPopupMediator<ClanForestView> {
  private readonly service = this.getService(ClanForestService);

  override onRegister(): void {
    super.onRegister();
    const { view, service } = this;
    view.goBtn.on('click', null, () => service.enterForest());
    view.openBtn.on('click', null, () => service.refreshForest(view.forestSelect.id));
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RuleId.CLAN_FOREST));
    service.setForestSeen();
  }
}
