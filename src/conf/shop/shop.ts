import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import { cost, sheet } from '@/conf/Sheet';
import { Template } from '@/conf/Template';
import { FirstRechargeBubbleTemplate } from './FirstRechargeBubbleTemplate';
import { FirstRechargeTemplate } from './FirstRechargeTemplate';
import { PrivilegeCardTemplate } from './PrivilegeCardTemplate';
import { ShopItemSubTypeTemplate } from './ShopItemSubTypeTemplate';
import { VipGiftTemplate } from './VipGiftTemplate';
import { VipTemplate } from './VipTemplate';

/** A pack that is bought or given. */
export class GiftTemplate extends Template {
  id = 0;
  name = '';
  type = 0;
  awardItems: AwardItem[] = [];
  featureId = 0;
}

/** Something for sale. */
export class ShopItemTemplate extends Template {
  id = 0;
  name = '';
  /** 1: sold for money only. */
  type = 0;
  subType = 0;
  order = 0;
  desc = '';
  consumeItem = cost();
  awardItem: AwardItem | null = null;
  otherAwards: AwardItem[] = [];
  costPrice = 0;
  /** How many the player may buy in one period; 0: any number. */
  limitBuy = 0;
  /** The period: 1 never ends, 2 day, 3 week, 4 month. */
  limitType = 0;
  /** How many one purchase may take; 0: any number. */
  maxBuy = 0;
  /** Its price in money, a row of "payItem". */
  payId = 0;
  featureId = 0;
  giftListBg = '';
  redPoint = false;
  /** What a buyer must have reached. */
  limitReq: { type: number; params: string[] }[] = [];

  /** Who sees it: the lowest and the highest VIP level, level and day of the server. Empty: everybody. */
  showVip: number[] = [];
  showLevel: number[] = [];
  showOpenDay: number[] = [];

  isShownTo(vip: number, level: number, openDay: number): boolean {
    return isWithin(vip, this.showVip) && isWithin(level, this.showLevel) && isWithin(openDay, this.showOpenDay);
  }

  /** What is paid with money; null for goods that cost items or nothing. */
  getPayItemTemplate(): PayItemTemplate | null {
    return GameConfig.getPayItemTemplate(this.payId);
  }

  /** The tab on which a direct-buy gift stands. */
  getFeatureId(): number {
    return this.featureId;
  }
}

function isWithin(value: number, [from, to]: number[]): boolean {
  return from === undefined || (value >= from && value <= to);
}

/** A price in money. */
export class PayItemTemplate extends Template {
  id = 0;
  name = '';
  /** NT$. */
  money = 0;
}

/** A shop. */
export class ShopTypeTemplate extends Template {
  type = 0;
  name = '';
  /** The currency; 0: that of the group. */
  resId = 0;
  /** Where more of the currency comes from: a path to walk. */
  path = '';
  featureId = 0;
  group = 0;
}

/** Shops that open together. */
export class ShopGroupTemplate extends Template {
  id = 0;
  name = '';
  /** The currency. */
  resId = 0;
  featureId = 0;
}

/** A pack offered for a while after the first payment. */
export class AfterRechargeGiftTemplate extends Template {
  id = 0;
  showDay = 0;
  duration = 0;
  giftType = 0;
  showItem = 0;
  percent = 0;
  shopItemId = 0;
  level = 0;
  timeGap = 0;

  /** What its entry says of it. */
  get content(): string {
    return `超值${this.percent}%回禮，限時開啟`;
  }

  getShopItemTemplate(): ShopItemTemplate | null {
    return GameConfig.getShopItemTemplate(this.shopItemId);
  }
}

/** A pack offered for a while when something has been reached. */
export class DeliveryGiftTemplate extends Template {
  id = 0;
  type = 0;
  rebateRatio = 0;
  awardList: AwardItem[] = [];
  consume = cost();
  shopItemId = 0;
  /** How long it is offered, ms. */
  cycle = 0;
  /** 1: from a level on, 2: from a VIP level on, 3: when this feature, opponent, floor or item is met. */
  triggerType = 0;
  triggerValue = 0;

  getShopItemTemplate(): ShopItemTemplate | null {
    return GameConfig.getShopItemTemplate(this.shopItemId);
  }
}

/** An offer that is suggested to whoever wants to recharge. */
export class RecommendTemplate extends Template {
  id = 0;
  order = 0;
  desc = '';
  /** Among the pictures of gifts. */
  icon = '';
  /** Where it leads. */
  featureId = 0;
  shopItemId = 0;
  /** The card that it buys; 0: none. */
  cardType = 0;
}

/** A gift that pays its price back. */
export class ZeroGiftTemplate extends Template {
  id = 0;
  buyDiamond = 0;
  awards: AwardItem[] = [];
}

/** One day's part of the supplies. */
export class SupplyGiftTemplate extends Template {
  id = 0;
  /** 1: the day on which the supplies are bought. */
  day = 0;
  award: AwardItem | null = null;
}

/** A card that is valid for a while. */
export class CardTypeTemplate extends Template {
  id = 0;
  name = '';
  type = 0;
  shopItemId = 0;
  dayNum = 0;
  awards: AwardItem[] = [];
}

/** A level of the monthly card. */
export class MonthCardTemplate extends Template {
  level = 0;
  dayNum = 0;
  /** Of each day. */
  awards: AwardItem[] = [];
  /** What the next level costs. */
  item: AwardItem | null = null;
}

/** What a day pays back. */
export class BankTemplate extends Template {
  id = 0;
  firstAwards: AwardItem[] = [];
  twoAwards: AwardItem[] = [];
}

export const shopSheets = {
  getAfterRechargeGiftTemplate: sheet(() => AfterRechargeGiftTemplate),
  getBankTemplate: sheet(() => BankTemplate),
  getCardTypeTemplate: sheet(() => CardTypeTemplate),
  getDeliveryGiftTemplate: sheet(() => DeliveryGiftTemplate),
  getFirstRechargeTemplate: sheet(() => FirstRechargeTemplate),
  getFirstRechargeBubbleTemplate: sheet(() => FirstRechargeBubbleTemplate),
  getGiftTemplate: sheet(() => GiftTemplate),
  getMonthCardTemplate: sheet(() => MonthCardTemplate, 'level'),
  getPayItemTemplate: sheet(() => PayItemTemplate),
  getPrivilegeCardTemplate: sheet(() => PrivilegeCardTemplate),
  getRecommendTemplate: sheet(() => RecommendTemplate),
  getShopGroupTemplate: sheet(() => ShopGroupTemplate),
  getShopItemTemplate: sheet(() => ShopItemTemplate),
  getShopItemSubTypeTemplate: sheet(() => ShopItemSubTypeTemplate),
  getShopTypeTemplate: sheet(() => ShopTypeTemplate, 'type'),
  getSupplyGiftTemplate: sheet(() => SupplyGiftTemplate),
  getVipTemplate: sheet(() => VipTemplate),
  getVipGiftTemplate: sheet(() => VipGiftTemplate),
  getZeroGiftTemplate: sheet(() => ZeroGiftTemplate),
};
