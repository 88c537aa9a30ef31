import { GameData } from '@/model/meta/GameData';
import { QuestsReviewService } from '@/model/service/common/quests/QuestsReviewService';
import { AbstractPopupMediator } from '@/view';
import type { ChapterInfoItem } from './ChapterInfoItem';

export class ChapterInfoItemMediator extends AbstractPopupMediator<ChapterInfoItem> {
  override closeWhenPopup = false;

  /** However the page goes, the chapter counts as read, and opens here the next time. */
  override onRemove(): void {
    if (GameData.inited) this.getService(QuestsReviewService).updateLastReadChapter(this.view.currentQuestsId);
    super.onRemove();
  }
}
