import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { MapFile } from '@/conf/MapFile';
import { PointType, PveSceneTemplate } from '@/conf/pve/pve';
import { loader } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { OpenMine } from '@/model/meta/activity/OpenWeaponMine';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { type Fields, Updater } from '@/model/meta/Updater';
import { MapTemplate } from './MapTemplate';
import type { Polygon } from './Polygon';
import { PvePoint } from './PvePoint';

/** Another player as the server tells of him, or the own role. */
export type RoleRecord = Pick<RoleData, 'id' | 'x' | 'y'> & Partial<RoleData>;

/**
 * A scene to walk in: who and what is there, and how far the player has come. Events: "NPC_UPDATE" when points come or go,
 * "PLAYER_ENTER" and "PLAYER_EXIT" with the role.
 */
export class PveScene extends Updater {
  templateId = 0;

  // Progress, as the server tells it
  open = false;
  pass = false;
  /** The point that was beaten last, and the next one of the story. */
  point = 0;
  nextPoint = 0;
  allPointAttacked = false;
  passedPoints: number[] = [];
  /** Points that the server has shown or hidden; the others are as the sheet says. */
  npcStatus: Record<number, boolean> = {};
  gearStatus: Record<number, boolean> = {};
  /** Surprises that are over. */
  finishSurprise: number[] = [];
  /** By surprise: how often and when last it was set off, and which of its dialogues comes next. */
  surpriseCountMap: Record<number, number> = {};
  surpriseDayTime: Record<number, number> = {};
  surpriseStage: Record<number, number> = {};
  /** The player has idled here. */
  enteredHangUp = false;
  /** Those who follow the player for fun, and where they stand now. */
  npcSpcPos: Record<number, { x: number; y: number } | null> = {};

  /** The player's own role; null until he is here. */
  role: RoleData | null = null;
  /** All others who walk here, and the own role. */
  playerList: RoleData[] = [];

  pointList: PvePoint[] = [];
  pointMap: Record<number, PvePoint> = {};
  entryList: PvePoint[] = [];
  footSwitchList: PvePoint[] = [];
  /** Rafts, by their ids. */
  gearList: Record<number, PvePoint> = {};
  transportMap: Record<number, PvePoint> = {};
  mineList: OpenMine[] = [];

  readonly #points: Record<number, PvePoint> = {};
  readonly #groundByStatus: Record<number, Polygon[]> = {};
  readonly #own = new RoleData();
  #map: MapTemplate | null = null;
  #openGround: MapTemplate | null = null;

  /** What the player has done here goes; the scene stays what it is. */
  override dropData(): void {
    const { templateId } = this;
    super.dropData();
    this.templateId = templateId;
  }

  getTemplate(): PveSceneTemplate {
    return GameConfig.getPveSceneTemplate(this.templateId)!;
  }

  /** The ground. Null until its file has been loaded; see `getMapUrl`. */
  get map(): MapTemplate | null {
    const file: MapFile | null = this.#map ? null : loader.getRes(this.getMapUrl());
    // Whoever shows the open ground goes on with it.
    if (file) this.#map = (this.#openGround ?? new MapTemplate(this.getMapName())).setData(file);
    return this.#map ?? this.#openGround;
  }

  /** For as long as its map can't be had, one can walk everywhere. */
  doWithoutMap(): void {
    const { width, height } = this.getTemplate();
    const whole = [0, 0, width, 0, width, height, 0, height];
    const file = { width, height, cellWidth: width, cellHeight: height, cells: 0, thumbScale: 0.25, polygons: [whole] };
    this.#openGround = new MapTemplate(this.getMapName()).setData(file);
  }

  getMapName(): string {
    return this.getTemplate().map || String(this.templateId);
  }

  getMapUrl(): string {
    return AssetsUtil.getMapInfoUrl(this.getMapName());
  }

  /** Nobody can stand in a scene without its ground. */
  get groundUrls(): string[] {
    return [this.getMapUrl(), AssetsUtil.getMapThumbUrl(this.getMapName())];
  }

  setUpdate(record: Fields<PveScene>): void {
    this.copyFields(record);
  }

  isPass(): boolean {
    return this.pass;
  }

