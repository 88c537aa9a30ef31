import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';

export interface MagicShopRecord {
  /** Which of the inn's shops it is. */
  type: number;
  /** When it opens, and for how long; 0: for good. */
  refreshTime: number;
  continueTime: number;
}

/** The shop that the merchant has brought. */
export class InnMagicShop {
  constructor(private readonly record: MagicShopRecord) {}

  get type(): number {
    return this.record.type;
  }

  isAlive(): boolean {
    const { refreshTime, continueTime } = this.record;
    const passed = DateUtil.now() - refreshTime;
    return passed >= 0 && (!continueTime || passed < continueTime);
  }

  showFreeItemIsCanBuy(): boolean {
    return GameData.shopData.getShop(this.type)?.showFreeItemIsCanBuy() ?? false;
  }
}
