import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { QuestsPathTemplate } from '@/conf/quests/quests';
import { GameData } from '@/model/meta/GameData';
import { EVENT_WAYS, wayLock } from '@/model/meta/quests/wayLock';
import type { Shop } from '@/model/meta/shop/Shop';

/** An entry that leads somewhere; others only tell. */
const LEADS = '1';
/** Stands for whichever arena is open. */
const ARENAS = 'arenaTotal';

const SHOP = 'shop';
/** Kinds whose target is a single id. */
const SINGLE = ['npc', 'pveScene', 'openMinePath'];

/** A way to get something: a place that the player can go to, or a few words. */
export class ItemPath {
  pathTemplate: QuestsPathTemplate | null = null;
  pathTarget: string[] = [];
  /** The player can go there now. */
  available = false;
  /** What he goes there for; 0: anything. */
  private itemId = 0;

  /** Reads "1#kind#target" and "2#text". Null for a kind of path that doesn't exist. */
  static create(entry: string, itemId = 0): ItemPath | null {
    const [type = '', ...fields] = entry.split('#');
    const path = new ItemPath();
    path.itemId = itemId;
    if (type === LEADS) {
      const kind = fields.shift() ?? '';
      path.pathTemplate = GameConfig.getQuestsPathTemplate(kind === ARENAS ? openArena() : kind);
      if (!path.pathTemplate) return null;
    }
    path.pathTarget = fields;
    path.available = !!path.pathTemplate && !path.getLockDesc();
    return path;
  }

  /** The ways to an item, by target, what can be used now first. */
  static createList(entries: readonly string[], itemId = 0): ItemPath[] {
    const order = ({ pathTarget }: ItemPath) => Number(pathTarget) || 0;
    return entries
      .flatMap((entry) => ItemPath.create(entry, itemId) ?? [])
      .sort((a, b) => order(a) - order(b) || Number(b.available) - Number(a.available));
  }

  /** There the item is bought. */
  get isShop(): boolean {
    return this.pathTemplate?.path === SHOP;
  }

  getName(): string {
    const { pathTemplate, pathTarget } = this;
    if (!pathTemplate) return pathTarget[0] ?? '';
    const { path, name } = pathTemplate;
    const place = Number(pathTarget[0]);
    if (this.isShop) return GameConfig.getShopGroupTemplate(place)?.name ?? name;
    return EVENT_WAYS.includes(path) ? (name.split('#')[place - 1] ?? name) : name;
  }

  /** When a place opens that is still closed, or what its shop asks of a buyer. */
  getLockDesc(): string {
    const { pathTemplate, pathTarget } = this;
    return pathTemplate ? wayLock(pathTemplate.path, Number(pathTarget[0]) || 0) || this.getShopLock() : '';
  }

  /** As the automatic path takes it. */
  getTarget(): number | (number | string)[] | null {
    const fields = this.pathTarget.map((field) => (/^\d+$/.test(field) ? Number(field) : field));
    if (!fields.length) return null;
    if (this.isShop) return [...fields, ...this.findShop()];
    return SINGLE.includes(this.pathTemplate?.path ?? '') ? Number(fields[0]) : fields;
  }

  /** The type of the shop that has the item, of those that open together. */
  private findShop(): number[] {
    const shop = this.pathTarget.length > 1 ? null : this.getSellers()[0];
    return shop ? [shop.type] : [];
  }

  /** What the player lacks where nobody sells him the item yet. */
  private getShopLock(): string {
    const locks = this.getSellers().flatMap((shop) => shop.goodsWith(this.itemId).map((good) => good.getLockDesc()));
    return locks.every((lock) => lock) ? (locks[0] ?? '') : '';
  }

  private getSellers(): Shop[] {
    const { pathTarget, itemId } = this;
    const group = this.isShop ? GameData.shopData.shopGroupMap[Number(pathTarget[0])] : null;
    return group?.shopList.filter((shop) => shop.goodsWith(itemId).length) ?? [];
  }
}

function openArena(): string {
  const isRunning = GameData.areaActivityData.isActivityRunning(AreaActivityId.AREA_ARENA);
  return isRunning && GameData.featureData.isFeatureOpen(FeatureId.AREA_ARENA) ? 'areaArena' : 'arena';
}
