import type { TrainTemplate } from '@/conf/career/career';
import { GameConfig } from '@/conf/GameConfig';
import type { WarriorFormTemplate } from '@/conf/warrior/WarriorFormTemplate';
import type { Goods } from '@/core/ui';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { Fields } from '@/model/meta/Updater';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { DateUtil } from '@/utils/DateUtil';

export type TrainRoomRecord = Omit<Fields<TrainRoom>, 'flags'> & { templateId: number; formId: number };

/** A place in the inn's yard where a partner trains. */
export class TrainRoom extends Flagable {
  /** It is free, and some partner has nothing to do. */
  static readonly FLAG_IDLE = 1;

  templateId = 0;
  unlock = false;
  /** The form that trains there; 0: none. */
  formId = 0;
  /** ms. */
  endTime = 0;
  /** What the training brings. */
  award: Goods | null = null;

  getTemplate(): TrainTemplate {
    return GameConfig.getTrainTemplate(this.templateId)!;
  }

  /** The inn is large enough for it. */
  checkUnlock(): boolean {
    return GameData.innData.inn.level >= this.getTemplate().level;
  }

  isDone(): boolean {
    return this.formId > 0 && this.endTime <= DateUtil.now();
  }

  getWarriorFormTemplate(): WarriorFormTemplate | null {
    return GameConfig.getWarriorFormTemplate(this.formId);
  }

  randomDialogue(): string {
    return ArrayUtil.getRandom(this.getTemplate().bubbles) ?? '';
  }
}
