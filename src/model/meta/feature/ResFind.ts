import type { ResFindTemplate } from '@/conf/feature/feature';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { Updater } from '@/model/meta/Updater';

/** A resource that the player has missed yesterday. */
export class ResFind extends Updater {
  templateId = 0;
  /** How much of it can still be bought back. */
  findCount = 0;
  /** How much was bought back. After the next login nobody tells it any more. */
  foundCount = 0;

  get award(): AwardItem {
    return AwardItem.createBy(this.getResFindTemplate().itemId, this.findCount || this.foundCount);
  }

  getResFindTemplate(): ResFindTemplate {
    return GameConfig.getResFindTemplate(this.templateId)!;
  }
}
