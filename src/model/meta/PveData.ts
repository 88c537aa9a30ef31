import { GameConfig } from '@/conf/GameConfig';
import type { PvePoint } from './PvePoint';
import { PveScene } from './PveScene';
import { Updater } from './Updater';

/** The scenes to walk in, and what the player has passed in them. */
export class PveData extends Updater {
  /** Where the player is. */
  currScene: PveScene | null = null;
  /** The scenes that the player has been in. */
  pveSceneDic: Record<number, PveScene> = {};
  placeDic: Record<number, any> = {};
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
