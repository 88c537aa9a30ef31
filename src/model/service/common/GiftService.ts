import type { FirstRechargeBubbleTemplate } from '@/conf/template/FirstRechargeBubbleTemplate';
import { notBuilt, Service } from '@/core/mvc';

/** Gift packs and the offers that follow a recharge. */
export class GiftService extends Service {
  checkFirstRechargeOpen(): void {
    notBuilt('GiftService.checkFirstRechargeOpen');
  }

  /** Takes up the offers that follow the first payment. */
  triggerAfterRechargeGift(): void {
    notBuilt('GiftService.triggerAfterRechargeGift');
  }

  useGiftCode(_code: string): void {
    notBuilt('GiftService.useGiftCode');
  }

  setFirstRechargeBubble(_template: FirstRechargeBubbleTemplate): void {
    notBuilt('GiftService.setFirstRechargeBubble');
  }
}
