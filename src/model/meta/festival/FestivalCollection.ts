import type { Goods } from '@/core/ui';
import { GameUtil } from '@/model/meta/GameUtil';
import { Updater } from '@/model/meta/Updater';

/** An award for several kinds of festival goods at once. */
export class FestivalCollection extends Updater {
  templateId = 0;
  consumeList: Goods[] = [];
  award: Goods | null = null;
  /** What each missing piece of the costs can be made up with; 0: it can't. */
  jadePrice = 0;
  boughtCount = 0;
  /** 0: any number. */
  limitBuy = 0;
  /** The player wants to be told when he can pay. */
  remind = false;

  /** The player has asked to be told of it, and can have it now. */
  static isDue(entry: FestivalCollection): boolean {
    return entry.remind && !entry.soldOut && GameUtil.checkItemConsumeList(entry.consumeList);
  }

  get soldOut(): boolean {
    return this.limitBuy > 0 && this.boughtCount >= this.limitBuy;
  }

  /** What is sold out stands last. */
  get sortStatus(): number {
    return Number(this.soldOut);
  }
}
