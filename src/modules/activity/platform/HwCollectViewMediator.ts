/*
 * Names the service calls for the HW collect gift; the base class decides when they run, and
 * `tipKey` keeps its reminder apart from the others.
 */
import type { GiftService } from '@/model/service/common/shop/GiftService';
import { PlatformGiftViewMediator } from './PlatformGiftViewMediator';

export class HwCollectViewMediator extends PlatformGiftViewMediator {
  protected readonly tipKey = 'TIPTIME_HW_COLLECT_GIFT';

  protected receive(service: GiftService): void {
    service.receiveHwCollectGift();
  }

  protected checkTip(service: GiftService): void {
    service.checkHwCollectGift();
  }
}
