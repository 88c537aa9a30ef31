import { GameConfig } from '@/conf/GameConfig';
import type { PvePointTemplate } from '@/conf/sheets/pve';
import type { PvePoint } from './PvePoint';
import { PveScene } from './PveScene';
import type { RoleData } from './RoleData';
import { Updater } from './Updater';

/** The scenes to walk in, and what the player has passed in them. */
export class PveData extends Updater {
  /** Where the player is. */
  currScene: PveScene | null = null;
  /** The scenes that the player has been in. */
  pveSceneDic: Record<number, PveScene> = {};
  placeDic: Record<number, any> = {};
  /** Those who follow the player, as they stand in the scene. */
  followList: RoleData[] = [];
  isReconnect = false;
  showClearance = false;
  fightBeforeList: any[] = [];
  /** The screen to open once the next scene has been entered; 0: none. */
  pveScenePopupFeature = 0;

  readonly #scenes: Record<number, PveScene> = {};

  /** Any scene of the sheet, and always the same object for it. */
  getScene(id: number): PveScene | null {
    if (!GameConfig.getPveSceneTemplate(id)) return null;
    this.#scenes[id] ??= Object.assign(new PveScene(), { templateId: id });
    return this.#scenes[id];
  }

  /** Null when the player has never been there. */
  getPveScene(id: number): PveScene | null {
    return this.pveSceneDic[id] ?? null;
  }

  getPvePoint(id: number): PvePoint | null {
    return this.getPveScene(GameConfig.getPvePointTemplate(id)?.scene ?? 0)?.pointMap[id] ?? null;
  }

  /** The exits to take on the shortest way from one scene to another; none when there is no way. */
  findScenePath(from: number, to: number): PvePointTemplate[] {
    const ways = new Map<number, PvePointTemplate[]>([[from, []]]);
    for (const [scene, way] of ways) {
      if (scene === to) return way;
      if (scene !== from && !this.getScene(scene)?.open) continue;
      for (const exit of GameConfig.getGroup('pvePoint', 'scene', scene)) {
        const next = exit.isEntry() ? exit.getPre()?.scene : undefined;
        if (next && !ways.has(next)) ways.set(next, [...way, exit]);
      }
    }
    return [];
  }

  isPointPass(id: number): boolean {
    return this.getPveScene(GameConfig.getPvePointTemplate(id)?.scene ?? 0)?.isPointPass(id) ?? false;
  }

  isScenePass(id: number): boolean {
    return this.getPveScene(id)?.isPass() ?? false;
  }

  override dropData(): void {
    super.dropData();
    for (const scene of Object.values(this.#scenes)) scene.dropData();
  }
}
