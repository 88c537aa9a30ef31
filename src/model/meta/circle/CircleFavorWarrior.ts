import { GameConfig } from '@/conf/GameConfig';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';

/** A partner whom the player may favour in this run. */
export class CircleFavorWarrior extends Flagable {
  /** The player has him. */
  static readonly FLAG_OWNED = 1;
  static readonly FLAG_PICKED = 2;

  constructor(readonly formId: number) {
    super();
  }

  /** How many of his fragments the player holds. */
  get fragmentNum(): number {
    return GameData.itemData.getItemNum(GameConfig.getWarriorFormTemplate(this.formId)?.fragment ?? 0);
  }
}
