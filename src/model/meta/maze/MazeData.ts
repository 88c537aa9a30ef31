import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { MazePointType } from '@/conf/maze/MazePointTemplate';
import type { MazeTemplate } from '@/conf/maze/MazeTemplate';
import type { MazeLevelTemplate } from '@/conf/maze/maze';
import { CounterId } from '@/conf/profile/CounterId';
import type { Goods } from '@/core/ui';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { LastingObjects } from '@/model/meta/LastingObjects';
import type { Astar } from '@/model/meta/pve/Astar';
import { MapTemplate } from '@/model/meta/pve/MapTemplate';
import { refill } from '@/model/meta/refill';
import type { Fields } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import type { Vector2f } from '@/utils/Vector2f';
import { Maze } from './Maze';
import { MazeBuff } from './MazeBuff';
import { type GearRecord, MazeGear } from './MazeGear';
import { MazePoint, type MazePointRecord } from './MazePoint';
import { MazeRole } from './MazeRole';
import { MazeRoom } from './MazeRoom';
import { MazeShopItem } from './MazeShopItem';
import { MazeTarget } from './MazeTarget';
import { MazeWarrior } from './MazeWarrior';

type Place = { x: number; y: number };

/** What unlocks sweeping: the third value is a maze, the fourth one of its difficulties. */
export const SWEEP = 2002;
const USUAL_SPEED = 1.2;

export type WarriorRecord = { templateId: number } & Fields<MazeWarrior>;
export type MazeRecord = { templateId: number } & Fields<Maze>;

/** All of the run but its level. */
export interface RunRecord {
  templateId: number;
  /** 1 under way, 8 can only be settled; on this level 32 the map, 256 monsters and 512 boxes show, 1024 monsters keep away. */
  flags: number;
  warriorList: WarriorRecord[];
  buffList: ({ templateId: number } & Fields<MazeBuff>)[];
  targetList: ({ id: number } & Fields<MazeTarget>)[];
  useItemMap?: Record<number, number>;
  openBoxNum?: number;
  killPointNum?: number;
}

/** The level that the hero enters, and where he stands in it. */
export interface LevelRecord {
  level: number;
  rooms: { templateId: number; entered: boolean }[];
  points: MazePointRecord[];
  gears: GearRecord[];
  role: Place & { dir: number };
}

/** How a run has ended. */
export interface MazeResult {
  templateId: number;
  /** The grade: 3 甲, 2 乙, 1 丙. */
  rank: number;
  /** How much of it was explored, in percent. */
  score: number;
  level: number;
  totalLevel: number;
  levelFinish: boolean;
  killPointNum: number;
  pointNum: number;
  openBoxNum: number;
  boxNum: number;
  finish: boolean;
}

/** A run in which the player has done nothing. */
const NOTHING_DONE = { score: 0, killPointNum: 0, pointNum: 0, openBoxNum: 0, boxNum: 0 };

export type MazeResultRecord = Omit<MazeResult, keyof typeof NOTHING_DONE> & Partial<typeof NOTHING_DONE>;

/**
 * The mazes, and the level through which the player walks. Events: "SCENE_CHANGE" when the hero is in another room or other
 * rooms show, "ENTERED_ROOM_CHANGE", "TARGET_LIST_UPDATE", "BUFF_UPDATE", and "RIDE_START" and "RIDE_END" when a
 * platform carries him.
 */
export class MazeData extends Flagable {
  /** A run is under way. */
  static readonly FLAG_OPEN = 1;
  /** It can only be settled. */
  static readonly FLAG_NO_WAIVE = 8;
  /** What props have revealed of the level, and that its monsters keep away. */
  static readonly FLAG_MAP = 32;
  static readonly FLAG_MONSTERS = 256;
  static readonly FLAG_BOXES = 512;
  static readonly FLAG_AVOID = 1024;

  mazeMap: Record<number, Maze> = {};

  // The run
  /** Its maze; 0: none. */
  templateId = 0;
  level = 0;
  warriorList: MazeWarrior[] = [];
  buffList: MazeBuff[] = [];
  targetList: MazeTarget[] = [];
  /** How often each prop was used on this level. */
  useItemMap: Record<number, number> = {};
  openBoxNum = 0;
  killPointNum = 0;
  /** Gates whose game the player has solved, whether or not the server has heard of it. */
  solvedGates = new Set<number>();
  /** The shop that was looked at last. */
  mazeShopItemList: MazeShopItem[] = [];
  /** Each purchase there asks first. */
  shopBuyAlert = true;

