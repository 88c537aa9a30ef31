import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import type { QuestsParent } from '@/model/meta/quests/QuestsParent';

/** The search for a spirit: the player has one at a time. */
export class QuestsElfTreasure extends Flagable implements QuestsParent {
  static readonly STATUS_COMPASSABLE = 5;
  static readonly STATUS_RECEIVED = 6;

  templateId = 0;
  /** The template of the quest under way. */
  questsId = 0;
  status = 0;

  getQuests(): Quests | null {
    return GameData.questsData.questsDic?.[this.questsId] ?? null;
  }

  getQuestsType(): number {
    return QuestsTemplate.TYPE_ELF_TREASURE;
  }

  getTemplateId(): number {
    return this.templateId;
  }

  getQuestsName(): string {
    return this.getQuests()?.getQuestsName() ?? '';
  }

  /** Its award can be received. */
  isCompassable(): boolean {
    return this.status === QuestsElfTreasure.STATUS_COMPASSABLE;
  }
}
