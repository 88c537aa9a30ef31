import { chance } from '@/engine/time/sources';
import type { GoldenHouseAward, GoldenHouseRecord, PoolWin } from '@/model/meta/activity/GoldenHouseData';
import { int } from '../../game/args';
import { residents } from '../../game/neighbours';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import type { World } from '../../game/World';
import { copper, goods, jade } from '../circle/goods';
import { type Pack, packRecords, renewalOf } from '../circle/packs';
import { cardOf } from '../warrior/heroes';
import { areaActivity, Ladder, Wares } from './blocks';

const [POOL, DRAWN, HOUSE, SOLD, DAY_BEGAN, CHOSEN, TAKEN] = [44100, 44101, 44102, 44104, 44106, 44107, 44108] as const;
const TICKET = 34800001;
const tickets = (num: number) => goods(TICKET, num);

const FIRST_POOL = 20_000;
/** What a draw adds to the pool, which never holds more than six digits can show. */
const GROWTH = 20;
const MOST = 999_999;
const WHOLE = 100;
const RECORDS = 20;
const COUNTS = [1, 10];
const BIG = 1;
const [BIG_HORN, POOL_HORN] = [34001, 34002];

interface Cell extends GoldenHouseAward {
  /** How often it comes, beside the others. */
  weight: number;
}

const usual = (award: Goods, weight = 10) => ({ award, weight });
const share = (boxRate: number, weight: number) => ({ award: jade(1), boxRate, weight, hornId: POOL_HORN });

/** From the upper right corner on, clockwise. */
const cells: Cell[] = [
  share(5, 4),
  usual(copper(8000)),
  usual(goods(32000002, 10)),
  usual(goods(34000023, 5)),
  share(30, 1),
  usual(goods(32400011, 5)),
  usual(jade(60), 6),
  usual(goods(32000003, 3)),
  share(WHOLE, 0.2),
  usual(copper(20_000), 8),
  usual(goods(34000022, 2)),
  usual(goods(32400012, 3)),
  { award: null, weight: 0.6, bigAwardType: BIG, hornId: BIG_HORN },
  usual(goods(34000020, 1), 6),
  usual(goods(33600005, 5)),
  usual(jade(120), 4),
].map((cell, i) => ({ id: i + 1, bigAwardType: 0, boxRate: 0, hornId: 0, ...cell }));

const bigAwards = [
  goods(cardOf(227), 1),
  goods(140100001, 1),
  jade(3888),
  goods(34000021, 20),
  goods(32200002, 2),
  goods(34500001, 20),
  goods(34000009, 30),
  goods(32000003, 80),
  goods(33600005, 60),
  goods(32400012, 60),
  goods(34000020, 15),
  copper(500_000),
].map((award, i) => ({ id: 101 + i, award }));

const house = areaActivity(1009);

const poolOf = house.shared('goldenHouse', () => ({
  boxNum: FIRST_POOL,
  winner: residents[3].name,
  won: 86_420,
  records: [5, 9, 14].map((i): PoolWin => recordOf(i, 1000 + i * 37)),
}));

/** One who has played for long has drawn some times, and has taken the first stage. */
const drawsOf = house.area('goldenHouse', (player) => ({
  count: house.isPractised(player) ? 12 : 0,
  bigAward: 0,
  /** The cell that comes next. Set by hand. */
  next: 0,
}));

const stages = new Ladder(house, 'goldenHouseStages', {
  rungs: [
    { id: 1, need: 5, awards: [tickets(1)] },
    { id: 2, need: 10, awards: [jade(60)] },
    { id: 3, need: 20, awards: [tickets(3)] },
    { id: 4, need: 40, awards: [goods(32000003, 10)] },
    { id: 5, need: 70, awards: [tickets(8)] },
    { id: 6, need: 110, awards: [jade(800)] },
    { id: 7, need: 160, awards: [goods(34500001, 5)] },
  ],
  measure: (player) => drawsOf(player).count,
  lapses: 8111,
});

const wares: Pack[] = [
  { id: 1, desc: '迎門禮', awards: [tickets(1), copper(3000)], limit: 1, per: 'day' },
  { id: 2, desc: '小金袋', awards: [tickets(2)], costs: [jade(160)], limit: 5, per: 'day' },
  { id: 3, desc: '大金袋', awards: [tickets(10), copper(20_000)], costs: [jade(760)], limit: 3 },
  { id: 4, desc: '金磚', awards: [tickets(12), jade(60)], shopItem: 8411, limit: 5 },
  { id: 5, desc: '金匣', awards: [tickets(30), jade(300)], shopItem: 8412, limit: 3 },
  { id: 6, desc: '金箱', awards: [tickets(80), jade(980)], shopItem: 8413, limit: 2 },
  { id: 7, desc: '散財囊', awards: [tickets(1)], costs: [copper(60_000)], limit: 2 },
];
const packs = new Wares<Pack>(house, 'goldenHousePacks', {
  wares,
  sold(player, { templateId: id, bought: buyCount }) {
    player.push(SOLD, { id, buyCount, refreshTime: renewalOf(player, wares.find((one) => one.id === id)!) });
  },
});

function recordOf(resident: number, awardCount: number): PoolWin {
  const { profileId, name: profileName } = residents[resident % residents.length];
  return { profileId, profileName, awardCount };
}

