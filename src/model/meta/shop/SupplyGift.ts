import { GameConfig } from '@/conf/GameConfig';
import type { SupplyGiftTemplate } from '@/conf/shop/shop';
import { GameData } from '@/model/meta/GameData';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** One day's part of the supplies that were bought at once. */
export class SupplyGift extends Updater {
  constructor(readonly templateId: number) {
    super();
  }

  getTemplate(): SupplyGiftTemplate {
    return GameConfig.getSupplyGiftTemplate(this.templateId)!;
  }

  get received(): boolean {
    return GameData.profile.simpleData.supplyGiftReceiveds.includes(this.templateId);
  }

  /** Its day has come, and the player hasn't taken it. */
  get available(): boolean {
    const { supplyGiftTime } = GameData.profile.simpleData;
    if (!supplyGiftTime || this.received) return false;
    return DateUtil.getOffsetOfTowDate(supplyGiftTime, DateUtil.now()) + 1 >= this.getTemplate().day;
  }
}
