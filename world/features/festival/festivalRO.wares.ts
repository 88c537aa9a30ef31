import { count, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { activity, Wares } from '../activity/blocks';
import { LANTERN_SELLER, letIn, sendOff, visitorsOf } from '../inn/visitors';
import { copper, DEW, FRAMES, flowers, goods, HEADS, jade, LAMP_FLOWER, SNOWBALL } from './goods';
import { packShop } from './packShop';

const [SHOP, SHOP_SOLD] = [65401, 65402] as const;
const [COLLECTION, COLLECTED] = [65403, 65404] as const;
const [EXCHANGES, EXCHANGED] = [65405, 65406] as const;

const [stall, collection, exchange, packs, weapons] = [6003, 6002, 6011, 6004, 6016].map(activity);

const giftShop = packShop(
  'festivalGifts',
  packs,
  [
    { id: 1, desc: '開門紅包', awards: [flowers(10), copper(5000)], limit: 1, per: 'day' },
    { id: 2, desc: '守歲禮包', awards: [flowers(60), jade(60), copper(20_000)], shopItem: 9301, limit: 2, per: 'day' },
    {
      id: 3,
      desc: '壓歲禮包',
      awards: [flowers(240), jade(300), goods(32000003, 3)],
      shopItem: 9302,
      limit: 3,
      per: 'week',
    },
    {
      id: 4,
      desc: '團圓禮包',
      awards: [goods(34000020, 12), goods(32000002, 5)],
      costs: [flowers(80)],
      limit: 3,
      per: 'day',
    },
    { id: 5, desc: '迎春禮包', awards: [goods(32400011, 8), flowers(30)], costs: [jade(120)], limit: 5 },
    { id: 6, desc: '如意禮包', awards: [flowers(880), goods(34000021, 8), jade(800)], shopItem: 9303, limit: 1 },
    { id: 7, desc: '燈花零賣', awards: [flowers(10)], costs: [jade(20)] },
  ],
  [65407, 65411],
);

const weaponShop = packShop(
  'festivalWeapons',
  weapons,
  [
    {
      id: 11,
      desc: '青鋒寶匣',
      picId: 'sword',
      rebateRatio: 480,
      assets: 110102,
      awards: [goods(30800011, 1), jade(300), flowers(100)],
      shopItem: 9311,
      limit: 1,
    },
    {
      id: 12,
      desc: '長纓寶匣',
      picId: 'spear',
      rebateRatio: 620,
      assets: 110105,
      alertBuy: true,
      awards: [goods(30800012, 1), jade(600), flowers(200)],
      shopItem: 9312,
      limit: 2,
    },
    {
      id: 13,
      desc: '落霞寶匣',
      picId: 'bow',
      rebateRatio: 300,
      assets: 110110,
      awards: [goods(30800013, 1), copper(50_000)],
      costs: [flowers(300)],
      limit: 1,
    },
  ],
  [65408, 65412],
);

const shopGoods = [
  { id: 101, awards: [goods(32000003, 1)], costs: [flowers(30)], limit: 5 },
  { id: 102, awards: [goods(34000021, 1)], costs: [flowers(60)], limit: 5 },
  { id: 103, awards: [goods(32400012, 1)], costs: [flowers(120)], limit: 1 },
  { id: 104, awards: [goods(32000002, 1)], costs: [flowers(8)], limit: 5 },
  { id: 105, awards: [copper(5000)], costs: [flowers(5)], limit: 0 },
  { id: 106, awards: [goods(34000020, 2)], costs: [flowers(6)], limit: 0 },
  { id: 107, awards: [goods(30800001, 1)], costs: [flowers(200)], limit: 1 },
];

const shop = new Wares(stall, 'festivalShop', {
  wares: shopGoods,
  sold: (player, sale) => player.push(SHOP_SOLD, sale),
});

function showShop(player: Player) {
  const bought = new Map(shop.records(player).map((one) => [one.templateId, one.bought]));
  player.push(
    SHOP,
    (stall.isOn(player.world) ? shopGoods : []).map(({ id, awards: [awardItem], costs: [consumeItem], limit }) => ({
      templateId: id,
      awardItem,
      consumeItem,
      limitBuy: limit,
      bought: bought.get(id) ?? 0,
    })),
  );
}

/** He stays at the inn as long as he has something to sell. */
function bringMerchant(player: Player) {
  const isHere = visitorsOf(player).some(({ npcType }) => npcType === LANTERN_SELLER);
  if (stall.isOn(player.world) && !isHere) letIn(player, LANTERN_SELLER);
}

const trade = (id: number, award: Goods, cost: Goods, limit: number, showRed = false) => ({
  id,
  awards: [award],
  costs: [cost],
  limit,
  showRed,
});

const exchanges = [
  trade(1, goods(30800001, 1), flowers(150), 2, true),
  trade(2, goods(34000022, 2), flowers(40), 10),
  trade(3, goods(32400011, 3), flowers(30), 10),
  trade(4, goods(32000002, 3), flowers(25), 20),
  trade(5, jade(10), flowers(20), 30),
  trade(6, copper(3000), flowers(3), 99),
  trade(7, goods(SNOWBALL, 5), flowers(10), 99),
  trade(8, goods(DEW, 5), flowers(10), 99),
  ...HEADS.map((id, i) => trade(9 + i, goods(id, 1), flowers(88), 1)),
  ...FRAMES.map((id, i) => trade(17 + i, goods(id, 1), flowers(188), 1)),
];

const trades = new Wares(exchange, 'festivalExchange', {
  wares: exchanges,
  sold: (player, { templateId, bought, awards }) => player.push(EXCHANGED, { templateId, count: bought, awards }),
});

function showExchanges(player: Player) {
  const done = new Map(trades.records(player).map((one) => [one.templateId, one.bought]));
  player.push(
    EXCHANGES,
    (exchange.isOn(player.world) ? exchanges : []).map(({ id, awards, costs, limit, showRed }) => ({
      templateId: id,
      award: awards[0],
      consumeItem: costs[0],
      limitBuy: limit,
      showRed,
      count: done.get(id) ?? 0,
    })),
  );
}

/** Nobody trades here by himself: a switch answers as if he had. */
const collectible = { templateId: 1, consumeList: [flowers(50), copper(1000)], award: goods(32000003, 1), limitBuy: 5 };
const collectedOf = collection.area('festivalCollection', () => ({ boughtCount: 0, remind: true }));

export default remote({
  today: [['buyGift', 1]],

  methods: {
    getFestivalShopList: showShop,
    festivalShopBuy: takes([int, count], (player, id, num) => shop.buy(player, id, num)),

    getFestivalCollectionData: (player) =>
      player.push(COLLECTION, {
        list: collection.isOn(player.world) ? [{ ...collectible, ...collectedOf(player) }] : [],
        tipNum: 0,
      }),

    getFestivalExchangeData: showExchanges,
    festivalExchange: takes([int], (player, id) => trades.buy(player, id)),

    getGiftTemplate: giftShop.show,
    buyGift: giftShop.buy,
    getSpecialGiftTemplate: weaponShop.show,
    buySpecialGift: weaponShop.buy,
  },

  activities: [stall, collection, exchange, packs, weapons],
  playerOwns: { [LAMP_FLOWER]: 600 },
  paidGoods: { ...giftShop.pile.paidGoods, ...weaponShop.pile.paidGoods },

  enter: bringMerchant,

  switches: {
    集物兌換一次: (player) => {
      collection.need(player);
      const state = collectedOf(player);
      state.boughtCount++;
      player.bag.take(collectible.consumeList);
      player.bag.give([collectible.award], true);
      player.push(COLLECTED, { templateId: collectible.templateId, ...state });
    },
  },
});

stall.on({ join: bringMerchant, leave: (player) => void sendOff(player, LANTERN_SELLER) });
