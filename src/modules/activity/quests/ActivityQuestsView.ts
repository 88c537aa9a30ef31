import { AncientQuestsView } from '@/component';
import { GameData } from '@/model/meta/GameData';

/** The quests of one type. */
export class ActivityQuestsView extends AncientQuestsView {
  constructor(private readonly questsType: number) {
    super(true);
  }

  /** It is placed by the height that its quests give it. */
  override createChildren(): void {
    super.createChildren();
    this.refresh();
  }

  refresh(): void {
    this.setQuests(GameData.questsData.getQuestsByType(this.questsType));
  }
}
