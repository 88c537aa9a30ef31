/*
 * Runs a hunt in which each player throws firecrackers at a ladder of beasts of his own. A throw
 * takes the item, strikes once per bang, gives the spoils, stores the new floor in the ranking and
 * may turn the beast weak or let it get up again. The player's own floor opens the stage awards,
 * while the sum of the ranked floors opens the total awards. The manes won this way pay for the
 * exchange, where jade can fill a gap.
 */
import { JADE } from '@/conf/goods';
import { chance } from '@/engine/time/sources';
import type { Beast } from '@/model/meta/festival/Beast';
import { flag, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { activity, Ladder, Ranking, Wares } from '../activity/blocks';
import { about, begun, ladder, strike } from './beasts';
import { BANGERS, copper, flowers, goods, jade, MANE } from './goods';
import { packShop } from './packShop';

const [BEASTS, STAGE_AWARDS, TOTAL_AWARDS, ATTACK, HIT] = [65801, 65802, 65803, 65804, 65805] as const;
const [STAGE_TAKEN, TOTAL_TAKEN, RANKS] = [65806, 65807, 65808] as const;
const [PACKS, PACK_SOLD, EXCHANGES, EXCHANGED, REMINDED] = [65410, 65414, 65415, 65416, 65417] as const;

const raid = activity(6019);

const beasts = ladder(
  600,
  ['赤鬃年獸', '青鱗年獸', '墨角年獸', '紫電年獸', '金瞳年獸'].map((name, i) => ({ name, assets: 625101 + i })),
);

/** What each kind of firecracker does with one bang, and how often it bangs. */
const bangs: Record<number, { hurt: number; times: number }> = Object.fromEntries(
  BANGERS.map((id, i) => [id, { hurt: [140, 260, 520][i], times: i + 1 }]),
);
/**
 * A standing beast takes double damage from one throw in five on average; a weak one takes it from
 * every throw.
 */
const CRITICAL = { rate: 2, chance: 0.2 };
const THROWS_TO_WEAKNESS = 10;
/**
 * Serves both as the odds in stagger that a chase goes on and as the figure the client is shown,
 * so the two agree.
 */
const COMBO_RATE = 0.5;

/**
 * begun supplies the floor and hp. While the beast stands, throws counts up; while it is weak,
 * combo does.
 */
const huntOf = raid.area('festivalBeast', () => ({
  ...begun(beasts),
  /** Throws since it got up. */
  throws: 0,
  weak: false,
  combo: 0,
}));

const ranking = new Ranking(raid, 'festivalBeast', {
  title: '討伐年獸',
  top: 28,
  awards: [
    { upTo: 1, awards: [jade(800), flowers(300)] },
    { upTo: 3, awards: [jade(500), flowers(200)] },
    { upTo: 10, awards: [jade(300), flowers(100)] },
    { upTo: 50, awards: [jade(100), flowers(50)] },
  ],
});

/**
 * Adds up the scores that the ranking lists, so a kill counts here only after ranking.set has
 * stored the new floor.
 */
const totalOf = (player: Pick<Player, 'world' | 'server'>) =>
  ranking.list(player).reduce((sum, { score }) => sum + score, 0);

const rung = (id: number, need: number, ...awards: Goods[]) => ({ id, need, awards });

const stages = new Ladder(raid, 'festivalBeastStages', {
  rungs: [
    rung(1, 2, flowers(20)),
    rung(2, 5, jade(60)),
    rung(3, 10, goods(32000003, 3)),
    rung(4, 18, jade(200)),
    rung(5, 30, goods(32400012, 5)),
  ],
  // Read from the hunt itself and not from the ranking, so the stage awards depend on this player
  // alone.
  measure: (player) => huntOf(player).floor,
});

const totals = new Ladder(raid, 'festivalBeastTotals', {
  rungs: [
    rung(1, 100, flowers(20)),
    rung(2, 300, jade(60)),
    rung(3, 600, goods(34000021, 5)),
    rung(4, 900, jade(120)),
    rung(5, 1400, goods(32000003, 5)),
    rung(6, 2000, jade(300)),
  ],
  measure: totalOf,
});

/**
 * Manes grow by one with every fifth id, and copper comes only with ids divisible by three. Beast
 * 5 leaves 2 manes and no copper; beast 15 leaves 4 manes and 5000 copper.
 */
const spoilsOf = ({ id }: Beast): Goods[] => [
  goods(MANE, 1 + Math.floor(id / 5)),
  ...(id % 3 ? [] : [copper(2000 + 200 * id)]),
];

function showBeasts(player: Player) {
  const { floor, hp } = huntOf(player);
  // Outside the run the list is empty, but the floor and hp are still sent.
  player.push(BEASTS, { beasts: raid.isOn(player.world) ? beasts : [], monsterFloor: floor, monsterHp: hp });
}

function showAttack(player: Player) {
  const { weak, combo } = huntOf(player);
  player.push(ATTACK, { items: BANGERS, weak, comboCount: combo, comboRate: COMBO_RATE });
}

function showStages(player: Player) {
  // Without a run no rungs are listed, though what was taken and the floor still go out.
  const records = raid.isOn(player.world) ? stages.records(player) : [];
  player.push(STAGE_AWARDS, {
    list: records.map(({ templateId: id, need: floor, awards }) => ({ id, floor, awards })),
    receiveds: [...stages.of(player).taken],
    monsterFloor: huntOf(player).floor,
  });
}

function showTotals(player: Player) {
  const records = raid.isOn(player.world) ? totals.records(player) : [];
  player.push(TOTAL_AWARDS, {
    list: records.map(({ templateId: id, need: totalFloor, awards }) => ({ id, totalFloor, awards })),
    receiveds: [...totals.of(player).taken],
    totalFloor: totalOf(player),
  });
}

/** Every tenth throw fells it. The first chase always earns another, later ones by luck; then it gets up. */
function stagger(player: Player): boolean {
  // Returns whether the weakness changed with this throw, in either direction. It runs after the
  // blows, so the tenth throw itself still strikes a standing beast and the eleventh is the first
  // to profit.
  const hunt = huntOf(player);
  if (!hunt.weak) {
    // Throws one to nine end here; the tenth makes the count 10 and goes on.
    if (++hunt.throws < THROWS_TO_WEAKNESS) return false;
    Object.assign(hunt, { weak: true, combo: 0 });
    return true;
  }
  // The first chase leaves before any luck is drawn. From the second on, a draw below 0.5 keeps
  // the beast down; otherwise all counters go back to zero and ten new throws are needed.
  if (++hunt.combo === 1 || chance() < COMBO_RATE) return false;
  Object.assign(hunt, { weak: false, combo: 0, throws: 0 });
  return true;
}

function throwBanger(player: Player, itemId: number) {
  raid.need(player);
  // An item that is no firecracker is refused before anything leaves the bag.
  const { hurt, times } = bangs[itemId] ?? player.refuse('請選擇要使用的爆竹');
  player.bag.take([goods(itemId, 1)]);
  const hunt = huntOf(player);
  const before = hunt.floor;
  // Decided once for the whole throw, so all its bangs share the rate. The second kind against a
  // weak beast strikes twice, each blow starting from 260 * 2 = 520.
  const rate = hunt.weak || chance() < CRITICAL.chance ? CRITICAL.rate : 1;
  // The blows fall one after another on the same hunt, so each meets what the one before has left,
  // and a single throw can fell a beast and go on to the next.
  const hurtList = Array.from({ length: times }, () => {
    const blow = about(hurt * rate);
    const killAwards = strike(hunt, beasts, blow, spoilsOf);
    return killAwards.length ? { hurt: blow, killAwards } : { hurt: blow };
  });
  // The spoils of all bangs are given together; blows without a kill add nothing.
  player.bag.give(
    hurtList.flatMap(({ killAwards = [] }) => killAwards),
    true,
  );
  // Must follow the blows, because both the rank and the total awards are read from this score.
  ranking.set(player, hunt.floor);
  const changeWeak = stagger(player);
  // The combo is read after stagger, so a beast that has just got up is reported with a combo of
  // 0.
  player.push(HIT, {
    monsterFloor: hunt.floor,
    monsterHp: hunt.hp,
    kill: hunt.floor > before,
    comboCount: hunt.combo,
    comboRate: COMBO_RATE,
    rate,
    hurtList,
    fireItemId: itemId,
    changeWeak,
  });
}

const packs = packShop(
  'festivalBeastPacks',
  raid,
  [
    { id: 21, desc: '驅獸小禮', awards: [goods(BANGERS[0], 5)], limit: 1, per: 'day' },
    {
      id: 22,
      desc: '爆竹禮包',
      awards: [goods(BANGERS[0], 20), goods(BANGERS[1], 5)],
      costs: [flowers(60)],
      limit: 5,
      per: 'day',
    },
    { id: 23, desc: '驚雷禮包', awards: [goods(BANGERS[1], 20), jade(60)], shopItem: 9321, limit: 3, per: 'day' },
    {
      id: 24,
      desc: '沖天禮包',
      awards: [goods(BANGERS[2], 30), jade(300), flowers(60)],
      shopItem: 9322,
      limit: 2,
      per: 'week',
    },
  ],
  [PACKS, PACK_SOLD],
);

const trades = [
  { id: 1, awards: [goods(30800001, 1)], costs: [goods(MANE, 40), flowers(50)], limit: 2, jadePrice: 20 },
  { id: 2, awards: [goods(32400012, 2)], costs: [goods(MANE, 15)], limit: 5, jadePrice: 20 },
  { id: 3, awards: [goods(32000003, 3)], costs: [goods(MANE, 6)], limit: 10, jadePrice: 10 },
  { id: 4, awards: [copper(5000)], costs: [goods(MANE, 2)], limit: 0, jadePrice: 10 },
];

/**
 * Kept per player; ware 3 is marked from the start.
 */
const remindersOf = raid.area('festivalBeastReminders', () => ({ ids: [3] }));

const exchange = new Wares(raid, 'festivalBeastExchange', {
  // What is paid depends on what is there, so it is taken before.
  wares: trades.map(({ costs, ...trade }) => trade),
  sold: (player, { templateId, bought }) =>
    player.push(EXCHANGED, { templateId, boughtCount: bought, remind: remindersOf(player).ids.includes(templateId) }),
});

function showExchanges(player: Player) {
  // Purchases by ware id; a ware without a record shows as bought 0 times below.
  const done = new Map(exchange.records(player).map((one) => [one.templateId, one.bought]));
  player.push(
    EXCHANGES,
    (raid.isOn(player.world) ? trades : []).map(({ id, awards, costs, limit, jadePrice }) => ({
      templateId: id,
      award: awards[0],
      consumeList: costs,
      limitBuy: limit,
      jadePrice,
      boughtCount: done.get(id) ?? 0,
      remind: remindersOf(player).ids.includes(id),
    })),
  );
}

/** Jade makes up for what is missing. */
function trade(player: Player, id: number) {
  // Takes what the player has of each cost and charges the rest in jade, one price for every
  // missing piece whatever it is. For ware 1 with 30 manes and 50 flowers, 10 manes are missing,
  // so 10 * 20 = 200 jade go along with them.
  const { costs, jadePrice } = trades.find((one) => one.id === id) ?? player.refuse('商品不存在');
  const paid = costs.map((cost) => goods(cost.id, Math.min(cost.num, player.bag.count(cost.id))));
  const missing = costs.reduce((sum, { num }, i) => sum + num - paid[i].num, 0);
  // Costs of which the player has none, and the jade when nothing is missing, would be entries of
  // zero and are dropped.
  player.bag.take([...paid, goods(JADE, missing * jadePrice)].filter(({ num }) => num > 0));
  exchange.buy(player, id);
}

const showAll = (player: Player) => {
  for (const show of [showBeasts, showAttack, showStages, showTotals]) show(player);
};

/** The beast of the festival. Its codes begin at 65801. */
export default remote({
  today: [['receiveMonsterTotalAward'], ['buyMonsterGift', 21], ['receiveMonsterStageAward', 2]],

  methods: {
    getMonsterTemplateList: showBeasts,
    getMonsterAttData: showAttack,
    getMonsterStageAwardData: showStages,
    getMonsterTotalAwards: showTotals,
    attMoster: takes([int], throwBanger),
    receiveMonsterStageAward: takes([int], (player, id) => {
      stages.claim(player, id);
      player.push(STAGE_TAKEN, [id]);
    }),
    receiveMonsterTotalAward(player) {
      const { ids } = totals.claimAll(player);
      // The ids are those of this claim, not the whole list that showTotals sends.
      player.push(TOTAL_TAKEN, { receiveds: ids, totalFloor: totalOf(player) });
    },
    getMonsterRank(player) {
      // Only these fields are passed on, with the score renamed to the floor that it stands for.
      const ranks = ranking.list(player).map(({ profileId: id, score: monsterFloor, ...entry }) => {
        const { name, rank, bodyAssets, avatar, avatarBox } = entry;
        return { id, name, rank, monsterFloor, bodyAssets, avatar, avatarBox };
      });
      player.push(RANKS, ranks);
    },

    getMonsterGift: packs.show,
    buyMonsterGift: packs.buy,
    getMonsterExchangeData: showExchanges,
    monsterExchange: takes([int], trade),
    remindMonsterExchange: takes([int, flag], (player, id, remind) => {
      raid.need(player);
      const reminders = remindersOf(player);
      // The id is removed first and then added if wanted, so asking twice does not list it twice:
      // from [3], a reminder for 3 gives [3] again, and taking it back gives [].
      reminders.ids = [...reminders.ids.filter((one) => one !== id), ...(remind ? [id] : [])];
      player.push(REMINDED, { templateId: id, remind });
    }),
  },

  activities: [raid],
  paidGoods: packs.pile.paidGoods,
  playerOwns: { [BANGERS[0]]: 30, [BANGERS[1]]: 12, [BANGERS[2]]: 5, [MANE]: 24 },

  once: {
    festivalBeast(player) {
      // A practised player starts at floor 6 with the first stage taken. The second, which needs
      // 5, is left for him to claim.
      if (!player.practised) return;
      Object.assign(huntOf(player), begun(beasts, 6));
      ranking.set(player, 6);
      stages.of(player).taken = [1];
      totals.of(player).taken = [1];
    },
  },

  switches: {
    下一擲令年獸虛弱: (player) => {
      raid.need(player);
      // One short of the limit, so the next throw brings the count to ten and stagger makes the
      // beast weak.
      Object.assign(huntOf(player), { weak: false, throws: THROWS_TO_WEAKNESS - 1 });
      showAttack(player);
    },
    '多擊退幾重年獸 (重數)': (player, value) => {
      raid.need(player);
      // Text that is no number, zero and negative values all count as one floor, and fractions are
      // cut: "2.7" adds 2.
      Object.assign(huntOf(player), begun(beasts, huntOf(player).floor + Math.max(1, Math.floor(Number(value)) || 1)));
      // Keeps the ranking, and with it the total awards, in step with the floor that was just set.
      ranking.set(player, huntOf(player).floor);
      showAll(player);
    },
  },
});
