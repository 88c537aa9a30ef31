import { chance } from '@/engine/time/sources';
import { area } from '../../game/area';
import { int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { needRow, row, rowsOf } from '../../sheets';
import { merge, oneOf, templateOf } from '../item/things';
import { pushWarriors } from '../warrior/warriors';
import { antiqueNamed, antiques, TOP_STAR } from './antiques';

const ACTIVATED = 47101;
const AWARD_TAKEN = 47102;
const CONVERTED = 47103;
const REPAIRED = 47104;
const RECYCLED = 47105;

const EXPERIENCE = 10100141;
const ANTIQUE_STONE = 10100121;
const UNKNOWN_FRAGMENT = 708;
/** Fragments that stand for an antique which the player has already. */
const CONVERTED_NUM = 10;

const [ACTIVE, HELD, READY, ONE_SHORT, TOP] = ['青瓷盞', '漆木奩', '越窯壺', '鶴骨笛', '雲紋鼓'].map(antiqueNamed);

const collectionOf = area('collection', ({ practised }) => ({
  /** The stars of each antique that is whole. */
  stars: (practised ? { [ACTIVE.id]: 1, [TOP.id]: TOP_STAR } : {}) as Record<number, number>,
  received: [] as number[],
}));

/** Whether the player has an antique in his collection. */
export const hasAntique = (player: Player, id: number) => id in collectionOf(player).stars;

const recordOf = (player: Player, templateId: number) => ({
  templateId,
  active: true,
  star: collectionOf(player).stars[templateId],
});

function activate(player: Player, id: number, price: Goods) {
  const { exp } = needRow('collection', id);
  if (hasAntique(player, id)) player.refuse('該古董已啟動');
  player.bag.take([price]);
  player.bag.give([{ id: EXPERIENCE, num: exp! }], true);
  collectionOf(player).stars[id] = 0;
  player.push(ACTIVATED, { collectionItem: recordOf(player, id) });
  pushWarriors(player);
}

/** Puts unknown fragments together, as many as there are enough of. */
function assemble(player: Player): Goods[] {
  const made: Goods[] = [];
  for (const item of player.bag.items) {
    const { category, color, resNum = 1 } = templateOf(item);
    const num = category === UNKNOWN_FRAGMENT ? Math.floor(item.num / resNum) : 0;
    if (!num) continue;
    const kinds = antiques.filter((antique) => antique.color === color);
    for (let i = 0; i < num; i++) made.push({ id: oneOf(kinds).id, num: 1 });
    player.bag.takeItems([{ id: item.id, num: num * resNum }]);
  }
  return merge(made);
}

/** Takes all antiques apart but one of each that the collection lacks. */
function takeSurplus(player: Player): Goods[] {
  const left = antiques.flatMap(({ id, color }) => {
    const num = player.bag.count(id) - (hasAntique(player, id) ? 0 : 1);
    if (num <= 0) return [];
    player.bag.take([{ id, num }]);
    return [{ id: ANTIQUE_STONE, num: 10 * color * num }];
  });
  return merge(left);
}

/** The collection of antiques. */
export default remote({
  methods: {
    activeCollection: takes([int], (player, id) => {
      const { fragment, activeNum } = needRow('collection', id);
      activate(player, id, { id: fragment!, num: activeNum! });
    }),

    useCollectionCard: takes([int], (player, id) => activate(player, id, { id, num: 1 })),

    repairCollection: takes([int], (player, id) => {
      const { fragment } = needRow('collection', id);
      const { stars } = collectionOf(player);
      if (!hasAntique(player, id)) player.refuse('該古董尚未啟動');
      if (stars[id] === TOP_STAR) player.refuse('該古董已滿星');
      const step = needRow('collectionStar', needRow('item', id).color!, stars[id]);
      player.bag.take([{ id: fragment!, num: step.upgradeNum! }, ...(step.consumeItems as Goods[])]);
      player.bag.give([{ id: EXPERIENCE, num: step.exp! }], true);
      stars[id]++;
      player.push(REPAIRED, recordOf(player, id));
      pushWarriors(player);
    }),

    receiveAward: takes([int], (player, level) => {
      const { exp, awardList } = needRow('collectionLevel', level);
      const { received } = collectionOf(player);
      if (received.includes(level)) player.refuse('獎勵已領取');
      if (player.bag.count(EXPERIENCE) < exp!) player.refuse('收藏等級不足');
      received.push(level);
      player.bag.give(awardList as Goods[], true);
      player.push(AWARD_TAKEN, level);
    }),

    fastResolveCollection(player) {
      const mergeAwardList = assemble(player);
      player.bag.give(mergeAwardList, true);
      const resolveAwardList = takeSurplus(player);
      if (!mergeAwardList.length && !resolveAwardList.length) player.refuse('當前沒有可回收的古董或隨機古董碎片');
      player.bag.give(resolveAwardList, true);
      player.push(RECYCLED, { mergeAwardList, resolveAwardList });
    },
  },

  areas: (player) => ({
    collectionData: { antiques: Object.keys(collectionOf(player).stars).map((id) => recordOf(player, Number(id))) },
    collectionLevelData: { collectionLevelReceivedList: [...collectionOf(player).received] },
  }),

  attributes(add, player) {
    for (const [id, star] of Object.entries(collectionOf(player).stars)) add(row('collection', Number(id)), star + 1);
  },

  playerOwns: {
    [EXPERIENCE]: 150,
    [HELD.id]: 1,
    [ACTIVE.id]: 2,
    [ACTIVE.fragment]: 40,
    [READY.fragment]: READY.activeNum,
    [ONE_SHORT.fragment]: ONE_SHORT.activeNum - 1,
    [TOP.fragment]: 12,
    70800001: 24,
  },

  switches: {
    '再得一件古董 (編號)': (player, value) => {
      const { fragment } = needRow('collection', Number(value) || antiques[Math.floor(chance() * antiques.length)].id);
      const goods = { id: fragment!, num: CONVERTED_NUM };
      player.bag.give([goods], true);
      player.push(CONVERTED, goods);
    },
    收藏等級升兩級: (player) => {
      const gathered = player.bag.count(EXPERIENCE);
      const next = rowsOf('collectionLevel').filter(({ exp }) => exp! > gathered)[1];
      if (next) player.bag.give([{ id: EXPERIENCE, num: next.exp! - gathered }]);
    },
  },
});
