import { COPPER, JADE, PROPS } from '@/conf/goods';
import { count, flag, int, optional } from '../../game/args';
import { counterValue, plainValue } from '../../game/Bag';
import { Counter } from '../../game/Counter';
import { fillBags } from '../../game/firstGoods';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { RowOf } from '../../game/sheet';
import { needRow, row, rowsOf } from '../../sheets';
import { templateOf, times } from './things';

const FRAGMENTS_MERGED = 1409;
const USED = 1413;
const STAMINA_BOUGHT = 1440;

const STAMINA = 2000;
/** Stamina that one purchase brings. */
const PORTION = 60;

const FREE_GIFT = 308;
const COUNTED_FRAGMENTS = [707, 708, 709];

const [FAME, MERIT, STAMINA_ITEM] = [10200023, 10200027, 10300001];

declare module '../../game/remote' {
  interface Remote {
    /**
     * What using a thing does in place of giving its awards, by its category. False: nothing is left to do, and the
     * player gets the awards after all.
     */
    itemUses?: Record<number, (player: Player, item: RowOf<'item'>, num: number) => boolean>;
  }
}

export default remote({
  methods: {
    /**
     * `choice`: the template of the chosen award, for packs that let the player choose. Some things have an answer of
     * their own (`Remote.itemUses`).
     */
    useItem: takes([int, count, optional(int, 0)], (player, id, num, choice) => {
      const { bag } = player;
      const item = bag.item(id);
      const { category = 0, resNum = 0, awards = [], usable } = templateOf(item);
      if (!usable) player.refuse('該物品無法使用');
      const use = player.world.remotes.find('itemUses', category);
      if (use?.(player, templateOf(item), num)) {
        bag.takeItems([{ id, num }]);
        return;
      }
      const chosen = category === FREE_GIFT ? awards.filter((award) => award.id === choice) : awards;
      if (!chosen.length) player.refuse('請選擇獎勵');
      bag.takeItems([{ id, num: COUNTED_FRAGMENTS.includes(category) ? num * resNum : num }]);
      const awardList = times(chosen, num);
      bag.give(awardList, true);
      player.push(USED, { templateId: item.templateId, awardList });
    }),

    lockItem: takes([int], ({ bag }, id) => {
      const item = bag.item(id);
      item.lock = !item.lock;
      bag.pushItem(item);
    }),

    /** Makes everything of which there are enough fragments. */
    forgeFragment(player) {
      const { bag } = player;
      const ready = bag.items.flatMap((item) => {
        const { category = 0, resNum = 0, forgeResult = 0 } = templateOf(item);
        const num = forgeResult && row('itemCategory', category)?.type === 7 ? Math.floor(item.num / resNum) : 0;
        return num ? [{ used: { id: item.id, num: num * resNum }, made: { id: forgeResult, num } }] : [];
      });
      if (!ready.length) player.refuse('碎片不足');
      const made = ready.map((one) => one.made);
      bag.takeItems(ready.map((one) => one.used));
      bag.give(made, true);
      player.push(FRAGMENTS_MERGED, made);
    },

    buyStrength: takes([count, flag], (player, num) => {
      player.counter(STAMINA).buy(num, PORTION);
      player.push(STAMINA_BOUGHT, num * PORTION);
    }),
  },

  valueItems: {
    [STAMINA_ITEM]: counterValue(STAMINA),
    [FAME]: plainValue(FAME),
    [MERIT]: plainValue(MERIT),
  },

  newOwns: { [JADE]: 200, [COPPER]: 5000 },
  /** Too few pieces to make anything of. */
  playerOwns: { 70700001: 20 },

  switches: {
    各種物品給滿: fillBags,
    各種次數補滿: (player) => {
      for (const counter of Counter.tries(player)) {
        const { left } = counter;
        counter.reset();
        // Stamina, for one, can be more than full.
        if (left > counter.left) counter.add(left - counter.left);
      }
    },
    '給物品 (id 數量)': ({ bag }, value) => {
      const [id, num = 1] = value.split(/\D+/).filter(Boolean).map(Number);
      bag.give([{ id: needRow('item', id).id!, num }]);
    },
    一次三十件物品: ({ bag }) => {
      const goods = rowsOf('item').filter(({ category }) => row('itemCategory', category!)?.packIndex === PROPS);
      bag.give(goods.slice(0, 30).map(({ id }, i) => ({ id: id!, num: i + 1 })));
    },
  },
});
