import { GameData } from '@/model/meta/GameData';
import { QuestsChapter } from '@/model/meta/quests/QuestsChapter';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { QuestsReviewService } from '@/model/service/common/quests/QuestsReviewService';
import { AbstractFullPopupMediator } from '@/view';
import type { QuestsSeeInfoCmd } from '../commands';
import type { QuestsSeeInfoView } from './QuestsSeeInfoView';

export class QuestsSeeInfoViewMediator extends AbstractFullPopupMediator<QuestsSeeInfoView, QuestsSeeInfoCmd> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('SELECT_CHAPTER_BUTTON', this, this.select);
    view.on('QEUSTS_SEE_INFO_PATH', this, this.onEntry);
    this.onStartAgain(this.command.context);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('QUESTS_SEE_INFO_UPDATE_LIST', () => this.view.upQuestsSort());
  }

  /** Without an entry it opens where an award waits, else where the story stands. */
  override onStartAgain(entryId?: number): void {
    const { chapters } = this.view;
    const wanted = GameData.questsSeeInfoData.questsSeeInfoMap[entryId ?? 0]?.getSeeInfoQuestsTemplate().chapterId;
    this.select(
      chapters.find(({ id }) => id === wanted) ??
        chapters.find((chapter) => chapter.hasFlag(QuestsChapter.FLAG_AWARD)) ??
        chapters.findLast(({ status }) => status !== QuestsChapter.STATUS_LOCKED) ??
        chapters[0],
    );
  }

  /** The chapters have lost their marks with the old data. */
  override onReconnected(): void {
    this.view.draw();
    this.select(this.view.currentChapter);
  }

  private select(chapter: QuestsChapter | null): void {
    const { view } = this;
    view.currentChapter = chapter;
    for (const other of view.chapters)
      if (other.setFlag(QuestsChapter.FLAG_SELECTED, other === chapter)) other.update();
    view.updateQuests();
    view.scrollTo();
  }

  private onEntry(templateId: number): void {
    const service = this.getService(QuestsPathService);
    const entry = GameData.questsSeeInfoData.questsSeeInfoMap[templateId];
    const quests = entry?.getQuests();
    if (entry?.isCompassable()) this.getService(QuestsReviewService).receiveSeeInfoAward(templateId);
    else if (quests) {
      this.closeHandler();
      GameData.questsData.lastQuests = quests;
      this.notify('QUESTS_PATH_UPDATE_LAST_QUEST', entry);
      service.pathQuests(quests.templateId);
    }
  }
}
