import type { Goods } from '@/core/ui';
import { GameUtil } from '@/model/meta/GameUtil';
import { type Fields, Updater } from '@/model/meta/Updater';

/** An award for one kind of festival goods. */
export class FestivalExchange extends Updater {
  templateId = 0;
  award: Goods = { id: 0, num: 0 };
  consumeItem: Goods = { id: 0, num: 0 };
  count = 0;
  limitBuy = 0;
  /** It may raise a red dot. */
  showRed = false;

  /** The record may leave out that nothing was exchanged yet. */
  override setData(record: Fields<FestivalExchange>): void {
    super.setData({ count: 0, ...record });
  }

  hasTip(): boolean {
    return this.showRed && this.count < this.limitBuy && GameUtil.checkItemConsume(this.consumeItem);
  }
}
