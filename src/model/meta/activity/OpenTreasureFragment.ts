import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import type { QuestsParent } from '@/model/meta/quests/QuestsParent';

/** A piece of the treasure map. A quest is the clue to it. */
export class OpenTreasureFragment extends Flagable implements QuestsParent {
  /** Its place on the map, from 1. */
  pos = 0;
  /** The own number of its quest; 0: the clue has not come out. */
  questsId = 0;
  /** False from the moment in which it is won until it has flown to its place. */
  showFragment = true;

  getQuests(): Quests | null {
    return this.questsId ? GameData.questsData.getQuestsById(this.questsId) : null;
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

  /** The clue is out, and there is still something to do for it. */
  isAccepted(): boolean {
    return this.getQuests()?.isFinished() === false;
  }

  isFinished(): boolean {
    return this.getQuests()?.isFinished() === true;
  }

  isPointPass(pointId: number): boolean {
    return !!this.getQuests()?.collectPointIds.includes(pointId);
  }
}
