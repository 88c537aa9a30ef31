import { chance } from '@/engine/time/sources';
import { needRow, row } from '../sheets';
import { area } from './area';
import { firstGear, firstGoods } from './firstGoods';
import type { Player } from './Player';
import { Refusal } from './Refusal';
import type { Goods } from './sheet';

/** One thing in a bag, as the client gets it. */
export interface Item {
  id: number;
  templateId: number;
  packIndex: number;
  num: number;
  /** The warrior who wears it; 0 for none. */
  pos: number;
  lock: boolean;
  createTime: number;
  /** What only this kind of thing has: the levels of a piece of gear, the attributes of a gu. */
  instance?: any;
}

const OBTAINED = 1401;
const OBTAINED_SILENTLY = 1402;
const CONSUMED = 1403;
const CHANGED = 1404;

const PROPS = 2;
/** Packs whose things never pile up, since each has a state of its own: spirits, gear, gu, devil stones, weapons. */
const SINGLE_PACKS = new Set([4, 5, 6, 7, 8, 9, 10, 14, 17, 18, 22]);
/** What feeds soul equipment lies beside it, in piles. */
const SOUL_MATERIALS = [1601, 1602];

/** A number of the role that sheets give and take like a thing. */
interface ValueItem {
  count(player: Player): number;
  /** Takes, too: `num` may be below 0. */
  add(player: Player, num: number): void;
}

const valuesOf = area('values', () => ({}) as Record<number, number>);

/** A number that nothing else is done with yet. */
const plainValue = (id: number): ValueItem => ({
  count: (player) => valuesOf(player)[id] ?? 0,
  add: (player, num) => {
    valuesOf(player)[id] = (valuesOf(player)[id] ?? 0) + num;
  },
});

const counterValue = (counter: number): ValueItem => ({
  count: (player) => player.counter(counter).left,
  add: (player, num) => player.counter(counter).add(num),
});

/** Goods that lie in no bag, by item id. Whoever does more with one of these numbers puts his own entry in its place. */
export const valueItems = new Map<number, ValueItem>([
  [10200001, plainValue(10200001)],
  [10200023, plainValue(10200023)],
  [10200027, plainValue(10200027)],
  [10300001, counterValue(2000)],
]);

/** Makes the own state of a new thing, by pack. */
export const instanceMakers = new Map<number, (templateId: number, player: Player) => object>([
  [9, () => ({ pos: 0, strengthenLevel: 1 })],
  [17, newSoulEquip],
]);

/** Each piece of soul equipment has two further attributes of its own. */
function newSoulEquip() {
  const attributes = ['hp', 'phyDef', 'magDef', 'agi', 'luck', 'absDmg'];
  const first = Math.floor(chance() * attributes.length);
  const secondAttMap = Object.fromEntries(
    [0, 1].map((step) => {
      const key = attributes[(first + step) % attributes.length];
      return [key, (key === 'hp' ? 100 : 5) + Math.floor(chance() * 10)];
    }),
  );
  return { strengthenLevel: 0, strengthenExp: 0, forge: false, locked: false, secondAttMap };
}

const packOf = (templateId: number): number =>
  needRow('itemCategory', needRow('item', templateId).category!).packIndex ?? PROPS;

/** Whether things of a kind never pile up. */
export const isSingle = (templateId: number): boolean =>
  SINGLE_PACKS.has(packOf(templateId)) && !SOUL_MATERIALS.includes(needRow('item', templateId).category!);

const nameOf = (templateId: number) => row('item', templateId)?.name ?? '道具';

const bagOf = area('bag', (player) => {
  const bag = { items: {} as Record<number, Item>, nextId: 1 };
  for (const { id, num } of firstGoods(player)) if (!valueItems.has(id)) putIn(bag, player, id, num);
  for (const { id, pos, instance } of firstGear(player)) {
    const item = putIn(bag, player, id, 1);
    Object.assign(item, { pos, packIndex: item.packIndex + 1, instance: { ...item.instance, ...instance } });
  }
  return bag;
});

function putIn(bag: { items: Record<number, Item>; nextId: number }, player: Player, templateId: number, num: number) {
  const packIndex = packOf(templateId);
  const held = isSingle(templateId)
    ? undefined
    : Object.values(bag.items).find((item) => item.templateId === templateId && item.packIndex === packIndex);
  if (held) {
    held.num += num;
    return held;
  }
  const id = bag.nextId++;
  const instance = instanceMakers.get(packIndex)?.(templateId, player);
  const createTime = player.world.clock.now();
  return (bag.items[id] = { id, templateId, packIndex, num, pos: 0, lock: false, createTime, instance });
}

/** Everything that a player owns by the piece, and what he pays with. */
export class Bag {
  constructor(private readonly player: Player) {}

  get items(): Item[] {
    return Object.values(bagOf(this.player).items);
  }

  /** The thing with that id. Whoever asks for another's or a sold one is refused. */
  item(id: number): Item {
    const { items } = bagOf(this.player);
    if (!Object.hasOwn(items, id)) throw new Refusal('道具不存在');
    return items[id];
  }

  /** How many of a kind lie in the bag; those that a warrior wears don't count. */
  count(templateId: number): number {
    const value = valueItems.get(templateId);
    if (value) return value.count(this.player);
    return this.free(templateId).reduce((sum, item) => sum + item.num, 0);
  }

  /** Puts goods into the bag and tells the client, with floating tips unless it is silent. */
  give(goods: Goods[], silent = false): Item[] {
    const bag = bagOf(this.player);
    const gained = goods.flatMap(({ id, num }): Item[] => {
      const value = valueItems.get(id);
      if (value) {
        value.add(this.player, num);
        // The client counts it in its tips and keeps it nowhere.
        return [{ id: 0, templateId: id, packIndex: packOf(id), num, pos: 0, lock: false, createTime: 0 }];
      }
      const pieces = isSingle(id) ? Array<number>(num).fill(1) : [num];
      return pieces.map((piece) => ({ ...putIn(bag, this.player, id, piece), num: piece }));
    });
    if (gained.length) this.player.push(silent ? OBTAINED_SILENTLY : OBTAINED, gained);
    return gained;
  }

  /** Takes the price of something, or refuses when anything of it is short. */
  take(costs: Goods[]) {
    const taken: Goods[] = [];
    for (const { id, num } of costs) {
      if (this.count(id) < num) throw new Refusal(`${nameOf(id)}不足`);
      const value = valueItems.get(id);
      if (value) value.add(this.player, -num);
      else taken.push(...this.takeFrom(this.free(id), num));
    }
    if (taken.length) this.player.push(CONSUMED, taken);
  }

  /** Takes certain things, whole or a part of a pile. */
  takeItems(things: Goods[]) {
    const taken = things.flatMap(({ id, num }) => {
      const item = this.item(id);
      if (item.num < num) throw new Refusal(`${nameOf(item.templateId)}不足`);
      return this.takeFrom([item], num);
    });
    if (taken.length) this.player.push(CONSUMED, taken);
  }

  /** Tells the client of a thing's new state, after it was changed here. */
  pushItem(item: Item) {
    this.player.push(CHANGED, item);
  }

  private free(templateId: number): Item[] {
    return this.items.filter((item) => item.templateId === templateId && !item.pos);
  }

  private takeFrom(items: Item[], num: number): Goods[] {
    const { items: all } = bagOf(this.player);
    const taken: Goods[] = [];
    for (const item of items) {
      const part = Math.min(item.num, num);
      if (!part) break;
      item.num -= part;
      num -= part;
      if (!item.num) delete all[item.id];
      taken.push({ id: item.id, num: part });
    }
    return taken;
  }
}
