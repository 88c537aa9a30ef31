import { ActivityId } from '@/conf/activity/ActivityId';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { FormulaUtil } from '@/conf/FormulaUtil';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { JADE, STAMINA } from '@/conf/goods';
import { InnFeature } from '@/conf/inn/InnConstants';
import { AwardItem } from '@/conf/item/AwardItem';
import type { ItemTemplate } from '@/conf/item/ItemTemplate';
import { CounterId } from '@/conf/profile/CounterId';
import type { Goods } from '@/core/ui';
import { FEAST_LENGTH, FeastItem } from '@/model/meta/activity/FeastItem';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';

export const PILL = 30200001;
const [FEAST_ICON, GIFT_ICON] = [30400001, 30500001];
const FEASTS = 3;
/** The stamina of one purchase, and of one feast. */
const PORTION = 60;
/** What the deals are said to bring before they open. */
const DEALS_A_DAY = 180;

const { fill } = GameResource;

export interface StaminaWay {
  icon: AwardItem | ItemTemplate | null;
  name: string;
  desc: string;
  state: string;
  isOpen: boolean;
  /** The button's label, or its price. */
  action: string | Goods;
}

type Standing = Pick<StaminaWay, 'state' | 'isOpen'>;

/** No level opens it, or the server has told nothing of it. */
const NOT_ON: Standing = { isOpen: false, state: '尚未開啟' };

export const staminaCounter = () => GameData.profile.getCd(CounterId.STAMINA);

/** Purchases that are left today. */
export const buysLeft = () => Math.max(0, staminaCounter().getVipBuyCount() - staminaCounter().getBuyCount());

/** Of the next purchase; when none is left, of the last. */
export function buyPrice(): Goods {
  const cd = staminaCounter();
  const purchase = buysLeft() ? cd.getBuyCount() + 1 : cd.getVipBuyCount();
  return { id: JADE, num: FormulaUtil.evalEquipExploreStrength(purchase) };
}

export function byPill(): StaminaWay {
  const icon = AwardItem.createBy(PILL, 1);
  const template = icon.getTemplate();
  const state = fill('剩餘數量：{0}', GameData.itemData.getItemNum(PILL));
  return { icon, name: template.name, desc: GameData.itemData.getDesc(template), state, isOpen: true, action: '使用' };
}

export const byPurchase = (): StaminaWay => ({
  icon: AwardItem.createBy(STAMINA, PORTION),
  name: '購買體力',
  desc: fill('購買後可恢復{0}體力', PORTION),
  state: fill('購買次數：{0}', buysLeft()),
  isOpen: true,
  action: buyPrice(),
});

export const byFeast = (): StaminaWay => ({
  icon: GameConfig.getItemTemplate(FEAST_ICON),
  name: '宴會',
  desc: fill('每日可通過宴會獲得{0}體力', FEASTS * PORTION),
  action: '前往',
  ...(closed(InnFeature.FEAST) ?? feastStanding()),
});

export function byDeals(): StaminaWay {
  const { dailyDealGiftList, today } = GameData.profile.activityData;
  const lock = closed(FeatureId.DAILY_DEALS) ?? (dailyDealGiftList.length ? null : NOT_ON);
  const staminaOf = (gifts: typeof dailyDealGiftList) =>
    gifts
      .flatMap((gift) => gift.getTemplate().getShopItemTemplate(today.level)?.otherAwards ?? [])
      .reduce((sum, { id, num }) => sum + (id === STAMINA ? num : 0), 0);
  const left = staminaOf(dailyDealGiftList.filter((gift) => gift.getShopItem()?.checkLimitBuy()));
  return {
    icon: GameConfig.getItemTemplate(GIFT_ICON),
    name: '大俠禮包',
    desc: fill('每日可購買獲得{0}體力', lock ? DEALS_A_DAY : staminaOf(dailyDealGiftList)),
    action: '前往',
    ...(lock ?? { isOpen: true, state: left ? fill('當前可購買{0}體力', left) : '今日已全部購買' }),
  };
}

/** Null while the feature is open. */
function closed(featureId: number): Standing | null {
  if (GameData.featureData.isFeatureOpen(featureId)) return null;
  const level = GameConfig.getFeatureTemplate(featureId)?.level;
  return level ? { isOpen: false, state: fill('主角{0}級開啟', level) } : NOT_ON;
}

function feastStanding(): Standing {
  const activity = GameData.activityData.getActivity(ActivityId.FEAST);
  if (!activity?.launchTime) return NOT_ON;
  const { launchTime, stopTime } = activity;
  const now = DateUtil.now();
  const length = ConstantTemplate.getNumberValue(FEAST_LENGTH);
  const opensIn = (ms: number) => ({
    isOpen: false,
    state: fill('{0}後開啟', GameResource.getRemainTimeEmpty(Math.max(0, ms))),
  });
  if (!activity.isRunning() || now >= launchTime + FEASTS * length) {
    return opensIn(launchTime > now ? launchTime - now : launchTime + DAY - now);
  }
  const feasts = GameData.profile.activityData.feasts.feastItemList.filter(
    ({ feastStatus }) => feastStatus !== FeastItem.STATUS_RECEIVED,
  );
  if (!feasts.length) return opensIn(launchTime - DateUtil.getDailyZero(launchTime) + stopTime - now);
  const due = feasts.filter(({ feastStatus }) =>
    [FeastItem.STATUS_EXPIRED, FeastItem.STATUS_RECEIVABLE].includes(feastStatus),
  );
  if (due.length) return { isOpen: true, state: fill('當前可領取{0}體力', due.length * PORTION) };
  const wait = Math.max(0, launchTime + feasts[0].feastIndex * Math.floor(length) - now);
  return { isOpen: true, state: fill('{0}後可領取', DateUtil.formatTime(wait, '{hh}:{mm}:{ss}')) };
}
