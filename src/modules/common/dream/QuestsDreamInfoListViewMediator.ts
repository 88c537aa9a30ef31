/*
 * Connects the stage popup to the dream and path services. The view is redrawn on an update of its
 * dream, on a list notice and after reconnecting, and a DREAM_RESULT notice closes it. The two
 * ways out differ: the dream button starts the dream from this stage, and a line's go button sets
 * out for that quest.
 */
import { AlertContext, AlertView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import { QuestsDreamService } from '@/model/service/common/quests/QuestsDreamService';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { AbstractPopupMediator } from '@/view';
import type { QuestsDreamInfoListView } from './QuestsDreamInfoListView';

declare module '@/core/mvc' {
  interface Notifications {
    /** The player sets out for a dream's quest, and its screens make way. */
    DREAM_PATH: undefined;
  }
}

export class QuestsDreamInfoListViewMediator extends AbstractPopupMediator<QuestsDreamInfoListView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.dreamBtn.on('click', this, this.onDream);
    view.on('E_PATH', this, this.onPath);
    view.dreamInfo.onUpdate(view, view.refresh);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('QUESTS_DREAM_INFO_UPDATE_LIST', () => this.view.refresh());
    this.onNotify('DREAM_RESULT', () => this.closeHandler());
  }

  override onReconnected(): void {
    this.view.refresh();
  }

  private onDream(): void {
    const { dreamInfo, stageId } = this.view;
    // Shared by both branches, so the call is the same with or without the question.
    const start = () => this.getService(QuestsDreamService).startDream(stageId);
    // Only a dream under way has something to lose, so only then is the player asked first.
    if (!dreamInfo.isDoing()) start();
    else AlertView.confirm(new AlertContext('回夢將放棄進行中的夢境任務，是否繼續？', start, null, 'center'));
  }

  private onPath(quests: Quests): void {
    const { dreamInfo } = this.view;
    this.closeHandler();
    this.notify('DREAM_PATH');
    // Set before the notice, which carries the dream and not the quest; a listener can find the
    // quest here.
    GameData.questsData.lastQuests = quests;
    this.notify('QUESTS_PATH_UPDATE_LAST_QUEST', dreamInfo);
    this.getService(QuestsPathService).pathQuests(quests.templateId);
  }
}
