/*
 * Names the service calls for the side bar gift; the base class runs `receive` on a click and
 * hands `checkTip` to the reminder.
 */
import type { GiftService } from '@/model/service/common/shop/GiftService';
import { PlatformGiftViewMediator } from './PlatformGiftViewMediator';

export class DySideBarViewMediator extends PlatformGiftViewMediator {
  protected readonly tipKey = 'TIPTIME_DY_SIDE_BAR_GIFT';

  protected receive(service: GiftService): void {
    service.receiveDySideBarGift();
  }

  protected checkTip(service: GiftService): void {
    service.checkDySideBarGift();
  }
}