  // The level
  sceneList: MazeRoom[] = [];
  sceneMap: Record<number, MazeRoom> = {};
  currentScene: MazeRoom | null = null;
  pointList: MazePoint[] = [];
  pointMap: Record<number, MazePoint> = {};
  gearList: MazeGear[] = [];
  role: MazeRole | null = null;
  /** Closed area of the ground → the point that closes it. */
  pointDisablePolysMap: Record<number, number> = {};
  /** The scene stands anew after a reconnect or a login. */
  reconnected = false;

  // The end
  /** What the last run has brought. */
  reliableList: Goods[] = [];
  /** Its result waits until the player is back in his scene. */
  showResult = false;
  /** The maze's highest difficulty before it. */
  lastType = 0;

  readonly #mazes = new LastingObjects(Maze);
  #map: MapTemplate | null = null;
  #result: MazeResult | null = null;

  override setData({ mazeList, ...run }: { mazeList?: MazeRecord[]; templateId?: number; flags?: number }): void {
    if (mazeList) this.mazeMap = this.#mazes.renewAll(GameConfig.getSheetList('maze', 'id'), mazeList);
    super.setData(run);
  }

  /** A lost connection takes nobody out of his maze. */
  override dropData(): void {
    if (GameData.reconnect) return;
    super.dropData();
    this.#map = this.#result = null;
  }

  get mazeList(): Maze[] {
    return Object.values(this.mazeMap);
  }

  getMazeTemplate(): MazeTemplate | null {
    return GameConfig.getMazeTemplate(this.templateId);
  }

  getOpenMaze(): Maze | null {
    return (this.hasFlag(MazeData.FLAG_OPEN) && this.mazeMap[this.templateId]) || null;
  }

  /** The player could begin a run there now. A tutorial calls nobody. */
  invites(maze: Maze): boolean {
    const isFree = !this.hasFlag(MazeData.FLAG_OPEN) && GameData.profile.getCd(CounterId.MAZE).getValue() > 0;
    return isFree && !maze.getTemplate().novice && maze.checkUnlock();
  }

  /** Sweeping is unlocked. */
  checkOneKeyMaze(): boolean {
    const [, , mazeId, type] = ConstantTemplate.getValueList(SWEEP);
    return (this.mazeMap[mazeId]?.type ?? 0) >= type;
  }

  get totalLevel(): number {
    return GameConfig.getGroup('mazeLevel', 'id', this.templateId).length;
  }

  /** Null on the last level. */
  getNextMazeLevelTemplate(): MazeLevelTemplate | null {
    return GameConfig.getMazeLevelTemplate(this.templateId, this.level + 1);
  }

  setRun({ warriorList, buffList, targetList, ...run }: RunRecord): void {
    this.warriorList = refill({}, warriorList, 'templateId', () => new MazeWarrior());
    this.buffList = refill({}, buffList, 'templateId', () => new MazeBuff());
    this.targetList = refill({}, targetList, 'id', () => new MazeTarget());
    this.copyFields({ useItemMap: {}, openBoxNum: 0, killPointNum: 0, ...run });
  }

  /** The blessings as they are now; those that stay keep their objects. */
  setBuffs(records: RunRecord['buffList']): void {
    const known = Object.fromEntries(this.buffList.map((buff) => [buff.templateId, buff]));
    this.buffList = refill(known, records, 'templateId', () => new MazeBuff());
    for (const buff of this.buffList) buff.update();
    this.event('BUFF_UPDATE');
  }

  /** One that is new, or has grown. */
  takeBuff(record: RunRecord['buffList'][0]): void {
    const buff = this.getBuff(record.templateId) ?? new MazeBuff();
    if (!this.buffList.includes(buff)) this.buffList = [...this.buffList, buff];
    buff.change(record);
    this.event('BUFF_UPDATE');
  }

  setTargets(records: RunRecord['targetList']): void {
    const known = Object.fromEntries(this.targetList.map((target) => [target.id, target]));
    this.targetList = refill(known, records, 'id', () => new MazeTarget());
    for (const target of this.targetList) target.update();
    this.event('TARGET_LIST_UPDATE');
  }

  getMazeWarrior(templateId: number): MazeWarrior | null {
    return this.warriorList.find((warrior) => warrior.templateId === templateId) ?? null;
  }

  /** Those of the line-up first, then the living, and the stronger before the weaker. */
  getSortedWarriorList(): MazeWarrior[] {
    return [...this.warriorList].sort((a, b) => +b.onFormation - +a.onFormation || +b.alive - +a.alive || b.fc - a.fc);
  }

