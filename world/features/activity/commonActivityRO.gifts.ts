/*
 * Hands out goods that are sold or given in small daily portions: free packs, discounts, deals by
 * level, gifts for videos and awards for the day's payments. The packs, discounts and deals rest
 * on the shop's purchase counts, which decide what may still be taken, so whatever gives a good
 * also counts it. Videos keep their own record of takes and of the last time, and the awards for
 * payments keep lists of claimed ids in the profile. What was earned by paying but not claimed is
 * sent by letter when the payment day ends.
 */
import { MONEY_SHOP } from '@/conf/goods';
import { DAY } from '@/utils/spans';
import { flag, int, optional } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { RowOf } from '../../game/sheet';
import { each } from '../../game/today';
import { row, rowsOf } from '../../sheets';
import { sendRest } from '../mail/letters';
import { awardsOf, boughtNow, checkLimit, countPurchase, recordOf, sendShop } from '../shop/purchases';
import { takenToday, videosOf } from '../shop/videos';
import { activity } from './blocks';

const FREE_PACK_TAKEN = 46401;
const DISCOUNTS_BOUGHT = 46402;
const ALL_DISCOUNTS_BOUGHT = 46403;
const DEALS_TAKEN = 46404;
const VIDEO_GIFT_TAKEN = 46405;
const VIDEO_COUNT_TAKEN = 46406;
const TODAY_RECHARGE_TAKEN = 46211;

const DISCOUNTS = 11;
const ALL_DEALS = 2427;
/** Between two videos. */
const PAUSE = 10_000;

/** While it runs, goods are paid in place of watching. */
const videoSale = activity(3011);

/** The good behind each of the day's deals, for who was on that level when the day began. */
const dealsOf = ({ profile }: Player) =>
  rowsOf('dailyDealGift').map(({ id, goods = [] }) => {
    // Taking the level from the day's beginning keeps a deal from changing when the player levels
    // up. With entries for levels 1, 20 and 40, a player who began at 25 gets the one for 20. The
    // entries must rise by level, and the first must be within reach of everyone.
    const level = profile.activityData.todayLoginlLevel ?? profile.level;
    return { id, good: row('shopItem', goods.findLast((one) => one.level <= level)!.shopItem)! };
  });

type Deal = ReturnType<typeof dealsOf>[number];

/**
 * Needs at least one deal, since the first one's subType names the part of the shop that is sent
 * back.
 */
function takeDeals(player: Player, deals: Deal[]) {
  for (const { good } of deals) {
    player.bag.give(awardsOf(good, 1), true);
    countPurchase(player, good, 1);
  }
  sendShop(player, MONEY_SHOP, deals[0].good.subType);
  player.push(
    DEALS_TAKEN,
    deals.map(({ id }) => id),
  );
}

const discounts = () => rowsOf('shopItem').filter(({ subType }) => subType === DISCOUNTS);

function buyDiscount(player: Player, good: RowOf<'shopItem'>) {
  player.bag.give(awardsOf(good, 1), true);
  countPurchase(player, good, 1);
}

function buyDiscounts(player: Player) {
  // Skips what is already bought, so a second run gives nothing twice.
  for (const good of discounts()) if (!boughtNow(player, good)) buyDiscount(player, good);
}

