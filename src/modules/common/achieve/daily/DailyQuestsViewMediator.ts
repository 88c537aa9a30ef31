/*
 * Connects the quests page with the services. It fills the page once on registering and again
 * whenever the daily quests are refreshed, updated or awarded, or the connection is back. Taps
 * travel the other way: the view's events become calls to hand in a quest, to follow its path or
 * to receive a box. The page is not changed here after a tap, but waits for the notifications.
 */
import type { BoxStop } from '@/component';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { QuestsDailyService } from '@/model/service/common/quests/QuestsDailyService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { AbstractPopupMediator } from '@/view';
import { type DailyQuestsView, GUIDE_BOX } from './DailyQuestsView';

export class DailyQuestsViewMediator extends AbstractPopupMediator<DailyQuestsView> {
  private readonly service = this.getService(QuestsService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.refresh();
    view.on('E_HAND', this, (templateId: number) => this.service.hand(templateId));
    view.on('E_PATH', this, this.onQuestsPath);
    view.on('E_CLICK', this, this.onBoxClick);
  }

  override listNotify(): void {
    super.listNotify();
    for (const name of ['QUESTS_DAILY_REFRESH', 'QUESTS_DAILY_UPDATE', 'QUESTS_DAILY_AWARD_SUCC'] as const) {
      this.onNotify(name, () => this.view.refresh());
    }
  }

  override onReconnected(): void {
    this.view.refresh();
  }

  private onQuestsPath(templateId: number): void {
    this.notify('ACHIEVE_PATH');
    this.getService(QuestsPathService).followQuests(templateId);
  }

  private onBoxClick({ state }: BoxStop): void {
    // Boxes that are closed or already taken raise the event too, and nothing is requested for
    // them.
    if (state !== 'due') return;
    const { type } = this.view;
    // The request names only the period and not the box that was tapped.
    this.getService(QuestsDailyService).receiveDailyQuestsAward(type);
    if (type === QuestsTemplate.TYPE_DAILY) this.getService(ProfileService).finishGuide(GUIDE_BOX);
  }
}
