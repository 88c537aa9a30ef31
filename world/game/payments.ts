import { row, rowsOf } from '../sheets';
import { area } from './area';
import type { Player } from './Player';
import type { RowOf } from './sheet';

/** What must have been paid in all, NT$, until a tier of the first payments counts. */
const TIERS: Record<number, number> = { 1: 0, 2: 300 };
const TOTALS = 1033;
const VIP_LEVEL = 1034;
const FIRST_TIMES = 1041;
const PAID = 90202;

/** VIP experience for one NT$. */
const EXPERIENCE = 10;

const vipOf = area('vip', ({ profile }) => ({ exp: row('vip', profile.vip)?.exp ?? 0 }));

/** What a paid good does besides giving its awards, by its shop item: a card begins, a pass opens. */
export const paidGoods = new Map<number, (player: Player, num: number) => void>();

/** The price in NT$, counted in cents so that no fraction is lost. */
export const priceOf = (good: RowOf<'shopItem'>, num: number): number =>
  Math.ceil(Math.round((row('payItem', good.payItem ?? 0)?.money ?? 0) * num * 100) / 100);

/** The good that is sold for money under this number. */
export function moneyGood(player: Player, id: number): RowOf<'shopItem'> {
  const good = row('shopItem', id);
  return good?.payItem ? good : player.refuse('商品不存在');
}

/** Hands out what was paid for, and everything that follows from having paid. */
export function credit(player: Player, good: RowOf<'shopItem'>, num: number) {
  const { profile, bag } = player;
  const price = priceOf(good, num);
  const awards = [...(good.awardItem ? [good.awardItem] : []), ...(good.otherAwards ?? [])];
  bag.give(awards.map((award) => ({ ...award, num: award.num * num })));
  paidGoods.get(good.id!)?.(player, num);

  const { todayRecharge = 0, totalRecharge = 0 } = profile.activityData;
  Object.assign(profile.activityData, {
    todayRecharge: todayRecharge + price,
    totalRecharge: totalRecharge + price,
  });
  const vip = vipOf(player);
  vip.exp += price * EXPERIENCE;
  profile.vip = rowsOf('vip').findLast(({ exp = 0 }) => exp <= vip.exp)?.id ?? 0;
  for (const [tier, needed] of Object.entries(TIERS)) {
    if (profile.activityData.totalRecharge >= needed) {
      profile.firstRechargeTimes[Number(tier)] ??= player.world.clock.now();
    }
  }

  player.push(TOTALS, { ...profile.activityData });
  player.push(VIP_LEVEL, { vip: profile.vip });
  player.push(FIRST_TIMES, { ...profile.firstRechargeTimes });
  player.push(PAID, { code: 1, msg: '儲值成功' });
}