/** Packs that are bought directly, the discount and the deals of the day, and gifts for videos. */
export default remote({
  today: [buyDiscounts, ...each('noMoneyDirectBuyGift', [2101, 2201, 2301]), ['receiveFreeDailyDealGift', 1]],

  methods: {
    /** A pack among those for money that is free. */
    noMoneyDirectBuyGift: takes([int], (player, id) => {
      const good = row('shopItem', id);
      const { isOnOffer } = player.world.remotes.find('paidGoods', id) ?? {};
      // Free means neither a payId nor an item to consume. A purchase limit is required too, since
      // nothing else would end the taking of a pack that costs nothing.
      if (!good?.limitBuy || good.payId || good.consumeItem) return player.refuse('商品不存在');
      // Only a plain false refuses. A pack without an entry in paidGoods, or without the test,
      // gives undefined here and passes.
      if (isOnOffer?.(player) === false) player.refuse('禮包已購買或已過期');
      checkLimit(player, good, 1);
      player.bag.give(awardsOf(good, 1), true);
      countPurchase(player, good, 1);
      sendShop(player, good.type!, good.subType);
      player.push(FREE_PACK_TAKEN, id);
    }),

    receiveFreeDailyDealGift: takes([int], (player, id) => {
      const deal = dealsOf(player).find((one) => one.id === id);
      if (!deal || deal.good.payId) return player.refuse('商品不存在');
      // The limit is checked here because takeDeals gives and counts without asking.
      checkLimit(player, deal.good, 1);
      takeDeals(player, [deal]);
    }),

    /** `pays`: with a voucher, in place of watching. `hasWatched`: before the sale began. */
    receiveMovieGift: takes([int, flag, optional(flag, false)], (player, id, pays, hasWatched) => {
      const {
        awards = [],
        receiveCount = 0,
        consumes,
        movieConsumes,
      } = row('movieGift', id) ?? player.refuse('禮包不存在');
      const { world, bag, profile } = player;
      const [videos, now, taken] = [videosOf(player), world.clock.now(), takenToday(player, id)];
      if (taken >= receiveCount) player.refuse('今日次數已用完');
      // Three ways lead to the gift, tried in this order: the voucher goods, the sale's price, or
      // the wait since the last video. The wait applies only where nothing is paid: after a video
      // at 50,000 the next is refused until 60,000.
      if (pays) bag.take(movieConsumes!);
      else if (videoSale.isOn(world) && !hasWatched) bag.take(consumes!);
      else if (now < videos.last + PAUSE) player.refuse('請稍後再觀看');
      // The new count builds on the number taken today, not on the stored one, and the limit above
      // was checked against that same number.
      videos.gifts[id] = { receiveCount: taken + 1, receivedTime: now };
      videos.last = now;
      profile.commonData.movieCount = (profile.commonData.movieCount ?? 0) + 1;
      bag.give(awards, true);
      player.push(VIDEO_GIFT_TAKEN, id);
    }),

    onReceiveCount: takes([int], (player, id) => {
      const { commonData, level } = player.profile;
      const { movieCount = 0, movieCountReceived = [] } = commonData;
      // Just one row is open at a time, the last whose level is reached: with rows for 10, 20 and
      // 40, a player of level 30 can claim only the one for 20. This relies on the rows rising by
      // level.
      const own = rowsOf('movieGiftCount').findLast((one) => one.level! <= level);
      if (own?.id !== id) return player.refuse('獎勵不存在');
      if (movieCountReceived.includes(id)) player.refuse('獎勵已領取');
      if (movieCount < own.count!) player.refuse('觀看次數不足');
      // A fresh list is stored, as the default one does not belong to the profile.
      commonData.movieCountReceived = [...movieCountReceived, id];
      player.bag.give(own.awards!, true);
      player.push(VIDEO_COUNT_TAKEN, id);
    }),

    receiveTodayFirstRechargeAward: takes([int], (player, id) => {
      const { activityData } = player.profile;
      const { todayRecharge = 0, todayFirstRechargeReceives = [] } = activityData;
      const { grade = 0, awards = [] } = row('todayFirstRecharge', id) ?? player.refuse('獎勵不存在');
      if (todayFirstRechargeReceives.includes(id)) player.refuse('獎勵已領取');
      // The first test matters for a row whose grade is 0 or left out, which would otherwise pay
      // somebody who has paid nothing today.
      if (!todayRecharge || todayRecharge < grade) player.refuse('獎勵尚未達成');
      activityData.todayFirstRechargeReceives = [...todayFirstRechargeReceives, id];
      player.bag.give(awards, true);
      player.push(TODAY_RECHARGE_TAKEN, id);
    }),
  },

  deeds: {
    payDayOver(player) {
      const { todayRecharge = 0, todayFirstRechargeReceives: taken = [] } = player.profile.activityData;
      const awards = rowsOf('todayFirstRecharge').flatMap(({ id, grade = 0, awards = [] }) =>
        todayRecharge >= grade && !taken.includes(id) ? awards : [],
      );
      // Grades of 0 pass the filter above even without a payment, so the letter is sent only if
      // something was paid.
      if (todayRecharge) sendRest(player, '今日儲值', awards, true);
    },
  },

  paidGoods: {
    [ALL_DEALS]: {
      isRight: true,
      // The bundle is off once any deal that costs money was bought singly. A free deal taken
      // earlier doesn't matter, and the sale then leaves it out.
      isOnOffer: (player) => dealsOf(player).every(({ good }) => !good.payId || !boughtNow(player, good)),
      sold: (player) =>
        takeDeals(
          player,
          dealsOf(player).filter(({ good }) => !boughtNow(player, good)),
        ),
    },
  },

  switches: {
    每日特惠買下一件(player) {
      const good = discounts().find((one) => !boughtNow(player, one)) ?? player.refuse('今日特惠已全部購買');
      buyDiscount(player, good);
      player.push(DISCOUNTS_BOUGHT, [recordOf(player, good)]);
    },
    每日特惠全部買下(player) {
      buyDiscounts(player);
      player.push(ALL_DISCOUNTS_BOUGHT, player.world.clock.now() - DAY);
    },
  },
});
