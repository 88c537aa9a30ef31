import { AncientQuestsView } from '@/component';
import { GameData } from '@/model/meta/GameData';

/** The quests of one type. */
export class ActivityQuestsView extends AncientQuestsView {
  constructor(private readonly questsType: number) {
    super(true);
  }

  onUpdate(): void {
    this.setQuests(GameData.questsData.getQuestsByType(this.questsType));
  }
}
