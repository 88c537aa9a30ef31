import type { HuntBowTemplate } from '@/conf/career/career';
import { GameConfig } from '@/conf/GameConfig';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { Flagable } from '@/model/meta/Flagable';

/** A bow, whether the player has activated it or not. */
export class HuntBow extends Flagable {
  static readonly FLAG_IN_HAND = 1;

  templateId = 0;
  actived = false;
  /** He holds what activating it costs. */
  available = false;

  /** The one that a contest puts into everybody's hand. */
  static lent(templateId: number): HuntBow {
    const bow = Object.assign(new HuntBow(), { templateId, actived: true });
    bow.addFlag(HuntBow.FLAG_IN_HAND);
    return bow;
  }

  getTemplate(): HuntBowTemplate {
    return GameConfig.getHuntBowTemplate(this.templateId)!;
  }

  getItemTemplate(): ItemTemplate {
    return GameConfig.getItemTemplate(this.getTemplate().itemTemplateId)!;
  }
}
