/*
 * Carries the popup's events to where they are handled: a chosen tab goes back to the view, a
 * quest handed in goes to the quests service, and a quest's path to the path service. Refreshes
 * come from a notification or a reconnection.
 */
import type { ButtonTabData } from '@/component';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameData } from '@/model/meta/GameData';
import { DragonService } from '@/model/service/activity/tournament/DragonService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsService } from '@/model/service/common/quests/QuestsService';
import { TournamentPopupMediator } from '../TournamentPopupMediator';
import { AWARDS, type DragonQuestsView, QUESTS } from './DragonQuestsView';

export class DragonQuestsViewMediator extends TournamentPopupMediator<DragonQuestsView> {
  protected readonly service = this.getService(DragonService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const quests = this.getService(QuestsService);
    view.on('TAB_SELECTED', this, ({ data }: ButtonTabData<number>) => view.select(data));
    view.on('E_HAND', this, (templateId: number) => quests.hand(templateId));
    view.on('E_PATH', this, (templateId: number) => this.getService(QuestsPathService).pathQuests(templateId));
    // Opens on the quests if they have something to tell: a tip number of 1 gives QUESTS, 0 gives
    // AWARDS.
    view.select(GameData.featureData.getFeature(FeatureId.DRAGON_QUESTS).displayTipNum > 0 ? QUESTS : AWARDS);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('DRAGON_QUESTS_REFRESH', () => this.view.refresh());
  }

  /**
   * The quests are put in order again at once, without waiting for the next notification.
   */
  override onReconnected(): void {
    this.view.refresh();
  }
}
