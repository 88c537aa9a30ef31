import type { AwardItem } from '@/conf/item/AwardItem';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';

/** One of the places in a pack that the player fills. */
export class MakeGiftSlot extends Flagable {
  /** The popup shows its options. */
  static readonly FLAG_SELECTED = 1;
  static readonly FLAG_EMPTY = 2;

  otherAwardId = 0;

  constructor(readonly giftGroup: number) {
    super();
  }

  setOtherAward(id: number): void {
    this.otherAwardId = id;
    this.setFlag(MakeGiftSlot.FLAG_EMPTY, !id);
    this.update();
  }

  getAwardItem(): AwardItem | null {
    return GameData.circleActivityData.makeGiftOtherAwardMap[this.otherAwardId]?.award ?? null;
  }
}
