import type { Price } from '@/component';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { VipGiftTemplate } from '@/conf/shop/VipGiftTemplate';
import { VipTemplate } from '@/conf/shop/VipTemplate';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';

/** The VIP level from which the second kind of gifts is sold. */
const MONEY_GIFT_LEVEL = 901;

/** The levels that the player gets to see. */
export function shownLevels(): VipTemplate[] {
  const { profile, globalInfo } = GameData;
  const showMax = GameConfig.getVipTemplate(Math.min(profile.vip, VipTemplate.getMaxVipLevel()))?.showMax ?? 0;
  const day = globalInfo.getOpenDay();
  return GameConfig.getSheetList('vip', 'id').filter((level) => level.id <= showMax && level.isOpen(day));
}

export const isReceived = (level: number): boolean => GameData.profile.commonData.vipActiveList.includes(level);

/** Its award waits for the player. */
export const isDue = ({ id, awardList }: VipTemplate): boolean =>
  id <= GameData.profile.vip && !isReceived(id) && awardList.length > 0;

export const isBought = ({ id }: VipGiftTemplate): boolean =>
  !!GameData.profile.commonData.vipLevelGiftList?.includes(id);

const moneyGiftLevel = () => ConstantTemplate.getIntValue(MONEY_GIFT_LEVEL);

export const isForMoney = ({ type, shopId }: VipGiftTemplate): boolean =>
  type === VipGiftTemplate.TYPE_MONEY && shopId > 0;

/** From which a gift can be bought. */
export const levelToBuy = (gift: VipGiftTemplate): number =>
  Math.max(gift.needLevel, isForMoney(gift) ? moneyGiftLevel() : 0);

export const priceOf = (gift: VipGiftTemplate): Price =>
  isForMoney(gift) ? gift.getShopItemTemplate()?.getPayItemTemplate() : gift.consumeItem;

/** It deserves a red dot: the player could have it now. */
export function isGiftWaiting(gift: VipGiftTemplate): boolean {
  const { vip, commonData } = GameData.profile;
  if (!commonData.vipLevelGiftList || isBought(gift) || vip < gift.needLevel) return false;
  if (gift.type === VipGiftTemplate.TYPE_MONEY && vip < moneyGiftLevel()) return false;
  return !gift.consumeItem || GameUtil.checkItemConsume(gift.consumeItem);
}
