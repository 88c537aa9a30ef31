import { fillParent, ListEntrance, QuestRow, SheetHeight, sortQuests } from '@/component';
import type { Named } from '@/component/layout';
import { View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { WarriorUpType } from '@/model/meta/summon/WarriorUpType';
import type layout from './WarriorUpQuestsInfoView.layout';
import { DAILY } from './WarriorUpQuestsView';

export interface WarriorUpQuestsInfoView extends Named<typeof layout> {}

/** The quests of one tab. */
export class WarriorUpQuestsInfoView extends View {
  constructor(
    private readonly upType: WarriorUpType,
    private readonly tab: number,
  ) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    fillParent(this);
    this.createView('WarriorUpQuestsInfoView');
    this.questList.itemRender = QuestRow;
    new ListEntrance(this.questList, 'rise');
    this.addChild(new SheetHeight(this.questList));
    this.draw();
  }

  draw(): void {
    const { questsData } = GameData;
    const { templateId } = this.upType;
    const quests =
      this.tab === DAILY
        ? questsData.getLimitDailyQuestsByType(templateId)
        : questsData.getLimitUltimateQuestsByType(templateId);
    this.questList.array = sortQuests(quests);
    this.nothingView.visible = !quests.length;
  }
}
