import { GameConfig } from '@/conf/GameConfig';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';

/** A partner whom the player may favour in this run. */
export class CircleFavorWarrior extends Flagable {
  /** The player has him. */
  static readonly FLAG_OWNED = 1;
  static readonly FLAG_PICKED = 2;

  constructor(readonly formId: number) {
    super();
  }

  /** What the player holds of his fragments. */
  get fragments(): Item {
    return GameData.itemData.getDefaultItem(GameConfig.getWarriorFormTemplate(this.formId)!.fragment);
  }
}
