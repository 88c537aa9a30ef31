import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import type { QuestsParent } from '@/model/meta/quests/QuestsParent';

/** A piece of the treasure map of the opening weeks. A quest leads to it. */
export class OpenTreasureFragment extends Flagable implements QuestsParent {
  /** Its place on the map, from 1. */
  pos = 0;
  /** The own number of its quest; 0: the clue has not come out. */
  questsId = 0;
  /** The player has set out for it. */
  doing = false;
  passPoints: number[] = [];

  getQuests(): Quests | null {
    return GameData.questsData.getQuestsById(this.questsId);
  }

  getQuestsType(): number {
    return QuestsTemplate.TYPE_TREASURE;
  }

  getTemplateId(): number {
    return this.pos;
  }

  getQuestsName(): string {
    return this.getQuests()?.getQuestsName() ?? '';
  }

  isFinished(): boolean {
    return !!this.getQuests()?.isFinished();
  }

  isPointPass(pointId: number): boolean {
    return this.passPoints.includes(pointId);
  }
}