  /** What is still missing before the player gets in; empty when nothing is. */
  getLockDesc(): string {
    const { pveData, featureData, profile } = GameData;
    const template = this.getTemplate();
    const { level, pre, place } = template;
    if (level > profile.level) return `${level}級開啟`;
    // Another region is reached over the map of the world.
    const isNear = template.hasSceneFlag(PveSceneTemplate.FLAG_DIRECT) || pveData.getCurrentPlace()?.id === place;
    if (this.open) return isNear ? '' : featureData.getLockDesc(FeatureId.WORLD_MAP);
    const before = GameConfig.getPveSceneTemplate(pre);
    return before && !pveData.isScenePass(pre) ? `通關${before.name}後開啟` : '尚未開啟';
  }

  isPointPass(id: number): boolean {
    return this.passedPoints.includes(id);
  }

  /** The quest without which nobody gets in is done. */
  isPassLimitQuest(): boolean {
    const { limitQuest } = this.getTemplate();
    return limitQuest <= 0 || !!GameData.questsData.finished[limitQuest];
  }

  /** Puts all points of the sheet where they belong. `stays`: the player hasn't left, and the boxes stand where he has pushed them. */
  initPoints(stays = false): void {
    const rows = GameConfig.getGroup('pvePoint', 'scene', this.templateId);
    this.pointList = rows.map(({ id, type }) => {
      this.#points[id] ??= Object.assign(new PvePoint(), { id });
      const point = this.#points[id];
      point.scene = this;
      const place = stays && type === PointType.PUSH_BOX ? { x: point.x, y: point.y } : this.npcSpcPos[id];
      point.reset();
      if (place) Object.assign(point, { x: place.x, y: place.y });
      GameData.sceneBoxData.getSceneBox(id)?.settle();
      point.available = this.isShown(id);
      point.unlock = false;
      return point;
    });
    this.pointMap = byId(this.pointList);
    this.entryList = this.pointList.filter((point) => point.getTemplate().isEntry());
    this.footSwitchList = this.getPoints(PointType.FOOT_SWITCH);
    this.gearList = byId(this.getPoints(PointType.RAFT));
    this.transportMap = byId(this.getPoints(PointType.TRANSPORT));
    this.openGear((gear) => !!this.gearStatus[gear.id]);
    for (const point of this.pointList) {
      point.host = this.pointMap[point.getTemplate().parent] ?? null;
      point.host?.playerEnter(point);
    }
  }

  getPoints(...types: number[]): PvePoint[] {
    return this.pointList.filter((point) => types.includes(point.getTemplate().type));
  }

  /** Shows gears as open, and with them what they move. */
  openGear(isOpen: (gear: PvePoint) => boolean = () => true): void {
    for (const gear of this.getPoints(PointType.GEAR, PointType.FOOT_SWITCH).filter(isOpen)) {
      gear.showOpen();
      this.pointMap[gear.getTemplate().refrenceTarget]?.showOpen();
    }
  }

  /**
   * Shows and hides points as told, and looks at all others again, or only at those of `ids`. True when one of them fades
   * in or out.
   */
  updateNpcStatus(status: Record<number, boolean> | null, all = true, ids: readonly number[] = []): boolean {
    Object.assign(this.npcStatus, status);
    const changed = this.pointList.filter(
      (point) => (all || ids.includes(point.id)) && point.available !== this.isShown(point.id),
    );
    for (const point of changed) point.available = !point.available;
    if (changed.length) this.event('NPC_UPDATE');
    return changed.some((point) => !point.notFade);
  }

  /** The ores of the mining event that lie here now, for those who may mine. */
  updateMines(): void {
    const isOpen = GameData.featureData.isFeatureOpen(FeatureId.OPEN_WEAPON);
    const mines = isOpen ? Object.values(GameData.openWeaponData.mineObject) : [];
    for (const { id } of this.playerList.filter(({ pointType }) => pointType === RoleData.TYPE_MINE))
      this.playerExit(id);
    this.mineList = mines.filter((mine) => mine.getPointTemplate().scene === this.templateId);
    for (const mine of this.mineList) if (mine.available) this.playerEnter(figureOf(mine));
    this.event('NPC_UPDATE');
  }

