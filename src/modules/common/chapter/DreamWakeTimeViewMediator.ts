import { CommonRuleView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { DreamWakeNode } from '@/model/meta/quests/DreamWakeNode';
import { QuestsDreamService } from '@/model/service/common/quests/QuestsDreamService';
import { AbstractPopupMediator } from '@/view';
import type { DreamWakeTimeView } from './DreamWakeTimeView';

const RULE = 7702;

export class DreamWakeTimeViewMediator extends AbstractPopupMediator<DreamWakeTimeView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_CLICK', this, this.onNodeClick);
    view.on('RECEIVE_DREAM_WAKE_GIFT', this, this.onReceive);
    view.on('GO_DREAM_WAKE_POINT', this, this.onGo);
    view.ruleBtn.on('click', null, () => CommonRuleView.alert(RULE));
    this.refresh();
  }

  override onReconnected(): void {
    this.refresh();
  }

  private refresh(): void {
    this.view.itemList.array = GameData.dreamWakeData.nodeList;
  }

  private onNodeClick({ actived }: DreamWakeNode): void {
    if (!actived) TipsView.showAlert('尚未解鎖該劇情');
  }

  private onReceive({ received, templateId }: DreamWakeNode): void {
    if (!received) this.getService(QuestsDreamService).receiveDreamWake(templateId);
  }

  private onGo(node: DreamWakeNode): void {
    if (node.actived && node.received) this.getService(QuestsDreamService).actionPoint(node.getTemplate().pointId);
  }
}
