import { GameData } from '@/model/meta/GameData';
import { QuestsReviewService } from '@/model/service/common/quests/QuestsReviewService';
import { AbstractPopupMediator } from '@/view';
import type { ChapterInfoAwardView } from './ChapterInfoAwardView';

export class ChapterInfoAwardViewMediator extends AbstractPopupMediator<ChapterInfoAwardView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_CHAPTER_AWARD_RECEIVE', this, this.onReceive);
    GameData.questsSeeInfoData.onUpdate(this, this.refresh);
    this.refresh();
  }

  override onReconnected(): void {
    this.refresh();
  }

  private refresh(): void {
    this.view.setData(GameData.questsSeeInfoData);
  }

  private onReceive(chapterId: number): void {
    if (GameData.profile.simpleData.chapterAward.includes(chapterId)) return;
    this.getService(QuestsReviewService).receiveChapterAward(chapterId);
  }
}
