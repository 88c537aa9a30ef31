import { AwardItem } from '@/conf/item/AwardItem';
import type { Goods } from '@/core/ui';
import type { Item } from '@/model/meta/item/Item';
import { type Attributes, ItemInstance } from '@/model/meta/item/ItemInstance';
import type { Fields } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

export const THOUSAND_BOX = 30300001;
export const BOX_GROUND = 'ui/bg/thousand_lottery_bg.jpg';
export const BOX_FIGURE = 9900140;
/** So many ten-draws are in a box. */
export const BOX_DRAWS = 100;
/** The place of the latest result; the plans are 1 and 2. */
export const LATEST = 0;

const ORANGE = 5;

/** Such a card glows and shakes before it turns. */
export const isAdvanced = (award: AwardItem): boolean => award.getTemplate().color >= ORANGE;

/** In ms. A box without a term lasts for ever. */
export function timeLeftOf(box: Item): number {
  const { term } = box.getTemplate();
  return term > 0 ? box.createTime + term - DateUtil.now() : Number.POSITIVE_INFINITY;
}

/** What has been drawn from a thousand box. None of its cards is the player's before he has chosen. */
export class ThousandLottery extends ItemInstance {
  lotteryNum = 0;
  currList: Goods[] = [];
  currIsSave = false;
  firstList: Goods[] = [];
  secondList: Goods[] = [];

  override setData(record: Fields<ThousandLottery>): void {
    super.setData({ currIsSave: false, ...record });
  }

  /** A box that was never drawn from has nothing in any place. */
  static of(box: Item): ThousandLottery {
    return box.getInstance(ThousandLottery) ?? new ThousandLottery(box);
  }

  get isUsedUp(): boolean {
    return this.lotteryNum >= BOX_DRAWS;
  }

  getAwards(pos: number): AwardItem[] {
    return AwardItem.generateByNum([this.currList, this.firstList, this.secondList][pos], 1);
  }

  getCurrAdvancedNum(): number {
    return this.getAwards(LATEST).filter(isAdvanced).length;
  }

  getAttributes(): Attributes {
    return {};
  }
}
