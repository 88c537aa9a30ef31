/*
 * Names the service calls for the WX collect gift; the base class decides when they run, and
 * `tipKey` keeps its reminder apart from the others.
 */
import type { GiftService } from '@/model/service/common/shop/GiftService';
import { PlatformGiftViewMediator } from './PlatformGiftViewMediator';

export class WxCollectViewMediator extends PlatformGiftViewMediator {
  protected readonly tipKey = 'TIPTIME_WX_COLLECT_GIFT';

  protected receive(service: GiftService): void {
    service.receiveWxCollectGift();
  }

  protected checkTip(service: GiftService): void {
    service.checkWxCollectGift();
  }
}
