import { chance } from '@/engine/time/sources';
import { CardTreasureItem, type CardTreasureRecord } from '@/model/meta/activity/CardTreasureData';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { activity, Wares } from '../activity/blocks';
import { cardOf } from '../warrior/heroes';
import { copper, goods, jade, tokens } from './goods';
import { type Pack, packRecords, renewalOf } from './packs';

const [GIFTS, BOUGHT, SIMPLE, FLOOR, CHOSEN, TURNED, NEXT] = [4751, 4752, 4753, 4754, 4755, 4756, 4757] as const;
const TOOL = 36100001;
const CARDS = 18;
/** What lies under a card, besides a usual award by its id. */
const PRIZE = 0;

const prizes: Goods[][] = [
  [jade(800), goods(34000021, 4), tokens(500)],
  [jade(1600), goods(110100003, 1), goods(32400012, 20)],
  [jade(3600), goods(140100001, 1), goods(cardOf(227), 1)],
];
const SUPER = 2;
const usual = [
  ...[copper(5000), copper(8000), copper(15_000), copper(30_000)],
  ...[jade(15), jade(30), jade(60), jade(100)],
  ...[tokens(8), tokens(15), tokens(30)],
  ...[
    goods(32000002, 3),
    goods(32000003, 1),
    goods(32400011, 2),
    goods(34000023, 2),
    goods(33600005, 3),
    goods(34000020, 1),
  ],
];
const prizeId = (floor: number, index: number) => floor * 10 + index + 1;
const prizesOf = (floor: number) =>
  prizes[floor - 1].map(({ id, num }, i) => ({
    prizeTemplateId: prizeId(floor, i),
    itemTemplateId: id,
    itemNum: num,
    highTreasure: floor === prizes.length && i === SUPER,
  }));

interface Tower {
  floor: number;
  /** The prize that was chosen; 0: none. */
  prize: number;
  prized: boolean;
  cells: { status: number; awardTemplateId: number }[];
  /** What only the server knows. */
  hidden: number[];
  /** The next card is the prize. Set by hand. */
  isLucky: boolean;
}

const treasure = activity(3040);

/** As the order of the cards, or of the awards that the client may see. */
function shuffled(ids: readonly number[]): number[] {
  const rest = [...ids];
  return ids.map(() => rest.splice(Math.floor(chance() * rest.length), 1)[0]);
}

const newFloor = (floor: number): Tower => ({
  floor,
  prize: 0,
  prized: false,
  isLucky: false,
  cells: Array.from({ length: CARDS }, () => ({ status: CardTreasureItem.HIDDEN, awardTemplateId: 0 })),
  hidden: shuffled([PRIZE, ...usual.keys()].map((_, i) => i)),
});

const towerOf = treasure.area('cardTreasure', () => newFloor(1));

const wares: Pack[] = [
  { id: 1, desc: '登樓小禮', awards: [goods(TOOL, 2), copper(5000)], limit: 1, per: 'day' },
  { id: 2, desc: '翻樓令一疊', awards: [goods(TOOL, 5)], costs: [jade(260)], limit: 10 },
  { id: 3, desc: '翻樓寶匣', awards: [goods(TOOL, 12), jade(100)], shopItem: 8551, limit: 5 },
  { id: 4, desc: '翻樓大箱', awards: [goods(TOOL, 60), jade(800), tokens(300)], shopItem: 8552, limit: 3 },
];
const packs = new Wares<Pack>(treasure, 'cardTreasurePacks', {
  wares,
  sold(player, { templateId: id, bought: buyCount }) {
    player.push(BOUGHT, { id, buyCount, refreshTime: renewalOf(player, wares.find((one) => one.id === id)!) });
  },
});

