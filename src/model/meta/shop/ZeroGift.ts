import { GameConfig } from '@/conf/GameConfig';
import type { ZeroGiftTemplate } from '@/conf/shop/shop';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** A gift that pays its price back on the day after. */
export class ZeroGift extends Updater {
  /** ms; 0: not yet. */
  buyTime = 0;
  returnTime = 0;

  constructor(readonly templateId: number) {
    super();
  }

  getTemplate(): ZeroGiftTemplate {
    return GameConfig.getZeroGiftTemplate(this.templateId)!;
  }

  /** Bought, and whatever it cost is back. */
  isDone(): boolean {
    return !!this.buyTime && (!!this.returnTime || !this.getTemplate().buyDiamond);
  }

  /** Something waits to be taken: a gift that costs nothing, or the price that comes back. */
  checkTipNum(): boolean {
    if (!this.buyTime) return !this.getTemplate().buyDiamond;
    return !this.returnTime && !!this.getTemplate().buyDiamond && !DateUtil.isToday(this.buyTime);
  }
}
