import { notBuilt, Service } from '@/core/mvc';

/** Gift packs that something in play triggers. */
export class DeliveryGiftService extends Service {
  checkDeliveryGift(_triggerIds?: number[]): void {
    notBuilt('DeliveryGiftService.checkDeliveryGift');
  }

  checkDeliveryGiftEject(_isBuyEject = false): void {
    notBuilt('DeliveryGiftService.checkDeliveryGiftEject');
  }
}
