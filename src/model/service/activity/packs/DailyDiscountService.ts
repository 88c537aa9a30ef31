/*
 * Follows the purchases of the daily discounts and shows what they brought. Single packs and the
 * purchase of all at once arrive as different answers, but both gather awards and hand them to
 * endDailyDiscount, which shows them and refreshes the shop and the dot. The packs live in the
 * money shop, which may be absent.
 */
import { GameConfig } from '@/conf/GameConfig';
import { MONEY_SHOP } from '@/conf/goods';
import { AwardResultView, type Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { ShopItemRecord } from '@/model/meta/shop/ShopItem';
import { DateUtil } from '@/utils/DateUtil';
import { DailyService } from '../DailyService';

const FEATURE = 500701;
/** The pack that buys all discounts of the day. */
const ALL_DISCOUNTS = 1101;

declare module '@/core/mvc' {
  interface Answers {
    46402: ShopItemRecord[]; // the packs that were bought
    46403: number; // until when all of the day are bought at once
  }
}

/** The discounts of the day, one after another or all at once. */
export class DailyDiscountService extends DailyService {
  override onRegister() {
    super.onRegister();
    this.onRpc(46402, this.setDailyDiscount);
    this.onRpc(46403, this.setDailyDiscountBuyTenTime);
  }

  protected countTip() {
    const gifts = this.moneyShop?.getDailyDiscountGiftList() ?? [];
    const isLeft = gifts.some((gift) => !gift.realBought && gift.dailyDiscountIsAvailable());
    // The dot tells whether anything is left and not how many, so true becomes 1 and false 0.
    GameData.featureData.getFeature(FEATURE).setTipNum(+isLeft);
  }

  private setDailyDiscount(records: ShopItemRecord[] = []) {
    const awards = records.flatMap((record) => {
      const gift = this.moneyShop?.itemMap[record.templateId];
      // A record whose pack is not in the shop is skipped and shows no awards.
      if (!gift) return [];
      gift.change(record);
      return gift.getTemplate().otherAwards;
    });
    this.endDailyDiscount(awards);
  }

  private setDailyDiscountBuyTenTime(time: number) {
    // Flattening lets a missing award, a single one or a list of them all end up as one list.
    const awards: Goods[] = [GameConfig.getShopItemTemplate(ALL_DISCOUNTS)?.awardItem ?? []].flat();
    const gifts = time < DateUtil.now() ? (this.moneyShop?.getDailyDiscountGiftList() ?? []) : [];
    // Packs that were bought singly before are left out, so their awards are not shown a second
    // time.
    for (const gift of gifts.filter(({ realBought }) => !realBought)) {
      gift.realBought = 1;
      gift.update();
      awards.push(...gift.getTemplate().otherAwards);
    }
    this.endDailyDiscount(awards);
  }

  private endDailyDiscount(awardList: Goods[]) {
    // Without awards no window opens, but the shop and the dot are still refreshed.
    if (awardList.length) AwardResultView.alert({ awardList });
    this.moneyShop?.update();
    this.checkTip();
  }

  private get moneyShop() {
    return GameData.shopData.getShop(MONEY_SHOP);
  }
}
