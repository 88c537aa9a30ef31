import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { PvePointTemplate } from '@/conf/pve/pve';
import type { Callback } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { LastingObjects } from '@/model/meta/LastingObjects';
import type { RoleData } from '@/model/meta/look/RoleData';
import { Updater } from '@/model/meta/Updater';
import { PvePlace } from './PvePlace';
import type { PvePoint } from './PvePoint';
import { PveScene } from './PveScene';
import { PveSceneAward } from './PveSceneAward';
import type { PveShine } from './PveShine';

/** A scene as the server tells of it. */
export interface SceneProgress extends Partial<PveScene> {
  templateId: number;
  /** The player has been there. */
  entered?: boolean;
}

interface PveRecord {
  scenes?: SceneProgress[];
  clearPlaces?: number[];
  /** The scenes whose award was taken. */
  sceneAwards?: number[];
}

/** The scenes to walk in, and what the player has passed in them. */
export class PveData extends Updater {
  /** Where the player is. */
  currScene: PveScene | null = null;
  /** The scenes that the player has been in. */
  pveSceneDic: Record<number, PveScene> = {};
  /** Places of the world map, by their ids. */
  placeDic: Record<number, PvePlace> = {};
  /** Places whose clouds on the world map have lifted. */
  clearPlaces: number[] = [];
  /** Those who follow the player, as they stand in the scene. */
  followList: RoleData[] = [];
  isReconnect = false;
  /** How much the scene looks like a memory: 0 to 1. */
  memoryMode = 0;
  showClearance = false;
  fightBeforeList: number[] = [];
  /** Runs when a fight against somebody whom a quest names has been won. */
  npcFightHandler: Callback = null;
  /** The screen to open once the next scene has been entered; 0: none. */
  pveScenePopupFeature = 0;

  shineMap: Record<number, PveShine> = {};
  /** The last blow against a statue was too weak. */
  breakStoneFail = false;
  /** What the hero has put away for the hammer; 0: nothing. */
  oldWeapon = 0;

  /** What the first pass of each scene brings, in the order of the way through them. */
  pveSceneAwardList: PveSceneAward[] = [];
  pveSceneAwardMap: Record<number, PveSceneAward> = {};

  readonly #scenes: Record<number, PveScene> = {};
  readonly #awards = new LastingObjects(PveSceneAward);

  /** Any scene of the sheet, and always the same object for it. */
  getScene(id: number): PveScene | null {
    if (!GameConfig.getPveSceneTemplate(id)) return null;
    const scene = (this.#scenes[id] ??= new PveScene());
    // Another player's login has emptied it.
    scene.templateId = id;
    return scene;
  }

  /** Null when the player has never been there. */
  getPveScene(id: number): PveScene | null {
    return this.pveSceneDic[id] ?? null;
  }

  getPvePlace(id: number): PvePlace | null {
    return this.placeDic[id] ?? null;
  }

  get placeList(): PvePlace[] {
    return Object.values(this.placeDic);
  }

  /** The place of the scene where the player is. */
  getCurrentPlace(): PvePlace | null {
    return this.getPvePlace(this.currScene?.getTemplate().place ?? 0);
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
        const isThere = exit.isEntry() && GameData.profile.simpleData.isEntryAvailable(exit.id);
        const next = isThere ? exit.getPre()?.scene : undefined;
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

  get shineList(): PveShine[] {
    return Object.values(this.shineMap);
  }

  /** The scenes to idle in, in their order. */
  get pveHangUpList(): PveScene[] {
    const templates = GameConfig.getSheetList('pveScene', 'id').filter(({ hangUp }) => hangUp > 0);
    return templates.sort((a, b) => a.order - b.order).map(({ id }) => this.getScene(id)!);
  }

  /** The last of them that the player has passed. */
  getMaxHangUpScene(): PveScene | null {
    return this.pveHangUpList.findLast((scene) => scene.isPass()) ?? null;
  }

  /** Finds out anew which scenes bring an award. Without `taken`, what was received stays so. */
  setPveSceneAwardList(
    taken = this.pveSceneAwardList.flatMap((award) => (award.received ? award.templateId : [])),
  ): void {
    const received = taken.map((templateId) => ({ templateId, received: true }));
    const scenes = GameConfig.getSheetList('pveScene', 'id').filter(({ award }) => award);
    this.pveSceneAwardMap = this.#awards.renewAll(scenes, received);
    this.pveSceneAwardList = Object.values(this.pveSceneAwardMap);
  }

  /** The first award that the player hasn't taken yet. */
  getNextPveSceneAward(): AwardItem | null {
    return this.nextAward?.getTemplate().award ?? null;
  }

  /** The scene to pass for that award; null when nothing is left to do for it. */
  getNextPveScene(): PveScene | null {
    const next = this.nextAward;
    return next && !next.isPass() ? this.getScene(next.templateId) : null;
  }

  private get nextAward(): PveSceneAward | null {
    if (!this.pveSceneAwardList.length) this.setPveSceneAwardList();
    return this.pveSceneAwardList.find((award) => !award.received) ?? null;
  }

  /** How far the player has come in all scenes. */
  override setData({ scenes = [], clearPlaces = [], sceneAwards = [] }: PveRecord): void {
    this.clearPlaces = clearPlaces;
    this.setPveSceneAwardList(sceneAwards);
    for (const { entered, ...progress } of scenes) {
      const scene = this.getScene(progress.templateId);
      scene?.setUpdate(progress);
      if (scene && entered) this.pveSceneDic[scene.templateId] = scene;
    }
    for (const { id } of GameConfig.getSheetList('pvePlace', 'id')) {
      this.placeDic[id] ??= new PvePlace(id);
      this.placeDic[id].checkPass();
    }
  }

  override dropData(): void {
    super.dropData();
    for (const scene of Object.values(this.#scenes)) scene.dropData();
  }
}
