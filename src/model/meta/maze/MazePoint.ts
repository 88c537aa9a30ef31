import { GameConfig } from '@/conf/GameConfig';
import { MazePointTemplate, MazePointType } from '@/conf/maze/MazePointTemplate';
import { MazeSceneCollectTemplate } from '@/conf/maze/MazeSceneCollectTemplate';
import { clock } from '@/engine';
import { RoleData } from '@/model/meta/look/RoleData';
import { Astar } from '@/model/meta/pve/Astar';
import type { Polygon } from '@/model/meta/pve/Polygon';
import { DataUtil } from '@/utils/DataUtil';
import type { MazeRoom } from './MazeRoom';

type Place = { x: number; y: number };

const { BOX, COLLECT, ALTAR, SPRING, SWITCH, BOSS_SWITCH, FOOT_SWITCH, MONSTER, BOSS, BRIDGE, OBSTACLE, GATE } =
  MazePointType;

const PATROL_SPEED = 0.3;
/** It stands at each turn of its round. */
const REST_MS = 1600;
const BUBBLE_MS = 3000;

/** What the server tells of a point. All else stands in its sheet. */
export interface MazePointRecord {
  templateId: number;
  id?: number; // left out, it is the template's
  flags?: number; // 1 done, 2 a box turned monster, 4 a trader with goods left, 16 a dry spring
  /** How often a box was tapped and opened, of those that take several. */
  boxClick?: number;
  boxOpen?: number;
  bodyAssets?: number; // of what a box has turned into
  buffList?: number[]; // the blessings that an altar offers
}

/** Something or somebody in a level. A guard walks its round, until it sees the hero. */
export class MazePoint extends RoleData {
  /** Beaten, open, laid or removed. */
  static readonly FLAG_DONE = 1;
  /** A box that has turned out to be a monster. */
  static readonly FLAG_MONSTER = 2;
  /** A trader who still has something to sell. */
  static readonly FLAG_GOODS = 4;
  /** The exit was found. */
  static readonly FLAG_FOUND = 8;
  /** A spring that is dry. */
  static readonly FLAG_USED = 16;

  declare scene: MazeRoom | null;
  templateId = 0;
  hpPercent = 1;
  boxClick = 0;
  boxOpen = 0;
  /** What a switch opens. */
  target = 0;
  /** The blessings that an altar offers. */
  buffList: number[] = [];

  /** Where it belongs, and where it has left its round. */
  position: Place = { x: 0, y: 0 };
  guardEndPoint: Place | null = null;
  pathList: Place[] = [];
  pathIndex = 0;
  /** Held where it is, and the walk that it goes on with afterwards. */
  lockMove = false;
  lastPath: Place[] | null = null;
  /** It may go after the hero. */
  isFollow = true;
  /** Where it stood when the hero last set out for it. */
  markX = 0;
  markY = 0;
  /** What a box says when it has turned. */
  sceneBoxDialoguesStartTime = 0;
  sceneBoxDialoguesTime = BUBBLE_MS;

  #restsUntil = 0;
  #astar: Astar | null = null;

  /** Takes what the sheet and the server say of it. */
  static create(record: MazePointRecord & Partial<Place>): MazePoint {
    const point = new MazePoint();
    const { id, name, hideName, x, y, dir, assets, path, target } = GameConfig.getMazePointTemplate(record.templateId)!;
    Object.assign(point, { id, x, y, dir, target, bodyAssets: assets, pathList: path, name: hideName ? '' : name });
    // Two of a kind don't move in step.
    point.frame = DataUtil.random(0, 9);
    point.setData(record);
    point.position = { x: point.x, y: point.y };
    return point;
  }

  override setData(record: Partial<MazePoint> | null): void {
    super.setData(record);
    if (this.isSpent()) this.action = 'attack';
  }

  getPointTemplate(): MazePointTemplate {
    return GameConfig.getMazePointTemplate(this.templateId)!;
  }

  getMazeSceneCollectTemplate(): MazeSceneCollectTemplate | null {
    return GameConfig.getMazeSceneCollectTemplate(this.getPointTemplate().collect);
  }

  get type(): number {
    return this.getPointTemplate().type;
  }

  /** A monster, wherever it comes from. */
  isPoint(): boolean {
    return this.isOf(MONSTER | BOSS | BOSS_SWITCH);
  }

  isCollect(): boolean {
    return this.isOf(BOX | COLLECT);
  }

  isBox(): boolean {
    return this.isOf(BOX);
  }

