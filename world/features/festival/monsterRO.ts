import { chance } from '@/engine/time/sources';
import { count, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { rowsOf } from '../../sheets';
import { activity, giveQuests, Ladder, ShopWares, Wares } from '../activity/blocks';
import { about, begun, ladder, strike } from './beasts';
import { copper, goods, jade } from './goods';

const [PACKS_CHANGED, EXCHANGES, EXCHANGED, PACK_TAKEN, EXCHANGE_AWARD] = [43101, 43102, 43103, 43104, 43105] as const;
const [HIT, STAGE_TAKEN, STAGE_AWARDS, BEASTS, QUESTS] = [43106, 43107, 43108, 43109, 43110] as const;
/** What the beasts are attacked with, and what they leave behind. */
const [CHARM, TOKEN] = [34000012, 34000013];
const QUEST_TYPE = 21;
const PACK_TYPE = 161;
const MOST_CHARMS = 10;
const HURT = 180;
const CRITICAL = { rate: 2, chance: 0.2 };

const raid = activity(3035);

const beasts = ladder(
  500,
  [
    { name: '山魈', assets: 410102 },
    { name: '玄蟒', assets: 420103 },
    { name: '織影', assets: 430104 },
    { name: '離魂', assets: 440102 },
    { name: '石鬼', assets: 410107 },
  ],
  0.76,
);

const huntOf = raid.area('monster', () => begun(beasts));

const rung = (id: number, need: number, ...awards: Goods[]) => ({ id, need, awards });
const stages = new Ladder(raid, 'monsterStages', {
  rungs: [
    rung(1, 3, copper(10_000)),
    rung(2, 6, jade(60)),
    rung(3, 10, goods(TOKEN, 20)),
    rung(4, 18, jade(200)),
    rung(5, 30, goods(32400012, 5)),
  ],
  measure: (player) => huntOf(player).floor,
});

const packs = new ShopWares(
  raid,
  rowsOf('shopItem').filter(({ subType }) => subType === PACK_TYPE),
  (player, { templateId, awards }) => player.push(PACK_TAKEN, { templateId, awards }),
);

const trade = (id: number, award: Goods, tokens: number, limit: number, showRed = false) => ({
  id,
  awards: [award],
  costs: [goods(TOKEN, tokens)],
  limit,
  showRed,
});
const trades = [
  trade(1, goods(32400012, 2), 60, 3, true),
  trade(2, goods(32000003, 3), 25, 5, true),
  trade(3, goods(34000021, 3), 20, 10),
  trade(4, jade(20), 15, 20),
  trade(5, goods(32000002, 3), 10, 20),
  trade(6, copper(3000), 3, 99),
];
const exchange = new Wares(raid, 'monsterExchange', {
  wares: trades,
  sold(player, { templateId, bought, awards }) {
    player.push(EXCHANGED, { templateId, count: bought });
    player.push(EXCHANGE_AWARD, awards);
  },
});

function showBeasts(player: Player) {
  const { floor, hp } = huntOf(player);
  player.push(BEASTS, { beasts: raid.isOn(player.world) ? beasts : [], monsterLevel: floor, monsterHp: hp });
}

function showStages(player: Player) {
  const records = raid.isOn(player.world) ? stages.records(player) : [];
  player.push(STAGE_AWARDS, {
    list: records.map(({ templateId: id, need: floor, awards }) => ({ id, floor, awards })),
    receiveds: [...stages.of(player).taken],
    monsterLevel: huntOf(player).floor,
  });
}

/** Those that count the same deed belong together. */
function showQuests(player: Player) {
  const groups = new Map<string, number[]>();
  for (const { id, type, needType = '' } of raid.isOn(player.world) ? rowsOf('quests') : []) {
    if (type === QUEST_TYPE) groups.set(needType, [...(groups.get(needType) ?? []), id]);
  }
  player.push(
    QUESTS,
    [...groups.values()].map((templateIds, i) => ({ group: i + 1, templateIds })),
  );
}

function showExchanges(player: Player) {
  const done = new Map(exchange.records(player).map((one) => [one.templateId, one.bought]));
  player.push(
    EXCHANGES,
    (raid.isOn(player.world) ? trades : []).map(({ id, awards, costs, limit, showRed }) => ({
      templateId: id,
      award: awards[0],
      consumeItem: costs[0],
      limitBuy: limit,
      showRed,
      count: done.get(id) ?? 0,
    })),
  );
}

function attack(player: Player, charms: number) {
  raid.need(player);
  if (charms > MOST_CHARMS) player.refuse('超出單次使用上限');
  player.bag.take([goods(CHARM, charms)]);
  const hunt = huntOf(player);
  const before = hunt.floor;
  const rate = chance() < CRITICAL.chance ? CRITICAL.rate : 1;
  const hurt = about(HURT * rate * charms);
  const killAwards = strike(hunt, beasts, hurt, ({ id }) => [goods(TOKEN, 2 + Math.floor(id / 4))]);
  player.bag.give(killAwards, true);
  player.push(HIT, {
    monsterLevel: hunt.floor,
    monsterHp: hunt.hp,
    rate,
    hurt,
    kill: hunt.floor > before,
    killAwards,
    count: charms,
  });
}

giveQuests(raid, { type: QUEST_TYPE });
raid.on({ join: (player) => player.push(PACKS_CHANGED, null) });

/** Beasts that raid the server, apart from any festival. */
export default remote({
  today: [
    ['receiveStageAward', 2],
    ['buyMonsterGift', 9341],
  ],

  methods: {
    getMonsterTemplateList: showBeasts,
    getMonsterStageAwardData: showStages,
    getMonsterExchangeData: showExchanges,
    getQuestsList: showQuests,
    attMonster: takes([count], attack),
    receiveStageAward: takes([int], (player, id) => {
      stages.claim(player, id);
      player.push(STAGE_TAKEN, [id]);
    }),
    monsterExchange: takes([int], (player, id) => exchange.buy(player, id)),
    buyMonsterGift: takes([int], (player, id) => packs.buy(player, id)),
  },

  activities: [raid],
  paidGoods: packs.paidGoods,
  playerOwns: { [CHARM]: 36, [TOKEN]: 45 },

  once: {
    monster(player) {
      if (!player.practised) return;
      Object.assign(huntOf(player), begun(beasts, 7));
      stages.of(player).taken = [1];
    },
  },

  switches: {
    '多擊敗幾重妖獸 (重數)': (player, value) => {
      raid.need(player);
      Object.assign(huntOf(player), begun(beasts, huntOf(player).floor + Math.max(1, Math.floor(Number(value)) || 1)));
      showBeasts(player);
      showStages(player);
    },
  },
});
