import { PROPS } from '@/conf/goods';
import { needRow, row } from '../sheets';
import { area } from './area';
import { did } from './deeds';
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

/** What a run through a maze has brought. Nobody can spend it before the run is settled. */
const SPOILS = 80;

/** A number of the role that sheets give and take like a thing. */
export interface ValueItem {
  count(player: Player): number;
  /** Takes, too: `num` may be below 0. */
  add(player: Player, num: number): void;
}

declare module './remote' {
  interface Remote {
    /** Goods that lie in no bag, by item id. */
    valueItems?: Record<number, ValueItem>;
    /** Packs whose things never pile up, since each has a state of its own. */
    singlePacks?: number[];
    /** Further things that never pile up, by item id. */
    singleItems?: number[];
    /** Categories that lie in such a pack in piles all the same. */
    piledCategories?: number[];
    /** Makes the own state of a new thing, by pack. An older thing gets the fields that it lacks. */
    instanceMakers?: Record<number, (templateId: number, player: Player) => object>;
    /** What follows when a new thing has come into a pack. */
    arrivals?: Record<number, (player: Player, item: Item) => void>;
  }
}

const valuesOf = area('values', () => ({}) as Record<number, number>);

/** A number that nothing else is done with yet. */
export const plainValue = (id: number): ValueItem => ({
  count: (player) => valuesOf(player)[id] ?? 0,
  add: (player, num) => {
    valuesOf(player)[id] = (valuesOf(player)[id] ?? 0) + num;
  },
});

/** The uses of a counter. */
export const counterValue = (counter: number): ValueItem => ({
  count: (player) => player.counter(counter).left,
  add: (player, num) => player.counter(counter).add(num),
});

const packOf = (templateId: number): number =>
  needRow('itemCategory', needRow('item', templateId).category!).packIndex ?? PROPS;

const nameOf = (templateId: number) => row('item', templateId)?.name ?? '道具';

const bagOf = area('bag', () => ({ items: {} as Record<number, Item>, nextId: 1 }));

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
    const value = this.valueItem(templateId);
    if (value) return value.count(this.player);
    return this.free(templateId).reduce((sum, item) => sum + item.num, 0);
  }

  /** Whether it is a number of the role, and lies in no bag. */
  isValue(templateId: number): boolean {
    return !!this.valueItem(templateId);
  }

  /** Whether things of a kind never pile up. */
  isSingle(templateId: number): boolean {
    const { remotes } = this.player.world;
    if (remotes.all('singleItems').includes(templateId)) return true;
    const isPiled = remotes.all('piledCategories').includes(needRow('item', templateId).category!);
    return !isPiled && remotes.all('singlePacks').includes(packOf(templateId));
  }

  /** Puts goods into the bag and tells the client, with floating tips unless it is silent. */
  give(goods: Goods[], silent = false): Item[] {
    const gained = this.add(goods);
    if (gained.length) this.player.push(silent ? OBTAINED_SILENTLY : OBTAINED, gained);
    return gained;
  }

  /** Puts goods into the bag without a word: for answers that carry the records themselves. */
  add(goods: Goods[]): Item[] {
    return this.putTogether(goods, ({ id, num }) => {
      const value = this.valueItem(id);
      if (value) {
        value.add(this.player, num);
        // The client counts it in its tips and keeps it nowhere.
        return [{ id: 0, templateId: id, packIndex: packOf(id), num, pos: 0, lock: false, createTime: 0 }];
      }
      const pieces = this.isSingle(id) ? Array<number>(num).fill(1) : [num];
      return pieces.map((piece) => ({ ...this.putIn(id, piece), num: piece }));
    });
  }

  /** Keeps goods of any kind among the spoils. */
  keep(goods: Goods[]) {
    const kept = this.putTogether(goods, ({ id, num }) => [{ ...this.putIn(id, num, SPOILS), num }]);
    if (kept.length) this.player.push(OBTAINED_SILENTLY, kept);
  }

  /** Takes out all that lies in a pack. */
  empty(packIndex: number): Goods[] {
    return this.remove(this.items.filter((item) => item.packIndex === packIndex));
  }

  /** Takes away all that there is of certain things. That counts as no spending. */
  drop(templateIds: number[]) {
    this.remove(templateIds.flatMap((id) => this.free(id)));
  }

  /** Takes the price of something, or refuses when anything of it is short. */
  take(costs: Goods[]) {
    const taken: Goods[] = [];
    for (const { id, num } of costs) {
      if (this.count(id) < num) throw new Refusal(`${nameOf(id)}不足`);
      const value = this.valueItem(id);
      if (value) value.add(this.player, -num);
      else taken.push(...this.takeFrom(this.free(id), num));
    }
    if (taken.length) this.player.push(CONSUMED, taken);
    for (const goods of costs) if (goods.num > 0) did('spent', this.player, goods);
  }

  /** Takes certain things, whole or a part of a pile. */
  takeItems(things: Goods[]) {
    const spent: Goods[] = [];
    const taken = things.flatMap(({ id, num }) => {
      const item = this.item(id);
      spent.push({ id: item.templateId, num });
      if (item.num < num) throw new Refusal(`${nameOf(item.templateId)}不足`);
      return this.takeFrom([item], num);
    });
    if (taken.length) this.player.push(CONSUMED, taken);
    for (const goods of spent) did('spent', this.player, goods);
  }

  /** Tells the client of a thing's new state, after it was changed here. */
  pushItem(item: Item) {
    this.player.push(CHANGED, item);
  }

  /** Brings things that an older world has saved up to this one's sheets and rules. */
  renew() {
    const { items } = bagOf(this.player);
    for (const item of this.items) {
      const { id, templateId } = item;
      const isMisplaced = item.packIndex !== SPOILS && this.isValue(templateId);
      if (!row('item', templateId) || isMisplaced) delete items[id];
      else {
        const fresh = this.newInstance(templateId);
        if (fresh) item.instance = { ...fresh, ...item.instance };
      }
    }
  }

  private remove(items: Item[]): Goods[] {
    const goods = items.map(({ templateId, num }) => ({ id: templateId, num }));
    const taken = items.flatMap((item) => this.takeFrom([item], item.num));
    if (taken.length) this.player.push(CONSUMED, taken);
    return goods;
  }

  private valueItem(templateId: number) {
    return this.player.world.remotes.find('valueItems', templateId);
  }

  private newInstance(templateId: number) {
    return this.player.world.remotes.find('instanceMakers', packOf(templateId))?.(templateId, this.player);
  }

  private putTogether(goods: Goods[], put: (one: Goods) => Item[]): Item[] {
    const { nextId } = bagOf(this.player);
    const items = goods.flatMap(put);
    if (bagOf(this.player).nextId > nextId) did('found', this.player);
    return items;
  }

  private putIn(templateId: number, num: number, packIndex = packOf(templateId)): Item {
    const bag = bagOf(this.player);
    const pile =
      packIndex !== SPOILS && this.isSingle(templateId)
        ? undefined
        : this.items.find((item) => item.templateId === templateId && item.packIndex === packIndex);
    if (pile) {
      pile.num += num;
      return pile;
    }
    const id = bag.nextId++;
    const [instance, createTime] = [this.newInstance(templateId), this.player.world.clock.now()];
    bag.items[id] = { id, templateId, packIndex, num, pos: 0, lock: false, createTime, instance };
    this.player.world.remotes.find('arrivals', packIndex)?.(this.player, bag.items[id]);
    return bag.items[id];
  }

  private free(templateId: number): Item[] {
    return this.items.filter((item) => item.templateId === templateId && !item.pos && item.packIndex !== SPOILS);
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