function floorOf(player: Player): CardTreasureRecord {
  const { floor, prize, prized, cells } = towerOf(player);
  const last = prizes.length;
  const later = Array.from({ length: last - floor }, (_, i) => floor + i + 1);
  return {
    floor,
    maxFloor: last,
    prized,
    superPrizeFloor: last,
    highTreasureFloors: [last],
    consumeNum: 1,
    prize: prizesOf(floor).find(({ prizeTemplateId }) => prizeTemplateId === prize) ?? null,
    superPrize: prizesOf(last)[SUPER],
    prizeList: prizesOf(floor),
    higherFloorPrizesMap: Object.fromEntries(later.map((one) => [one, prizesOf(one)])),
    cellList: cells.map(({ status, awardTemplateId }, i) => ({
      pos: i + 1,
      awardTemplateId,
      ...(status === CardTreasureItem.PRIZE && { status }),
    })),
    awardMap: Object.fromEntries(usual.map(({ id, num }, i) => [i + 1, { itemTemplateId: id, itemNum: num }])),
    randomAwardList: usual.map((_, i) => i + 1),
  };
}

/** A tower of cards. On each floor one of them is the prize that the player has chosen. */
export default remote({
  activities: [treasure],
  paidGoods: packs.paidGoods,
  playerOwns: { [TOOL]: 30 },

  today: [['buyGift', 1]],

  methods: {
    getCardTreasureSimpleData: (player) => player.push(SIMPLE, { treasureConsume: TOOL, treasureConsumeNum: 1 }),
    getGiftTemplate: (player) => player.push(GIFTS, packRecords(player, packs, wares)),
    buyGift: takes([int], (player, id) => packs.buy(player, id)),

    getCardTreasureData(player) {
      treasure.need(player);
      player.push(FLOOR, floorOf(player));
    },

    changeCardTreasurePrize: takes([int], (player, id) => {
      treasure.need(player);
      const tower = towerOf(player);
      if (tower.prized) player.refuse('本層終極獎勵已領取');
      if (!prizesOf(tower.floor).some(({ prizeTemplateId }) => prizeTemplateId === id)) player.refuse('獎勵不存在');
      tower.prize = id;
      player.push(CHOSEN, id);
    }),

    lottery: takes([int], (player, pos) => {
      treasure.need(player);
      const tower = towerOf(player);
      const { cells, hidden, floor, prize } = tower;
      const cell = cells[pos - 1];
      if (cell?.status !== CardTreasureItem.HIDDEN) player.refuse('這張牌已經翻開');
      if (!prize) player.refuse('請先選擇本層終極獎勵');
      player.bag.take([goods(TOOL, 1)]);
      if (tower.isLucky && !tower.prized) {
        const from = hidden.indexOf(PRIZE);
        [hidden[from], hidden[pos - 1]] = [hidden[pos - 1], PRIZE];
      }
      tower.isLucky = false;
      const what = hidden[pos - 1];
      if (what === PRIZE) {
        const { itemTemplateId, itemNum } = prizesOf(floor).find(({ prizeTemplateId }) => prizeTemplateId === prize)!;
        tower.prized = true;
        cell.status = CardTreasureItem.PRIZE;
        player.bag.give([goods(itemTemplateId, itemNum)], true);
      } else {
        Object.assign(cell, { status: CardTreasureItem.AWARD, awardTemplateId: what });
        player.bag.give([usual[what - 1]], true);
      }
      player.push(TURNED, { pos, awardTemplateId: cell.awardTemplateId });
    }),

    enterNextFloor(player) {
      treasure.need(player);
      const tower = towerOf(player);
      if (!tower.prized) player.refuse('尚未獲得本層終極獎勵');
      if (tower.floor >= prizes.length) player.refuse('已在最高一層');
      Object.assign(tower, newFloor(tower.floor + 1));
      player.push(NEXT, floorOf(player));
    },
  },

  switches: {
    下一張翻到大獎(player) {
      towerOf(player).isLucky = true;
    },
    翻樓到頂層(player) {
      Object.assign(towerOf(player), newFloor(prizes.length));
      player.push(NEXT, floorOf(player));
    },
  },
});
