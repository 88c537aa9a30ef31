/*
 * Sends both kinds of claim to the dream service: a row's with the award's id, the button's with
 * the dream's template id. A DREAM_RESULT notice closes the popup.
 */
import { QuestsDreamService } from '@/model/service/common/quests/QuestsDreamService';
import { AbstractPopupMediator } from '@/view';
import type { QuestsDreamInfoAwardView } from './QuestsDreamInfoAwardView';

export class QuestsDreamInfoAwardViewMediator extends AbstractPopupMediator<QuestsDreamInfoAwardView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(QuestsDreamService);
    view.on('RECEIVE_AWARD', null, (id: number) => service.receiveDreamAward(id));
    view.receiveBtn.on('click', null, () => service.receivePassDreamAward(view.dreamInfo.templateId));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DREAM_RESULT', () => this.closeHandler());
  }
}
