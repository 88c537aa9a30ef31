import { ListEntrance } from '@/component';
import type { Named } from '@/component/layout';
import type { QuestsChapter } from '@/model/meta/quests/QuestsChapter';
import type { QuestsSeeInfoData } from '@/model/meta/quests/QuestsSeeInfoData';
import { AbstractPopup } from '@/view';
import { ChapterInfoAwardItem } from './ChapterInfoAwardItem';
import type layout from './ChapterInfoAwardView.layout';

const sortAward = (a: QuestsChapter, b: QuestsChapter) =>
  +b.canReceive() - +a.canReceive() || +a.received - +b.received || a.id - b.id;

export interface ChapterInfoAwardView extends Named<typeof layout> {}

/** What each chapter brings. */
export class ChapterInfoAwardView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    this.awardList.itemRender = ChapterInfoAwardItem;
    new ListEntrance(this.awardList, 'rise');
  }

  setData(data: QuestsSeeInfoData): void {
    this.awardList.array = data.initChapter().sort(sortAward);
  }
}
