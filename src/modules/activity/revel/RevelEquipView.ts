import { ListEntrance, QuestRow, SheetHeight, sortQuests } from '@/component';
import { ListProxy } from '@/component/list/ListProxy';
import type { QuestsData } from '@/model/meta/quests/QuestsData';
import { RevelPageView } from './RevelPageView';

class RevelEquipViewItem extends QuestRow {
  constructor() {
    super({});
  }
}

/** What the player can do for the stage's theme, whatever that is. */
export class RevelEquipView extends RevelPageView {
  override createChildren(): void {
    super.createChildren();
    this.listView.itemRender = RevelEquipViewItem;
    new ListProxy(this.listView);
    new ListEntrance(this.listView, 'slide');
    this.addChild(new SheetHeight(this.listView));
  }

  setData(questsData: QuestsData): void {
    const quests = questsData.getRevelQuestsList(this.template?.id ?? 0);
    this.listView.array = sortQuests(quests);
    this.nothingView.visible = !quests.length;
  }
}