  /** The one who needs it most. Nobody heals the dead. */
  getCureWarrior(): MazeWarrior | null {
    const hurt = this.warriorList.filter(({ alive, hp, totalHp }) => alive && hp < totalHp);
    return hurt.sort((a, b) => a.hpPercent - b.hpPercent)[0] ?? null;
  }

  isAllDead(): boolean {
    return this.warriorList.length > 0 && this.warriorList.every(({ alive }) => !alive);
  }

  getBuff(templateId: number): MazeBuff | null {
    return this.buffList.find((buff) => buff.templateId === templateId) ?? null;
  }

  getShowTargetList(): MazeTarget[] {
    return this.targetList;
  }

  setShopItems(records: readonly ({ pointId: number; templateId: number } & Fields<MazeShopItem>)[]): void {
    this.mazeShopItemList = refill({}, records, 'templateId', () => new MazeShopItem());
    this.update();
  }

  getMazeShopItem(pointId: number, templateId: number): MazeShopItem | null {
    return this.mazeShopItemList.find((good) => good.pointId === pointId && good.templateId === templateId) ?? null;
  }

  setLevel({ level, rooms = [], points = [], gears = [], role }: LevelRecord): void {
    this.level = level;
    this.#map = null;
    this.sceneList = rooms.map(({ templateId, entered }) => Object.assign(new MazeRoom(templateId, this), { entered }));
    this.sceneMap = Object.fromEntries(this.sceneList.map((room) => [room.templateId, room]));
    this.pointList = [];
    this.pointMap = {};
    for (const record of points) this.addPoint(MazePoint.create(record));
    this.gearList = gears.map((gear) => new MazeGear(gear));
    const { name, title, titleColor, bodyAssets, weaponAssets } = GameData.profile.getRoleData();
    const look = { name, title, titleColor, bodyAssets, weaponAssets };
    this.role = Object.assign(new MazeRole(), { ...look, ...role, speedable: true });
    this.role.speed = GameConfig.getAssetsTemplate(bodyAssets)?.speed || USUAL_SPEED;
    this.role.hpPercent = this.warriorList.find(({ major }) => major)?.hpPercent ?? 1;
    this.role.scene = this;
    this.currentScene = this.getRoomAt(this.role);
  }

  addPoint(point: MazePoint, roomId = point.getPointTemplate().room): void {
    const room = this.sceneMap[roomId];
    point.scene = room;
    room.pointList.push(point);
    this.pointList.push(point);
    this.pointMap[point.id] = point;
  }

  removePoint(point: MazePoint): void {
    const { scene } = point;
    if (scene) scene.pointList = scene.pointList.filter((other) => other !== point);
    this.pointList = this.pointList.filter((other) => other !== point);
    delete this.pointMap[point.id];
  }

  /** The ground of all rooms together, with the lanes of the platforms between them. */
  get map(): MapTemplate {
    this.#map ??= this.layGround();
    return this.#map;
  }

  get astar(): Astar {
    return this.map.astar;
  }

  /** As much lies beyond the last rooms as before the first. */
  get width(): number {
    return this.sceneList.length && lengthOf(this.sceneList.map(({ ox, width }) => [ox, width]));
  }

  get height(): number {
    return this.sceneList.length && lengthOf(this.sceneList.map(({ oy, height }) => [oy, height]));
  }

  get roomList(): MazeRoom[] {
    return this.sceneList;
  }

  get enteredRoomCount(): number {
    return this.sceneList.filter(({ entered }) => entered).length;
  }

  get isMapShown(): boolean {
    return this.hasFlag(MazeData.FLAG_MAP);
  }

  getRoomAt(place: Place): MazeRoom | null {
    return this.sceneList.find(({ bound }) => bound.isIn(place)) ?? null;
  }

  /** The hero has moved. Gives the room that he has just come into. */
  checkRoom(): MazeRoom | null {
    const room = this.role && this.getRoomAt(this.role);
    if (!room || room === this.currentScene) return null;
    this.currentScene = room;
    const isNew = !room.entered;
    room.entered = true;
    this.event('SCENE_CHANGE');
    if (isNew) this.event('ENTERED_ROOM_CHANGE');
    return room;
  }

  /**
   * The way to a place, or to the ground that is nearest to it. `triggerWithTarget`: where something bars the only way, it leads
   * up to that; `lastFlags` of `astar` tells so.
   */
  findPath(x1: number, y1: number, x2: number, y2: number, triggerWithTarget = false): Vector2f[] | null {
    const { map } = this;
    const to = map.getPolygonByPos(x2, y2) ? { x: x2, y: y2 } : map.findNear(x2, y2);
    const from = { x: x1, y: y1 };
    return triggerWithTarget ? map.astar.getPathUpTo(from, to) : map.astar.getPath(from, to);
  }

