import { ActivityId } from '@/conf/activity/ActivityId';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { ActivityScreenMediator } from '../shared/ActivityScreenMediator';
import type { OpenTreasureThreadView } from './OpenTreasureThreadView';

export class OpenTreasureThreadViewMediator extends ActivityScreenMediator<OpenTreasureThreadView> {
  override closeOtherPopup = false;
  protected override readonly activityId = ActivityId.OPEN_TREASURE;

  override onRegister(): void {
    super.onRegister();
    this.view.pathBtn.on('click', this, this.onPath);
  }

  /** From now on the tracker follows the clue, too. */
  private onPath(): void {
    const { fragment } = this.view;
    const quests = fragment.getQuests();
    if (!quests) return;
    this.notify('QUESTS_PATH_UPDATE_LAST_QUEST', fragment);
    this.removeMediator(this);
    this.notify('OPEN_TREASURE_CLOSE');
    this.getService(QuestsPathService).pathQuests(quests.templateId);
  }
}
