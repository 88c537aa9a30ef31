import type { RevelShareQuestsTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { LastingObjects } from '@/model/meta/LastingObjects';
import { Updater } from '@/model/meta/Updater';

export interface ShareQuestsRecord {
  templateId: number;
  num: number;
  received: boolean;
}

/** A goal that the whole server reaches together. Then everybody takes its award once. */
export class ShareQuests extends Updater {
  templateId = 0;
  /** How far the server has come. */
  num = 0;
  received = false;

  getTemplate(): RevelShareQuestsTemplate {
    return GameConfig.getRevelShareQuestsTemplate(this.templateId)!;
  }

  isReceived(): boolean {
    return this.received;
  }

  /** The award waits. */
  isAvailable(): boolean {
    return !this.received && this.num >= this.getTemplate().needNum;
  }
}

/** The revel's goals for the whole server. */
export class ShareQuestsData extends Updater {
  /** Null until the server has sent them. */
  shareQuestsList: ShareQuests[] | null = null;
  shareQuestsMap: Record<number, ShareQuests> = {};

  readonly #quests = new LastingObjects(ShareQuests);

  override setData(records: ShareQuestsRecord[]): void {
    const known = records.filter(({ templateId }) => GameConfig.getRevelShareQuestsTemplate(templateId));
    this.shareQuestsList = known.map((record) => {
      const quests = this.#quests.renew(record.templateId);
      quests.setData(record);
      return quests;
    });
    this.shareQuestsMap = Object.fromEntries(this.shareQuestsList.map((quests) => [quests.templateId, quests]));
  }
}
