import { GameConfig } from '@/conf/GameConfig';
import type { Goods } from '@/core/ui';
import { mergeGoods } from './AwardItem';
import type { ItemTemplate } from './ItemTemplate';

/** Something that the player pays. `id` is the item's template. */
export class ConsumeItem implements Goods {
  id = 0;
  num = 0;
  /** What he receives is no price, though it has all that a price has. */
  declare protected readonly isPaid: true;

  static createBy(templateId: number, num: number): ConsumeItem {
    const cost = new ConsumeItem();
    cost.id = templateId;
    cost.num = num;
    return cost;
  }

  static newInstance(record: Goods): ConsumeItem;
  static newInstance(templateId: number, num: number): ConsumeItem;
  static newInstance(goods: Goods | number, num = 0): ConsumeItem {
    return typeof goods === 'number' ? ConsumeItem.createBy(goods, num) : ConsumeItem.createBy(goods.id, goods.num);
  }

  /** One entry an item, its counts added up; the given list stays as it is. */
  static mergeConsumeItemList(list: readonly Goods[]): ConsumeItem[] {
    return mergeGoods(list, (goods) => ConsumeItem.newInstance(goods));
  }

  getTemplate(): ItemTemplate {
    return GameConfig.getItemTemplate(this.id)!;
  }

  getNum(): number {
    return this.num;
  }
}
