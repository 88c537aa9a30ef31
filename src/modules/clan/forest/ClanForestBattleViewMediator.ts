import { ClanForestService } from '@/model/service/common/clan/ClanForestService';
import { AbstractPopupMediator } from '@/view';
import type { ClanForestBattleView } from './ClanForestBattleView';

export class ClanForestBattleViewMediator extends AbstractPopupMediator<ClanForestBattleView> {
  override hidePveSceneContent = false;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.attackBtn.on('click', null, () => this.getService(ClanForestService).attackForest(view.templateId));
  }

  override notifyShowFight(): void {
    this.removeMediator(this);
  }

  override onRemove(): void {
    super.onRemove();
    this.notify('CLAN_FOREST_REFRESH_BOX');
  }
}
