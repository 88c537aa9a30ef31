import { GameConfig } from '@/conf/GameConfig';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import type { QuestsSeeInfoTemplate } from '@/conf/quests/quests';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from './Quests';
import type { QuestsParent } from './QuestsParent';

const QUEST_WAITING = 1;

/** An entry of the story review: a line of quests beside the main story. */
export class QuestsSeeInfo extends Flagable implements QuestsParent {
  static readonly STATUS_NEW = 3;
  static readonly STATUS_DOING = 4;
  static readonly STATUS_COMPASSABLE = 5;
  static readonly STATUS_RECEIVED = 6;

  templateId = 0;
  /** The own number of the quest under way. */
  questsId = 0;
  status = 0;
  /** The player has set out for it. */
  doing = false;
  /** Points of its fights that are won. */
  passPoints: number[] = [];

  getSeeInfoQuestsTemplate(): QuestsSeeInfoTemplate {
    return GameConfig.getQuestsSeeInfoTemplate(this.templateId)!;
  }

  getQuests(): Quests | null {
    return GameData.questsData.getQuestsById(this.questsId);
  }

  getQuestsTemplate(): QuestsTemplate | null {
    return this.getQuests()?.getTemplate() ?? null;
  }

  getQuestsType(): number {
    return QuestsTemplate.TYPE_SEE;
  }

  getTemplateId(): number {
    return this.templateId;
  }

  getQuestsName(): string {
    return this.getSeeInfoQuestsTemplate().name;
  }

  isPointPass(pointId: number): boolean {
    return this.passPoints.includes(pointId);
  }

  /** Its award can be received. */
  isCompassable(): boolean {
    return this.status === QuestsSeeInfo.STATUS_COMPASSABLE;
  }

  /** The review leaves out a line that is concealed and not done yet, and one whose quest can't be taken yet. */
  isListed(): boolean {
    if (this.getSeeInfoQuestsTemplate().conceal && this.status < QuestsSeeInfo.STATUS_COMPASSABLE) return false;
    return this.getQuests()?.status !== QUEST_WAITING;
  }

  /** Nothing of the line has been taken yet. */
  isNew(): boolean {
    const first = this.getSeeInfoQuestsTemplate().seeId;
    return this.status === QuestsSeeInfo.STATUS_NEW && this.getQuests()?.templateId === first;
  }

  /** The player can go for it or fetch its award. */
  isDoing(): boolean {
    if (this.isCompassable()) return true;
    return this.status > 0 && this.status < QuestsSeeInfo.STATUS_RECEIVED && !this.getQuests()?.isFinished();
  }
}
