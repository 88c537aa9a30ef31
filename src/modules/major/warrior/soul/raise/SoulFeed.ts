import { GameConfig } from '@/conf/GameConfig';
import type { Goods } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { SoulEquip } from '@/model/meta/gear/SoulEquip';
import type { Item } from '@/model/meta/item/Item';
import { Updater } from '@/model/meta/Updater';
import { BAG, FEED, isPiece, suitOf } from '../souls';

const ORANGE = 5;

/** Something that can be fed, and how many of it are chosen. */
export class SoulEquipConsume extends Updater {
  num = 0;

  constructor(readonly item: Item) {
    super();
  }

  /** Of one. */
  get exp(): number {
    const { template } = this.item;
    if (template.category === FEED) return template.resNum;
    return GameConfig.getSoulEquipLevelTemplate(template.color, levelOf(this.item))?.awardExp ?? 0;
  }

  choose(num: number): void {
    this.num = Math.max(0, Math.min(num, this.item.num));
    this.update();
  }
}

/** What can be fed to one piece, what of it is chosen, and how far that would raise the piece. */
export class SoulFeed {
  /** In the order in which they show. */
  consumeArr: SoulEquipConsume[] = [];

  constructor(private readonly soul: SoulEquip) {}

  /** As the request names them. */
  get chosen(): Goods[] {
    return this.consumeArr.filter(({ num }) => num > 0).map(({ item, num }) => ({ id: item.id, num }));
  }

  /** Where the piece would stand with all that is chosen. */
  get target(): { level: number; exp: number } {
    let level = this.soul.strengthenLevel;
    let exp = this.consumeArr.reduce((sum, consume) => sum + consume.num * consume.exp, this.soul.strengthenExp);
    for (let need = this.needOf(level); need && exp >= need; need = this.needOf(++level)) exp -= need;
    return { level, exp: this.needOf(level) ? exp : 0 };
  }

  /** More would be wasted. */
  get isAtTop(): boolean {
    return !this.needOf(this.target.level);
  }

  /** The experience that fills a level; 0 at the top. */
  needOf(level: number): number {
    const template = GameConfig.getSoulEquipLevelTemplate(this.soul.item.template.color, level);
    return template?.getNextTemplate() ? template.consumeExp : 0;
  }

  /** Looks into the bag again. What is no longer offered is no longer chosen. */
  rebuild(): void {
    const counts = new Map(this.chosen.map(({ id, num }) => [id, num]));
    const items = GameData.itemData.getItemPack(BAG).getItemList();
    this.consumeArr = items
      .filter((item) => this.isOffered(item))
      .sort(sortSeed)
      .map((item) => new SoulEquipConsume(item));
    if (!this.needOf(this.soul.strengthenLevel)) return;
    for (const consume of this.consumeArr) consume.choose(counts.get(consume.item.id) ?? 0);
  }

  clear(): void {
    for (const consume of this.consumeArr) consume.choose(0);
  }

  /** Chooses the least precious things until the next level is reached. */
  fill(): void {
    const { level, exp } = this.target;
    let missing = this.needOf(level) - exp;
    for (const consume of [...this.consumeArr].sort((a, b) => sortConsume(a.item, b.item))) {
      if (missing <= 0) return;
      const more = Math.min(consume.item.num - consume.num, Math.ceil(missing / Math.max(1, consume.exp)));
      consume.choose(consume.num + more);
      missing -= more * consume.exp;
    }
  }

  private isOffered(item: Item): boolean {
    if (item.num <= 0 || item.id === this.soul.item.id) return false;
    if (!isPiece(item)) return item.template.category === FEED;
    const soul = item.getInstance(SoulEquip);
    const isSpared = item.template.color >= ORANGE && !GameData.profile.simpleData.soulSelect;
    return !!soul && !soul.forge && !soul.locked && !isSpared;
  }
}

const levelOf = (item: Item) => item.getInstance(SoulEquip)?.strengthenLevel ?? 0;
const materialsFirst = (a: Item, b: Item) => b.categoryTemplate.type - a.categoryTemplate.type;

const weakerFirst = (a: Item, b: Item) =>
  levelOf(a) - levelOf(b) ||
  suitOf(a) - suitOf(b) ||
  b.template.category - a.template.category ||
  a.getFc() - b.getFc() ||
  b.id - a.id;

/** The order of the grid: the best materials, then the poorest pieces. */
const sortSeed = (a: Item, b: Item) =>
  materialsFirst(a, b) || (a.template.color - b.template.color) * (isPiece(a) ? 1 : -1) || weakerFirst(a, b);

/** The order of the fill. */
const sortConsume = (a: Item, b: Item) =>
  a.template.color - b.template.color || materialsFirst(a, b) || weakerFirst(a, b);
