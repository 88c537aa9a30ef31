import { AreaActivityId } from '@/conf/activity/ActivityId';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { QuestsPathTemplate } from '@/conf/quests/quests';
import { GameData } from '@/model/meta/GameData';
import { EVENT_WAYS, wayLock } from '@/model/meta/quests/wayLock';

/** An entry that leads somewhere; others only tell. */
const LEADS = '1';
/** Stands for whichever arena is open. */
const ARENAS = 'arenaTotal';

const SHOP = 'shop';
/** Kinds whose target is a single id. */
const SINGLE = ['npc', 'pveScene', 'openMinePath'];

/** A way to get something: a place that the player can go to, or a few words. */
export class ItemPath {
  pathType = '';
  pathTemplate: QuestsPathTemplate | null = null;
  pathTarget: string[] = [];
  /** The player can go there now. */
  available = false;

  /** Reads "1#kind#target" and "2#text". Null for a kind of path that doesn't exist. */
  static create(entry: string): ItemPath | null {
    const [type = '', ...fields] = entry.split('#');
    const path = new ItemPath();
    path.pathType = type;
    if (type === LEADS) {
      const kind = fields.shift() ?? '';
      path.pathTemplate = GameConfig.getQuestsPathTemplate(kind === ARENAS ? openArena() : kind);
      if (!path.pathTemplate) return null;
    }
    path.pathTarget = fields;
    path.available = !!path.pathTemplate && !path.getLockDesc();
    return path;
  }

  /** By target, what can be used now first. */
  static createList(entries: readonly string[]): ItemPath[] {
    const order = ({ pathTarget }: ItemPath) => Number(pathTarget) || 0;
    return entries
      .flatMap((entry) => ItemPath.create(entry) ?? [])
      .sort((a, b) => order(a) - order(b) || Number(b.available) - Number(a.available));
  }

  getName(): string {
    const { pathTemplate, pathTarget } = this;
    if (!pathTemplate) return pathTarget[0] ?? '';
    const { path, name } = pathTemplate;
    const place = Number(pathTarget[0]);
    if (path === SHOP) return GameConfig.getShopGroupTemplate(place)?.name ?? name;
    return EVENT_WAYS.includes(path) ? (name.split('#')[place - 1] ?? name) : name;
  }

  /** When a place opens that is still closed. */
  getLockDesc(): string {
    return this.pathTemplate ? wayLock(this.pathTemplate.path, Number(this.pathTarget[0]) || 0) : '';
  }

  /** As the automatic path takes it. */
  getTarget(): number | (number | string)[] | null {
    const fields = this.pathTarget.map((field) => (/^\d+$/.test(field) ? Number(field) : field));
    if (!fields.length) return null;
    return SINGLE.includes(this.pathTemplate?.path ?? '') ? Number(fields[0]) : fields;
  }
}

function openArena(): string {
  const isRunning = GameData.areaActivityData.isActivityRunning(AreaActivityId.AREA_ARENA);
  return isRunning && GameData.featureData.isFeatureOpen(FeatureId.AREA_ARENA) ? 'areaArena' : 'arena';
}
