import { chance } from '@/engine/time/sources';
import { area } from '../../game/area';
import { int, listOf } from '../../game/args';
import type { Item } from '../../game/Bag';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Goods } from '../../game/sheet';
import { needRow } from '../../sheets';
import { constant, templateOf } from '../item/things';
import { kinds } from './kinds';

const MERGED = 1490;
const ALL_MERGED = 1527;

const CARDS = 8;
const BAG_LIMIT = 7013;
const AT_ONCE = 3;
const ORANGE = 5;
/** By how much each card makes its own kind likelier than another. */
const FAVOUR = 2;

const luckOf = area('guFurnace', () => ({ orange: false }));

const colorOf = (card: Item) => templateOf(card).color!;

/** Anything but a few of the player's free cards is refused. */
function cardsOf(player: Player, ids: readonly number[]): Item[] {
  const cards = [...new Set(ids)].map((id) => player.bag.item(id));
  if (cards.some(({ packIndex, lock }) => packIndex !== CARDS || lock)) player.refuse('該靈蠱不能融煉');
  return cards;
}

function pickBy<T>(list: readonly T[], weightOf: (one: T) => number): T {
  let roll = chance() * list.reduce((sum, one) => sum + weightOf(one), 0);
  return list.find((one) => (roll -= weightOf(one)) < 0) ?? list[0];
}

/** Each card has its share in the quality and in the kind of the new one. */
function melt(player: Player, cards: Item[]): Goods {
  const luck = luckOf(player);
  const { rates = [] } = needRow('guMergeColor', colorOf(cards[Math.floor(chance() * cards.length)]));
  const color = luck.orange ? ORANGE : pickBy(rates, ({ value }) => value).key;
  const types = cards.map((card) => kinds.find(({ id }) => id === templateOf(card).target)!.type);
  const made = pickBy(
    kinds.filter((kind) => kind.color === color),
    ({ type }) => 1 + FAVOUR * types.filter((other) => other === type).length,
  );
  luck.orange = false;
  return { id: made.card, num: 1 };
}

const take = (player: Player, cards: Item[]) => player.bag.takeItems(cards.map(({ id }) => ({ id, num: 1 })));

export default remote({
  methods: {
    merge: takes([listOf(int)], (player, ids) => {
      const cards = cardsOf(player, ids);
      if (cards.length !== AT_ONCE) player.refuse('請放入三隻靈蠱');
      const award = melt(player, cards);
      take(player, cards);
      player.bag.give([award], true);
      player.push(MERGED, [award]);
    }),

    /** By quality; what doesn't make up three stays in the bag. */
    allMerge: takes([listOf(int)], (player, ids) => {
      const chosen = cardsOf(player, ids);
      const colors = new Set(chosen.map(colorOf));
      if (!colors.size) player.refuse('沒有可融煉的蠱');
      const results = [...colors].map((color) => {
        const cards = chosen.filter((card) => colorOf(card) === color);
        const awardList: Goods[] = [];
        if (cards.length < AT_ONCE) player.refuse('同品質的靈蠱不足3隻，無法進行融煉');
        for (let i = 0; i + AT_ONCE <= cards.length; i += AT_ONCE) {
          awardList.push(melt(player, cards.slice(i, i + AT_ONCE)));
        }
        take(player, cards.slice(0, awardList.length * AT_ONCE));
        return { color, awardList };
      });
      player.bag.give(
        results.flatMap(({ awardList }) => awardList),
        true,
      );
      player.push(ALL_MERGED, results);
    }),
  },

  switches: {
    下次融煉出橙: (player) => void (luckOf(player).orange = true),
    裝滿蠱囊(player) {
      const room = Number(constant(BAG_LIMIT)) - player.bag.items.filter(({ packIndex }) => packIndex === CARDS).length;
      if (room > 0)
        player.bag.give(Array.from({ length: room }, (_, i) => ({ id: kinds[i % kinds.length].card, num: 1 })));
    },
  },
});
