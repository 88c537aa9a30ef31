import { AncientQuestsView } from '@/component';
import type { WheelKind } from '@/model/meta/activity/luckyWheels';
import { GameData } from '@/model/meta/GameData';

/** The day's quests, which bring keys for the wheel. */
export class LuckyWheelQuestsView extends AncientQuestsView {
  constructor(private readonly wheel: WheelKind) {
    super(true);
  }

  onUpdate(): void {
    this.setQuests(GameData.questsData.getQuestsByType(this.wheel.questsType));
  }
}
