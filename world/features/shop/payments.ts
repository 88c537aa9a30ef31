import type { Answers } from '@/core/mvc';
import { area } from '../../game/area';
import { did } from '../../game/deeds';
import type { Player } from '../../game/Player';
import type { RowOf } from '../../game/sheet';
import type { World } from '../../game/World';
import { needRow, row, rowsOf } from '../../sheets';
import { sendLetter } from '../mail/letters';
import { awardsOf, boughtNow, checkLimit, countPurchase, sendShop } from './purchases';

const TOTALS = 1033;
const VIP_LEVEL = 1034;
const FIRST_TIMES = 1041;
const PAID = 90202;

/** One of them pays one NT$. */
export const TOKEN = 38000002;
const VIP_EXPERIENCE = 10100031;
/** Of it for one NT$. */
const EXPERIENCE = 10;

export interface PaidGood {
  /** A right, not goods: it is worth nothing twice, or when its time is over. Whoever has paid all the same gets tokens by letter. */
  isRight?: boolean;
  /** Only while this holds, and one at a time. Without it any number can be bought at any time. */
  isOnOffer?(player: Player): boolean;
  /** What it does besides giving its awards: a card begins, a pass opens. */
  sold(player: Player, num: number): void;
}

declare module '../../game/remote' {
  interface Remote {
    /** Goods for money that have rules of their own, by their shop item. */
    paidGoods?: Record<number, PaidGood>;
  }
}

declare module '../../game/profile' {
  interface Profile {
    firstRechargeTimes: Record<number, number>;
    /** Packs offered after the first payment → when; 0: bought. */
    triggerAfterRechargeTime: Record<number, number>;
  }
}

declare module '../../game/deeds' {
  interface Deeds {
    /** What he paid on a day before today counts no more from now on. */
    payDayOver(player: Player): void;
  }
}

/** Results that the player may not have heard: he wasn't there, his line was dead, or his game slept and dropped them. */
const unheardOf = area('paidUnheard', () => ({ results: [] as Answers[90202][] }));

/** Orders that the publisher hasn't told of yet. */
const ordersOf = area('orders', () => ({ next: 1, open: {} as Record<string, { id: number; num: number }> }));

/** The price in NT$, counted in cents so that no fraction is lost. */
export const priceOf = (good: RowOf<'shopItem'>, num: number): number =>
  Math.ceil(Math.round((row('payItem', good.payId ?? 0)?.money ?? 0) * num * 100) / 100);

/** The good that the player can buy for money under this number now. */
export function moneyGood(player: Player, id: number, num: number): RowOf<'shopItem'> {
  const good = row('shopItem', id);
  if (!good?.payId) return player.refuse('商品不存在');
  const { isOnOffer } = player.world.remotes.find('paidGoods', id) ?? {};
  if (isOnOffer && (num > 1 || !isOnOffer(player))) player.refuse('禮包已購買或已過期');
  checkLimit(player, good, num);
  return good;
}

const isLeft = (player: Player, good: RowOf<'shopItem'>, num: number) =>
  player.world.remotes.find('paidGoods', good.id!)?.isOnOffer?.(player) !== false &&
  (!good.limitBuy || boughtNow(player, good) + num <= good.limitBuy);

/** Keeps a purchase until the publisher says that it was paid. Gives the order's number. */
export function openOrder(player: Player, id: number, num: number): string {
  const orders = ordersOf(player);
  const orderId = `${player.profile.id}-${orders.next++}`;
  orders.open[orderId] = { id, num };
  return orderId;
}

/** The order that the player has opened last, and not paid. */
export const lastOrder = (player: Player): string | undefined => Object.keys(ordersOf(player).open).at(-1);

/** The publisher has the money: the buyer gets his goods, once, whether he is online or not. */
export function settleOrder(world: World, orderId: string) {
  world.step(() => {
    const buyer = world.roles.find((role) => Object.hasOwn(ordersOf(role).open, orderId));
    if (!buyer) throw new Error('訂單不存在');
    const { open } = ordersOf(buyer);
    const { id, num } = open[orderId];
    delete open[orderId];
    credit(buyer, needRow('shopItem', id), num);
  });
}

/** What was paid on another day counts no more. */
export function renewTodayRecharge(player: Player) {
  const { activityData } = player.profile;
  const { clock } = player.world;
  if (clock.isToday(activityData.todayRechargeRefreshTime ?? 0)) return;
  did('payDayOver', player);
  Object.assign(activityData, {
    todayRecharge: 0,
    todayRechargeRefreshTime: clock.now(),
    todayFirstRechargeReceives: [],
  });
}

/** Hands out what was paid for, and everything that follows from having paid. */
export function credit(player: Player, good: RowOf<'shopItem'>, num: number) {
  const { profile, bag } = player;
  const price = priceOf(good, num);
  const paid = player.world.remotes.find('paidGoods', good.id!);
  const isLate = !!paid?.isRight && !isLeft(player, good, num);
  if (isLate) payBack(player, good, num);
  else {
    // What was on offer is shown in a popup, and needs no floating tips.
    bag.give(awardsOf(good, num), !!paid?.isOnOffer);
    countPurchase(player, good, num);
    sendShop(player, good.type!, good.subType);
    paid?.sold(player, num);
  }

  renewTodayRecharge(player);
  const { todayRecharge = 0, totalRecharge = 0 } = profile.activityData;
  const totals = { todayRecharge: todayRecharge + price, totalRecharge: totalRecharge + price };
  Object.assign(profile.activityData, totals);
  bag.give([{ id: VIP_EXPERIENCE, num: price * EXPERIENCE }], true);
  const reached = rowsOf('vip').findLast(({ exp = 0 }) => exp <= bag.count(VIP_EXPERIENCE));
  profile.vip = Math.max(profile.vip, reached?.id ?? 0);
  for (const { type = 0, money = 0 } of rowsOf('firstRecharge')) {
    if (totals.totalRecharge >= money) profile.firstRechargeTimes[type] ??= player.world.clock.now();
  }

  player.push(TOTALS, totals);
  player.push(VIP_LEVEL, { vip: profile.vip });
  player.push(FIRST_TIMES, { ...profile.firstRechargeTimes });
  did('paid', player, price);
  tell(player, { code: 1, msg: isLate ? '儲值成功，仙玉已寄至信箱' : '儲值成功', templateId: good.id });
}

function tell(player: Player, result: Answers[90202]) {
  forgetHeard(player);
  unheardOf(player).results.push(result);
  player.isHeard = false;
  player.push(PAID, result);
}

/** Whoever has sent anything since has heard them. */
export function forgetHeard(player: Player) {
  if (player.isHeard) unheardOf(player).results = [];
}

/** Tells who comes back how his payments have ended meanwhile. */
export function tellUnheard(player: Player) {
  forgetHeard(player);
  for (const result of unheardOf(player).results) player.push(PAID, result);
  player.isHeard = false;
}

/** A letter with the buyer's money's worth. */
function payBack(player: Player, good: RowOf<'shopItem'>, num: number) {
  const title = good.name!;
  sendLetter(player, {
    title,
    content: `你的付款到帳時，${title}已經無法購買。所付的金額已換成仙玉，隨信送上。`,
    attachment: [{ id: TOKEN, num: priceOf(good, num) }],
  });
}
