import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { Updater } from '@/model/meta/Updater';

/** A floor of the travelling merchant's wares. */
export class MerchantFloor extends Updater {
  floor = 0;
  /** What his wares cost. Only the first floor tells it. */
  mainConsumeId = 0;
  /** What must be spent in all before it opens. */
  consume: Goods | null = null;
  unlock = false;
  /** What of that is left to spend. */
  lessConsume: Goods | null = null;

  /** Brings it up to what the player has spent. */
  checkStatus(tells = true): void {
    const { merchantUnlockFloor, merchantConsume } = GameData.festivalData.merchant;
    const { consume } = this;
    this.unlock = this.floor <= merchantUnlockFloor;
    this.lessConsume = consume && { id: consume.id, num: Math.max(0, consume.num - merchantConsume) };
    if (tells) this.update();
  }
}

/** One of his wares. */
export class MerchantGift extends Updater {
  templateId = 0;
  name = '';
  floor = 0;
  consume: Goods | null = null;
  awardItem: Goods | null = null;
  /** 0: any number. */
  limit = 0;
  bought = 0;

  get getFloor(): MerchantFloor | null {
    return GameData.festivalData.merchant.merchantFloorList.find(({ floor }) => floor === this.floor) ?? null;
  }

  get left(): number {
    return this.limit > 0 ? Math.max(0, this.limit - this.bought) : Number.POSITIVE_INFINITY;
  }

  get hasBuyCount(): boolean {
    return this.left > 0;
  }

  get isUnlock(): boolean {
    return this.floor <= GameData.festivalData.merchant.merchantUnlockFloor;
  }

  get hasEnoughConsume(): boolean {
    return !this.consume || GameUtil.checkItemConsume(this.consume);
  }
}
