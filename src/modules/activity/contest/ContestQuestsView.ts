import { AncientQuestsView, dressTitle } from '@/component';
import { GameData } from '@/model/meta/GameData';

/** The quests of the running contest, those first that can be handed in. */
export class ContestQuestsView extends AncientQuestsView {
  override createChildren(): void {
    super.createChildren();
    dressTitle(this, '大賽任務');
    this.refresh();
  }

  refresh(): void {
    this.setQuests(GameData.questsData.contestQuestsList);
  }
}