function houseOf(player: Player): GoldenHouseRecord {
  const { boxNum, winner, won, records } = poolOf(player.world);
  const { count, bigAward } = drawsOf(player);
  return {
    awardList: cells.map(({ weight, ...cell }) => cell),
    bigAwardList: bigAwards,
    selectBigAwardId: bigAward,
    lotteryCount: count,
    progressList: stages
      .records(player)
      .map(({ templateId: id, need, awards: [award] }) => ({ id, count: need, award })),
    progressReceiveds: stages.of(player).taken,
    giftList: packRecords(player, packs, wares),
    boxNum,
    refreshTime: player.world.clock.now(),
    bigAwardProfileName: winner,
    bigAwardNum: won,
    recordList: records,
  };
}

/** Somebody's draw fills the pool, and may win a share of it. */
function drawFromPool(world: World, { boxRate }: Cell, who: Omit<PoolWin, 'awardCount'>): PoolWin | null {
  const pool = poolOf(world);
  pool.boxNum = Math.min(MOST, pool.boxNum + GROWTH);
  if (!boxRate) return null;
  const win = { ...who, awardCount: Math.floor((pool.boxNum * boxRate) / WHOLE) };
  pool.records = [...pool.records, win].slice(-RECORDS);
  if (boxRate < WHOLE) pool.boxNum -= win.awardCount;
  else Object.assign(pool, { boxNum: FIRST_POOL, winner: win.profileName, won: win.awardCount });
  return win;
}

/** Who has drawn himself hears of the pool's amount with his draw. */
function tellOfPool(world: World, recordList: PoolWin[], drawer: Player | null = null) {
  const { boxNum, winner: profileName, won: bigBoxNum } = poolOf(world);
  const change = { profileName, bigBoxNum, recordList };
  for (const player of world.online) {
    if (player !== drawer) player.push(POOL, { ...change, boxNum, refreshTime: world.clock.now() });
    else if (recordList.length) player.push(POOL, change);
  }
}

function pickCell(): Cell {
  let place = chance() * cells.reduce((sum, { weight }) => sum + weight, 0);
  return cells.find(({ weight }) => (place -= weight) < 0) ?? cells[1];
}

house.on({
  join(player) {
    if (house.isPractised(player)) stages.of(player).taken = [1];
  },
});

/** The golden house: a ring of awards around a pool that everybody fills. */
export default remote({
  activities: [house],
  paidGoods: packs.paidGoods,
  playerOwns: { [TICKET]: 30 },
  daily: (player) => player.push(DAY_BEGAN, null),

  today: [
    ['buyGift', 1],
    ['receiveProgressAward', 2],
  ],

  methods: {
    getGoldenHouseData: (player) => player.push(HOUSE, houseOf(player)),

    lottery: takes([int], (player, count) => {
      const { world, profile } = player;
      const draws = drawsOf(player);
      house.need(player);
      if (!COUNTS.includes(count)) player.refuse('抽獎次數不正確');
      const big = bigAwards.find(({ id }) => id === draws.bigAward) ?? player.refuse('請選擇大獎');
      player.bag.take([tickets(count)]);
      const drawn = Array.from({ length: count }, (_, i) => (!i && cells[draws.next - 1]) || pickCell());
      const who = { profileId: profile.id, profileName: profile.name };
      const wins = drawn.map((cell) => drawFromPool(world, cell, who));
      const awardItems = drawn.map(({ award }, i) => (wins[i] ? jade(wins[i].awardCount) : (award ?? big.award)));
      draws.count += count;
      draws.next = 0;
      player.bag.give(awardItems, true);
      tellOfPool(
        world,
        wins.flatMap((win) => win ?? []),
        player,
      );
      player.push(DRAWN, {
        lotteryCount: draws.count,
        boxNum: poolOf(world).boxNum,
        lotteryTime: world.clock.now(),
        templateIds: drawn.map(({ id }) => id),
        awardItems,
      });
    }),

    selectBigAwardId: takes([int], (player, id) => {
      house.need(player);
      if (!bigAwards.some((one) => one.id === id)) player.refuse('獎勵不存在');
      drawsOf(player).bigAward = id;
      player.push(CHOSEN, id);
    }),

    receiveProgressAward: takes([int], (player, id) => {
      stages.claim(player, id);
      player.push(TAKEN, id);
    }),

    buyGift: takes([int], (player, id) => packs.buy(player, id)),
  },

  switches: {
    '黃金屋下次抽中 (第幾格)': (player, value) => {
      drawsOf(player).next = Math.min(cells.length, Math.max(1, Math.floor(Number(value)) || 1));
    },
  },
  worldSwitches: {
    /** Each tenth of their draws wins a share. */
    '俠士們在黃金屋抽獎 (次數)': (world, value) => {
      const count = Math.min(1000, Math.max(1, Math.floor(Number(value)) || 10));
      const wins = Array.from({ length: count }, (_, i) => {
        const { profileId, profileName } = recordOf(i, 0);
        return drawFromPool(world, cells[i % 10 ? 1 : 0], { profileId, profileName });
      });
      tellOfPool(
        world,
        wins.flatMap((win) => win ?? []),
      );
    },
  },
});
