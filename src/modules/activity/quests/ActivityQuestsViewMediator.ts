/*
 * Drives a quest popup that serves different activities. The command's context says which activity
 * it belongs to, where that activity is kept and which notice refreshes the list, so the class
 * itself names none of them.
 */
import { GameData } from '@/model/meta/GameData';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import type { ActivityQuestsCmd } from '../commands';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { ActivityQuestsView } from './ActivityQuestsView';

export class ActivityQuestsViewMediator extends ActivityScreenMediator<ActivityQuestsView, ActivityQuestsCmd> {
  override closeOtherPopup = false;

  protected override get activity() {
    const { activityId, ofArea } = this.command.context;
    const { activityData, areaActivityData } = GameData;
    // The same activityId is looked up in one of two stores, and ofArea picks the store.
    return ofArea ? areaActivityData.getAreaActivity(activityId) : activityData.getActivity(activityId);
  }

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const quests = this.getService(QuestsService);
    // The view raises both events with a quest's templateId, which goes on to the service
    // unchanged.
    view.on('E_HAND', this, (templateId: number) => quests.hand(templateId));
    view.on('E_PATH', this, (templateId: number) => this.getService(QuestsPathService).pathQuests(templateId));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.command.context.questsUpdate, () => this.view.refresh());
  }
}
