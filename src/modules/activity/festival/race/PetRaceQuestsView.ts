import { AncientQuestsView } from '@/component';
import { GameData } from '@/model/meta/GameData';

/** The day's quests, which bring the stakes. */
export class PetRaceQuestsView extends AncientQuestsView {
  constructor() {
    super(true);
  }

  onUpdate(): void {
    this.setQuests(GameData.questsData.petRaceQuestsList);
  }
}