  /** Puts another point in the place of the one with the same id. */
  replacePoint(point: PvePoint): void {
    const old = this.pointMap[point.id];
    point.scene = this;
    this.pointMap[point.id] = this.#points[point.id] = point;
    this.pointList = [...this.pointList.filter((other) => other !== old), point];
  }

  /** Nobody walks where a box stands, over a bridge that is up, or along the lane of a raft. */
  setUpDisableLandTypes(): void {
    this.setUpStatusDisableTemp();
  }

  /** Gives the ground under these places a status, by which it can be closed for single walks. */
  setGroundStatus(status: number, places: readonly { x: number; y: number }[]): void {
    this.#groundByStatus[status] = places.flatMap(({ x, y }) => this.map?.getPolygonByPos(x, y) ?? []);
  }

  /** Until the next call, ways lead round the ground with these statuses, too. */
  setUpStatusDisableTemp(...statuses: number[]): void {
    const { map } = this;
    if (!map) return;
    map.block([...this.getObstacles(), ...statuses.flatMap((status) => this.#groundByStatus[status] ?? [])]);
  }

  /** The ground that no walk may even end on. */
  getObstacles(): Polygon[] {
    return this.getPoints(PointType.PUSH_BOX, PointType.BRIDGE, PointType.RAFT)
      .filter(({ available, unlock }) => available && !unlock)
      .flatMap(({ x, y }) => this.map?.getPolygonByPos(x, y) ?? []);
  }

  private isShown(id: number): boolean {
    if (GameData.sceneBoxData.getSceneBox(id)?.isGone) return false;
    const { hide, feature } = GameConfig.getPvePointTemplate(id)!;
    if (feature && !GameData.featureData.isFeatureOpen(feature)) return false;
    return this.npcStatus[id] ?? !hide;
  }

  getPlayer(id: number): RoleData | null {
    return this.playerList.find((role) => role.id === id) ?? null;
  }

  /** Who is here now. The own role has the looks and the name of the profile. */
  setPlayerList(records: readonly RoleRecord[] = [], ownId: number): void {
    this.role = null;
    this.playerList = records.map(({ path = null, ...record }) => {
      const isOwn = record.id === ownId;
      // Screens hold on to the own role while the player's data are loaded anew.
      const role = isOwn ? this.#own : new RoleData();
      role.isStranger = !isOwn;
      if (isOwn) {
        this.role = role;
        role.followRole = null;
        role.setData(GameData.profile.getRoleData());
      }
      role.setData(record);
      role.scene = this;
      role.resume();
      role.setPath(path);
      return role;
    });
  }

  /** The player has another name, or wears other titles. */
  refreshOwnName(): void {
    const { name, title, titleColor } = GameData.profile.getRoleData();
    Object.assign(this.#own, { name, title, titleColor }).update();
  }

  /** The player wears something else, or has taken on another form. */
  refreshOwnLook(): void {
    const { bodyAssets, weaponAssets } = GameData.profile.getRoleData();
    Object.assign(this.#own, { bodyAssets, weaponAssets }).update();
  }

  /** True when the role fades in. */
  playerEnter(role: RoleData): boolean {
    const known = this.getPlayer(role.id);
    if (known) this.playerExit(role.id);
    role.scene = this;
    this.playerList.push(role);
    this.event('PLAYER_ENTER', role);
    return !role.notFade;
  }

  /** True when the role fades out. */
  playerExit(id: number, fade = false): boolean {
    const role = this.getPlayer(id);
    if (!role) return false;
    this.playerList = this.playerList.filter((other) => other !== role);
    const fades = fade && !role.notFade;
    this.event('PLAYER_EXIT', [role, fades]);
    return fades;
  }
}

const byId = (points: PvePoint[]) => Object.fromEntries(points.map((point) => [point.id, point]));

/** Its id is the mine's, below zero: mines and players are counted apart. */
function figureOf(mine: OpenMine): RoleData {
  const { x, y } = mine.getPointTemplate();
  const { name, assets } = mine.getTypeTemplate();
  return Object.assign(new RoleData(), { id: -mine.id, name, x, y, bodyAssets: assets, pointType: RoleData.TYPE_MINE });
}