  /** A box that waits for the last monster. */
  isPastBox(): boolean {
    return this.isCollect() && this.getPointTemplate().category === MazePointTemplate.WAITS;
  }

  isBoss(): boolean {
    return this.isOf(BOSS);
  }

  isBossSwitch(): boolean {
    return this.isOf(BOSS_SWITCH);
  }

  isFootSwitch(): boolean {
    return this.isOf(FOOT_SWITCH);
  }

  isSwitch(): boolean {
    return this.isOf(SWITCH | FOOT_SWITCH);
  }

  isAltar(): boolean {
    return this.isOf(ALTAR);
  }

  isSpring(): boolean {
    return this.isOf(SPRING);
  }

  isSpawn(): boolean {
    return this.isOf(MazePointType.SPAWN);
  }

  isExit(): boolean {
    return this.isOf(MazePointType.EXIT);
  }

  isTrader(): boolean {
    return this.isOf(MazePointType.TRADER);
  }

  isTask(): boolean {
    return this.isOf(MazePointType.TASK);
  }

  isShop(): boolean {
    return this.isOf(MazePointType.SHOP);
  }

  isBridge(): boolean {
    return this.isOf(BRIDGE);
  }

  isObstacle(): boolean {
    return this.isOf(OBSTACLE | GATE);
  }

  /** What switches and games open. */
  isGear(): boolean {
    return this.isBridge() || this.isObstacle();
  }

  /** Can be fought, and hasn't been beaten. */
  isAlive(): boolean {
    return (this.isPoint() || this.hasFlag(MazePoint.FLAG_MONSTER)) && !this.hasFlag(MazePoint.FLAG_DONE);
  }

  /** Nobody passes it. */
  isBlocking(): boolean {
    if (this.isGear()) return !this.hasFlag(MazePoint.FLAG_DONE);
    return this.getPointTemplate().category === MazePointTemplate.BARS && this.isAlive();
  }

  /** A beaten monster is gone, and so are emptied boxes that don't stay. */
  isAvailable(): boolean {
    if (this.isPoint() || this.hasFlag(MazePoint.FLAG_MONSTER)) return this.isAlive();
    const { collectNum = 0, collectNumInitial = 0, finishState } = this.getMazeSceneCollectTemplate() ?? {};
    const stays = !this.isCollect() || finishState === MazeSceneCollectTemplate.CHEST;
    return stays || this.boxOpen < collectNum + collectNumInitial;
  }

  /** It finds its ways within its room: no guard rides on a platform. */
  override get astar(): Astar | null {
    const { scene } = this;
    if (scene) this.#astar ??= new Astar(scene.polygonList, scene.map.closed);
    return this.#astar;
  }

  /** The ground of a bridge or of a foot switch. */
  getSwitchPolygon(): Polygon | null {
    const isFlat = this.isBridge() || this.isFootSwitch();
    return (isFlat && this.scene?.map.getPolygonByPos(this.x, this.y)) || null;
  }

  /** Goes on with its round. */
  guard(): void {
    const { pathList } = this;
    if (this.path || !pathList.length || clock.now < this.#restsUntil) return;
    this.speed = PATROL_SPEED;
    this.setPath(this.astar?.getPath(this, pathList[this.pathIndex % pathList.length]) ?? null);
    this.pathIndex = (this.pathIndex + 1) % pathList.length;
    this.#restsUntil = Math.max(clock.now, this.moveEnd) + REST_MS;
  }

  /** It leaves its round here, and comes back to this place. */
  saveGuardLeftPath(): void {
    this.guardEndPoint = { x: this.x, y: this.y };
  }

  /** Stands still until it is let go. */
  hold(): void {
    if (!this.lockMove) this.lastPath = this.path?.slice(1) ?? null;
    this.lockMove = true;
    this.setPath(null);
  }

  letGo(): void {
    if (!this.lockMove) return;
    this.lockMove = false;
    this.isFollow = true;
    if (this.lastPath) this.setPath(this.lastPath);
    this.lastPath = null;
  }

  /** A box that was opened, a switch, a spring or an altar that has done its work: it looks so from now on. */
  private isSpent(): boolean {
    if (this.isCollect()) return this.boxOpen > 0 && !this.hasFlag(MazePoint.FLAG_MONSTER);
    const { FLAG_DONE, FLAG_USED } = MazePoint;
    return this.isOf(SWITCH | FOOT_SWITCH | ALTAR | SPRING) && (this.hasFlag(FLAG_DONE) || this.hasFlag(FLAG_USED));
  }

  private isOf(types: number): boolean {
    return (this.type & types) !== 0;
  }
}
