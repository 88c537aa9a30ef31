// What the service of merged servers and its screens both ask.
import type { MergeLoginTemplate, MergeRechargeTemplate } from '@/conf/activity/activity';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { DAILY_POINTS } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { DateUtil } from '@/utils/DateUtil';

export const [RECHARGE, FIVE_DAYS, LOGIN, GIFTS, LOTTERY] = [7001, 7003, 7004, 7005, 7006];
const STEPS = 7401;

/** A sum of payments, and how the player stands with it. */
export function getMergeStage({ id, recharge, awardItems }: MergeRechargeTemplate) {
  const { mergeRechare, mergeRechareReceived } = GameData.profile.activityData.mergeRecharge;
  const isReceived = mergeRechareReceived.includes(id);
  const canReceive = !isReceived && mergeRechare >= recharge;
  return { templateId: id, needMoney: recharge, awards: awardItems, isReceived, canReceive };
}

export const isMergeDayAwardDue = () =>
  !DateUtil.isToday(GameData.profile.activityData.mergeRecharge.mergeRechareDayAwardTime);

/** What unlocks the further awards of a day. */
export const getMergeLoginPass = (day?: MergeLoginTemplate | null): ShopItem | null =>
  GameData.shopData.getShopItem(day?.shopItem ?? 0);

export function getMergeLoginState(day: MergeLoginTemplate) {
  const { mergeLoginReceivedBase, mergeLoginReceived } = GameData.profile.activityData.mergeLogin;
  const reached = (GameData.activityData.getActivity(LOGIN)?.getPassDay() ?? 0) >= day.day;
  const bought = getMergeLoginPass(day)?.checkLimitBuy() === false;
  const [baseTaken, moreTaken] = [mergeLoginReceivedBase, mergeLoginReceived].map((taken) => taken.includes(day.id));
  return { reached, bought, baseTaken, moreTaken, due: reached && (!baseTaken || (bought && !moreTaken)) };
}

/** Today's draws: those made, those that the points of the day have unlocked, and the points for the next one. */
export function getMergeDraws() {
  const { mergeLotteryAward, mergeLotteryTime } = GameData.profile.activityData.mergeLottery;
  const made = DateUtil.isToday(mergeLotteryTime) ? mergeLotteryAward.length : 0;
  const points = GameData.itemData.getItemNum(DAILY_POINTS);
  const ahead = ConstantTemplate.getValue(STEPS).split('#').map(Number).slice(made);
  return { made, left: ahead.filter((need) => need <= points).length, next: ahead.find((need) => need > points) ?? 0 };
}