  /** Closes the ground under whatever bars the way, and opens all other. */
  setUpDisableLandTypes(): void {
    const { map } = this;
    const barred = this.pointList.filter((point) => point.isBlocking());
    const areas = barred.flatMap(({ id, x, y }) => {
      const polygon = map.getPolygonByPos(x, y);
      return polygon ? [{ id, polygon }] : [];
    });
    map.block(areas.map(({ polygon }) => polygon));
    this.pointDisablePolysMap = Object.fromEntries(areas.map(({ id, polygon }) => [polygon.index, id]));
  }

  get birthLocation(): Place {
    return this.pointList.find((point) => point.isSpawn()) ?? this.sceneList[0].bound.getConvexCenter();
  }

  getPointByTemplateId(templateId: number): MazePoint | null {
    return this.pointList.find((point) => point.templateId === templateId) ?? null;
  }

  getExit(): MazePoint | null {
    return this.pointList.find((point) => point.isExit()) ?? null;
  }

  getBossPoints(): MazePoint[] {
    return this.pointList.filter((point) => point.isBoss());
  }

  bossIsAlive(): boolean {
    return this.getBossPoints().some((boss) => boss.isAlive());
  }

  /** How long the exit stays shut, in ms. */
  getExitWait(): number {
    const unlockTime = GameConfig.getMazeLevelTemplate(this.templateId, this.level)?.unlockTime ?? 0;
    return Math.max(0, (this.getOpenMaze()?.initTime ?? 0) + unlockTime - DateUtil.now());
  }

  /** The player can leave the level. */
  checkOpenExit(): boolean {
    return !!this.getExit() && !this.bossIsAlive() && !this.getExitWait();
  }

  /** How many monsters are left. */
  checkHasMonsterExist(): number {
    return this.pointList.filter((point) => point.isAlive()).length;
  }

  /** Boxes that waited for the last monster look different now. */
  checkSceneBoxAssets(): void {
    for (const point of this.pointList) if (point.isPastBox()) point.update();
  }

  currentLevelPointTypeNum() {
    const boxes = this.pointList.filter(({ type }) => type === MazePointType.BOX);
    const monsters = this.pointList.filter((point) => point.isPoint());
    return {
      roomCount: this.sceneList.length,
      enteredRoomCount: this.enteredRoomCount,
      questsNum: this.targetList.length,
      finishNum: this.targetList.filter(({ available }) => available).length,
      boxNum: boxes.length,
      openBoxNum: boxes.filter(({ boxOpen }) => boxOpen > 0).length,
      monsterNum: monsters.length,
      defeatedMonsterNum: monsters.filter((point) => !point.isAlive()).length,
    };
  }

  setSimpleData(result: MazeResultRecord): void {
    this.#result = { ...NOTHING_DONE, ...result };
  }

  clearSimpleData(): void {
    this.#result = null;
  }

  /** Null: nothing waits to be shown. */
  getResultData(): (MazeResult & { lastType: number }) | null {
    return this.#result && { ...this.#result, lastType: this.lastType };
  }

  private layGround(): MapTemplate {
    const { sceneList, gearList, width, height } = this;
    const shifted = sceneList.map(({ picture, ox, oy }) =>
      picture.polygons.map(({ points }) => points.flatMap(({ x, y }) => [x + ox, y + oy])),
    );
    const polygons = [...shifted.flat(), ...gearList.map(({ lane }) => lane)];
    const file = { width, height, cellWidth: width, cellHeight: height, cells: 0, thumbScale: 0, polygons };
    const map = new MapTemplate().setData(file);
    let first = 0;
    for (const [i, room] of sceneList.entries()) {
      room.polygonList = map.polygons.slice(first, first + shifted[i].length);
      first += shifted[i].length;
    }
    const roomsAround = (room: MazeRoom) => {
      const next = room.polygonList.flatMap(({ doors }) => doors.map(({ to }) => to));
      // Over a lane to whoever lives beyond it.
      const beyond = next.filter(({ index }) => index >= first).flatMap(({ doors }) => doors.map(({ to }) => to));
      const reached = new Set([...next, ...beyond]);
      return sceneList.filter((other) => other !== room && other.polygonList.some((polygon) => reached.has(polygon)));
    };
    for (const room of sceneList) room.neighbours = roomsAround(room);
    return map;
  }
}

const lengthOf = (rooms: readonly number[][]) =>
  Math.min(...rooms.map(([from]) => from)) + Math.max(...rooms.map(([from, length]) => from + length));
