import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { ActivityScreenMediator } from '../ActivityScreenMediator';
import type { LuckyWheelQuestsCmd } from '../commands';
import type { LuckyWheelQuestsView } from './LuckyWheelQuestsView';
import { activityOf } from './wheelOf';

export class LuckyWheelQuestsViewMediator extends ActivityScreenMediator<LuckyWheelQuestsView, LuckyWheelQuestsCmd> {
  override closeOtherPopup = false;

  protected get activity() {
    return activityOf(this.command.context);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const quests = this.getService(QuestsService);
    view.on('E_HAND', this, (templateId: number) => quests.hand(templateId));
    view.on('E_PATH', this, (templateId: number) => quests.pathQuests(templateId));
    view.onUpdate();
    view.layout();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.command.context.questsUpdate, () => this.view.onUpdate());
  }
}
