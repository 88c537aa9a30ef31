/*
 * Sells gifts for SILK_KNOT on five floors that open as a player's total spending grows. A
 * purchase passes the floor check, then goes to the shared Wares, which calls back when something
 * is sold; the callback adds the price to the total and sends the new record. Opening a floor
 * costs nothing in itself, as only the running total is compared. Whatever currency is left is
 * removed when the player leaves the activity.
 */
import { count, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { activity, Wares } from '../activity/blocks';
import { copper, flowers, goods, HAMMER, jade, SILK_KNOT } from './goods';

const [STATE, TRADED] = [65711, 65712] as const;
/** One who has played for long is one purchase short of the second floor. */
const PRACTISED = 100;
/** What must be spent in all before each floor opens. */
const FLOORS = [0, 120, 400, 1000, 2000];

const fair = activity(6017);

/**
 * Ids join floor and place, so the second gift on floor 3 is 302. A floor therefore has room for
 * 99 places.
 */
const gift = (floor: number, place: number, name: string, award: Goods, price: number, limit = 0) => ({
  id: floor * 100 + place,
  floor,
  name,
  awards: [award],
  costs: [goods(SILK_KNOT, price)],
  limit,
});

const gifts = [
  gift(1, 1, '漠北銅錢', copper(5000), 20),
  gift(1, 2, '西域靈玉', jade(20), 30, 12),
  gift(1, 3, '江南燈花', flowers(10), 25, 20),
  gift(1, 4, '小金錘', goods(HAMMER, 1), 40, 5),
  gift(2, 1, '崑崙雪玉', jade(60), 80, 10),
  gift(2, 2, '蜀中丹砂', goods(32000002, 3), 60, 10),
  gift(2, 3, '海外奇香', goods(34000020, 4), 50, 10),
  gift(3, 1, '天山玄鐵', goods(32400011, 3), 90, 8),
  gift(3, 2, '南海明珠', goods(32000003, 2), 100, 8),
  gift(3, 3, '東瀛漆匣', goods(34000021, 3), 110, 8),
  gift(3, 4, '波斯金錘', goods(HAMMER, 5), 150, 3),
  gift(3, 5, '五嶽銅錢', copper(30_000), 80),
  gift(4, 1, '龍宮寶玉', jade(200), 200, 5),
  gift(4, 2, '瑤池仙釀', goods(34000022, 4), 220, 5),
  gift(4, 3, '隕星碎片', goods(32400012, 2), 240, 5),
  gift(5, 1, '青鋒寶匣', goods(30800011, 1), 800, 1),
  gift(5, 2, '長纓寶匣', goods(30800012, 1), 900, 1),
  gift(5, 3, '如意寶匣', goods(30800001, 1), 400, 2),
];

const spentOf = fair.area('festivalMerchant', (player) => ({ num: fair.isPractised(player) ? PRACTISED : 0 }));

const wares = new Wares(fair, 'festivalMerchantGifts', {
  wares: gifts,
  sold(player, { templateId, awards: awardList }) {
    const { awards, costs } = gifts.find(({ id }) => id === templateId)!;
    // The number bought is worked back from the goods handed over: 15000 copper from a gift of
    // 5000 means three, at 20 each, so 60 is added. This needs awardList to hold the full amount,
    // and each gift to have one award and one cost.
    spentOf(player).num += (costs[0].num * awardList[0].num) / awards[0].num;
    // The total is raised before the record is built, so a floor opened by this purchase is
    // already in the answer.
    player.push(TRADED, { ...recordOf(player), awardList });
  },
});

/**
 * The open floors are counted from the thresholds met: a total of 120 meets 0 and 120, which makes
 * 2, and 119 gives 1. The first threshold is 0, so the first floor is open from the start.
 */
const recordOf = (player: Player) => ({
  merchantConsume: spentOf(player).num,
  merchantReceiveds: Object.fromEntries(wares.records(player).map(({ templateId, bought }) => [templateId, bought])),
  merchantUnlockFloor: FLOORS.filter((need) => need <= spentOf(player).num).length,
});

function show(player: Player) {
  const isOn = fair.isOn(player.world);
  player.push(STATE, {
    ...recordOf(player),
    gifts: (isOn ? gifts : []).map(({ id, awards: [awardItem], costs: [consume], ...rest }) => ({
      templateId: id,
      awardItem,
      consume,
      ...rest,
    })),
    floors: (isOn ? FLOORS : []).map((need, i) => ({
      floor: i + 1,
      mainConsumeId: i ? 0 : SILK_KNOT,
      consume: need ? goods(SILK_KNOT, need) : null,
    })),
  });
}

fair.on({
  /** What wasn't spent goes with him. */
  leave(player) {
    // With none left the take is skipped, so no request for zero items is made.
    const num = player.bag.count(SILK_KNOT);
    if (num) player.bag.take([goods(SILK_KNOT, num)]);
  },
});

/** The travelling merchant. Its codes begin at 65711. */
export default remote({
  activities: [fair],
  playerOwns: { [SILK_KNOT]: 900 },

  methods: {
    getMerchantData: show,

    exchangeMerchant: takes([int, count], (player, id, num) => {
      fair.need(player);
      const ware = gifts.find((one) => one.id === id) ?? player.refuse('商品不存在');
      // Floors count from 1 and the list from 0, so a gift on floor 2 needs a total of 120. Price
      // and limit are left to wares.buy.
      if (FLOORS[ware.floor - 1] > spentOf(player).num) player.refuse('該層尚未解鎖');
      wares.buy(player, id, num);
    }),
  },
});
