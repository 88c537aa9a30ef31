import { askForPack, type Gift, GiftCard, limitText } from '@/component';
import { Facade } from '@/core/mvc';
import type { LuckyWheelGift } from '@/model/meta/activity/LuckyWheelGift';
import { PaymentService } from '@/model/service/common/shop/PaymentService';

/** A pack with tools for a game of luck. */
export class LuckyWheelGiftViewItem extends GiftCard<LuckyWheelGift> {
  protected override readonly events = { buy: 'E_LUCKY_BUY' };

  protected describe(gift: LuckyWheelGift): Gift {
    const { desc: title, award: awards, limitNum } = gift.getTemplate();
    return {
      title,
      awards,
      price: gift.price,
      soldOut: !gift.checkLimitBuy(),
      limit: limitNum > 0 ? limitText('本期限購', limitNum - gift.count, limitNum) : '',
    };
  }
}

/** What a tap on such a pack does. */
export function askForTools(gift: LuckyWheelGift, buy: () => void): void {
  const shopItem = gift.getShopItemTemplate();
  const pay = () => void (shopItem && Facade.getService(PaymentService).recharge(shopItem));
  if (gift.checkLimitBuy()) askForPack(gift.price, { pay, buy }, true, '是否花費{0}購買該商品？');
}
