import type { ButtonTabData } from '@/component';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { AbstractPopupMediator } from '@/view';
import type { BattlePassQuestsView } from './BattlePassQuestsView';

export class BattlePassQuestsViewMediator extends AbstractPopupMediator<BattlePassQuestsView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('TAB_SELECTED', this, this.onTab);
    view.on('E_HAND', this, this.onHand);
    view.on('E_PATH', this, (templateId: number) => this.getService(QuestsPathService).followQuests(templateId));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.view.pass.notices.questsChanged, () => this.view.refresh());
  }

  private onTab({ data: group }: ButtonTabData<number>): void {
    if (group !== this.view.selectGroup) this.view.onSelectGroup(group);
  }

  private onHand(templateId: number): void {
    const { pass } = this.view;
    pass.levelBefore = pass.getState().level;
    this.getService(QuestsService).hand(templateId);
  }
}
