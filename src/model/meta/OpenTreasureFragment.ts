import { QuestsTemplate } from '@/conf/template/QuestsTemplate';
import { Flagable } from './Flagable';
import { GameData } from './GameData';
import type { Quests } from './Quests';
import type { QuestsParent } from './QuestsParent';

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
