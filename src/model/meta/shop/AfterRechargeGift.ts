/*
 * Tells how long the pack on offer lasts and what it costs, from the sheet row of templateId,
 * which must exist before either is read.
 */
import { GameConfig } from '@/conf/GameConfig';
import type { AfterRechargeGiftTemplate, ShopItemTemplate } from '@/conf/shop/shop';
import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';

/** The pack on offer after the first payment. */
export class AfterRechargeGift extends Updater {
  templateId = 0;
  /** When it was offered, ms. */
  triggerTime = 0;

  /** ms */
  get endTime(): number {
    return this.triggerTime + this.getTemplate().duration;
  }

  isExpired(): boolean {
    // The moment of the end itself already counts as expired.
    return this.endTime <= DateUtil.now();
  }

  /** NT$ */
  get price(): number {
    // 0 when no shop item or pay item is found.
    return this.getShopItemTemplate()?.getPayItemTemplate()?.money ?? 0;
  }

  getTemplate(): AfterRechargeGiftTemplate {
    return GameConfig.getAfterRechargeGiftTemplate(this.templateId)!;
  }

  getShopItemTemplate(): ShopItemTemplate | null {
    return this.getTemplate().getShopItemTemplate();
  }
}
