import { count, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import type { World } from '../../game/World';
import { areaActivity, Wares } from '../activity/blocks';
import { charms, copper, goods, jade, TEAM_TOKEN } from './goods';
import { type Pack, packRecords, renewalOf } from './packs';

const PACK_BOUGHT = 5501;
const AWARD_BOUGHT = 5502;
const RENEWED = 5503;
const ALL = 5504;
const SALES = 5505;

const DAYS = 7;
const LIMIT = 5;
/** Who has bought before any player came. */
const FIRST_SALES = 36;
/** From how many sales on each price holds. */
const STEPS = [0, 50, 200];

type Offer = [award: Goods[], prices: [number, number, number]];
/** By type, for each day in turn: paid with charms, and with jade. */
const offers: Offer[][] = [
  [
    [
      [goods(32000003, 2), copper(20_000)],
      [12, 10, 8],
    ],
    [
      [goods(34000020, 6), goods(32000002, 10)],
      [15, 12, 9],
    ],
    [
      [goods(32400012, 1), copper(40_000)],
      [20, 16, 12],
    ],
    [
      [goods(34000021, 2), goods(32000002, 10)],
      [24, 20, 15],
    ],
  ],
  [
    [
      [goods(32400011, 5), copper(50_000)],
      [120, 100, 80],
    ],
    [
      [goods(32000003, 5), goods(34000020, 3)],
      [150, 120, 90],
    ],
    [
      [goods(34000021, 2), copper(80_000)],
      [240, 200, 150],
    ],
    [
      [goods(32400012, 2), goods(32000002, 20)],
      [300, 240, 180],
    ],
  ],
];
const priceIn = [charms, jade];

const awards = offers.flatMap((kinds, i) =>
  Array.from({ length: DAYS }, (_, day) => {
    const [awardList, prices] = kinds[day % kinds.length];
    return {
      id: (i + 1) * 100 + day + 1,
      type: i + 1,
      day: day + 1,
      limitCount: LIMIT,
      awardList,
      prices: prices.map((num, step) => ({ saleCount: STEPS[step], consume: priceIn[i](num) })),
    };
  }),
);

const work = areaActivity(1015);
const boughtOf = work.area('circleTeamWork', () => ({ counts: {} as Record<number, number> }));
const salesOf = work.shared('circleTeamWorkSales', () => ({ counts: {} as Record<number, number> }));
/** Ids end with the day. */
const saleCount = (world: World, id: number) =>
  salesOf(world).counts[id] ?? (id % 100 <= work.day(world) ? FIRST_SALES : 0);

const wares: Pack[] = [
  { id: 1, desc: '同心見面禮', awards: [charms(5), copper(5000)], limit: 1, per: 'day' },
  { id: 2, desc: '同心錢袋', awards: [charms(20)], costs: [jade(100)], limit: 3, per: 'day' },
  { id: 3, desc: '同心小包', awards: [charms(60), jade(60)], shopItem: 8521, limit: 3 },
  { id: 4, desc: '同心大包', awards: [charms(320), jade(300), goods(34000021, 2)], shopItem: 8522, limit: 3 },
];

const packs = new Wares<Pack>(work, 'circleTeamWorkPacks', {
  wares,
  sold(player, { templateId: id, bought: buyCount }) {
    const refreshTime = renewalOf(player, wares.find((one) => one.id === id)!);
    player.push(PACK_BOUGHT, { id, buyCount, refreshTime });
  },
});

function dataOf(player: Player) {
  const { counts } = boughtOf(player);
  return {
    awards: awards.map((award) => ({
      ...award,
      boughtCount: counts[award.id] ?? 0,
      saleCount: saleCount(player.world, award.id),
    })),
    gifts: packRecords(player, packs, wares),
  };
}

/** Everybody sees the price fall. */
function sell(world: World, id: number, num: number) {
  salesOf(world).counts[id] = saleCount(world, id) + num;
  for (const player of world.online) player.push(SALES, [{ id, saleCount: saleCount(world, id) }]);
}

work.on({ login: (player) => player.push(RENEWED, dataOf(player)) });

/** An award a day, which gets cheaper the more of it are sold to all. */
export default remote({
  activities: [work],
  paidGoods: packs.paidGoods,
  playerOwns: { [TEAM_TOKEN]: 60 },

  methods: {
    getCircleTeamWorkData: (player) =>
      player.push(ALL, work.isOn(player.world) ? dataOf(player) : { awards: [], gifts: [] }),

    buyTeamWorkAward: takes([int, count], (player, id, num) => {
      work.need(player);
      const { world, bag } = player;
      const award = awards.find((one) => one.id === id) ?? player.refuse('商品不存在');
      const { counts } = boughtOf(player);
      const boughtCount = (counts[id] ?? 0) + num;
      if (award.day !== work.day(world)) player.refuse('今日不出售該商品');
      if (boughtCount > award.limitCount) player.refuse('購買次數不足');
      const { consume } = award.prices.findLast((price) => saleCount(world, id) >= price.saleCount)!;
      bag.take([{ id: consume.id, num: consume.num * num }]);
      bag.give(
        award.awardList.map((one) => ({ id: one.id, num: one.num * num })),
        true,
      );
      counts[id] = boughtCount;
      sell(world, id, num);
      player.push(AWARD_BOUGHT, { templateId: id, boughtCount, saleCount: saleCount(world, id) });
    }),

    buyGift: takes([int], (player, id) => packs.buy(player, id)),
  },

  worldSwitches: {
    '居民購買同心獎勵 (數量)'(world, value) {
      for (const { id, day } of awards) if (day === work.day(world)) sell(world, id, Number(value) || 20);
    },
  },
});
