import { GameConfig } from '@/conf/GameConfig';
import type { InnTakeoutTemplate } from '@/conf/inn/inn';
import type { PvePointTemplate } from '@/conf/pve/pve';
import { QuestsTemplate } from '@/conf/quests/QuestsTemplate';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { Quests } from '@/model/meta/quests/Quests';
import type { QuestsParent } from '@/model/meta/quests/QuestsParent';
import { ArrayUtil } from '@/utils/ArrayUtil';

/** A takeout order. Its quest begins when the player accepts it. */
export class InnTakeout extends Flagable implements QuestsParent {
  templateId = 0;

  getTemplate(): InnTakeoutTemplate {
    return GameConfig.getInnTakeoutTemplate(this.templateId)!;
  }

  getQuestsTemplate(): QuestsTemplate {
    return GameConfig.getQuestsTemplate(this.getTemplate().questsId)!;
  }

  getQuests(): Quests | null {
    return GameData.questsData.questsDic?.[this.getTemplate().questsId] ?? null;
  }

  /** The player has accepted it and not delivered it yet, even when only handing it over is left. */
  get isUnderWay(): boolean {
    const quests = this.getQuests();
    return !!quests && (quests.isAccepted() || quests.isCompassable());
  }

  getQuestsType(): number {
    return QuestsTemplate.TYPE_INN_TAKEOUT;
  }

  getTemplateId(): number {
    return this.templateId;
  }

  getQuestsName(): string {
    return this.getQuestsTemplate().name;
  }

  /** The customer, as he stands in the world. */
  getFaceTemplate(): PvePointTemplate {
    return GameConfig.getPvePointTemplate(this.getQuestsTemplate().getNeedIds()[0])!;
  }

  /** One of the customer's lines; empty when he has none. */
  randomDialogue(): string {
    return ArrayUtil.getRandom(this.getTemplate().dialogues) ?? '';
  }
}
