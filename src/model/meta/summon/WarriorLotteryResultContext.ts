import type { AwardItem } from '@/conf/item/AwardItem';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import type { Callback } from '@/engine';
import type { Item } from '@/model/meta/item/Item';
import type { WarriorLottery } from './WarriorLottery';

export const TEN = 10;

/** What every dealt card needs: its back, and the light around a good one. */
export const CARD_PICTURES = {
  back: 'ui/warriorlottery/lottery_card_back.png',
  light: 'ui/warriorlottery/lottery_card_light.png',
};

/** What a draw has brought, and how to draw again. */
export class WarriorLotteryResultContext {
  /** Where it was drawn. */
  static readonly TYPE_POOL = 1;
  static readonly TYPE_WARRIOR_UP = 2;
  static readonly TYPE_THOUSAND = 3;

  static readonly SINGLE = 1;
  static readonly TEN_DRAW = 2;

  /** Of these three it has the one of its type. */
  lottery: WarriorLottery | null = null;
  warriorUpLottery: { getLotteryTemplate(): { consume: ConsumeItem | null } } | null = null;
  thousandLottery: Item | null = null;
  /** The cards are dealt in another order than the server's. */
  random = false;

  constructor(
    readonly awards: AwardItem[],
    readonly type: number,
    readonly lotteryType: number,
    readonly callBack: Callback,
    readonly bgSkin: string,
  ) {}

  /** How many cards drawing again brings. */
  get count(): number {
    return this.lotteryType === WarriorLotteryResultContext.TEN_DRAW ? TEN : 1;
  }

  /** What drawing again costs; null for nothing. */
  getCost(): ConsumeItem | null {
    if (this.lottery) return this.lottery.getCost(this.count);
    const one = this.warriorUpLottery?.getLotteryTemplate().consume;
    return one ? ConsumeItem.createBy(one.id, one.num * this.count) : null;
  }
}
