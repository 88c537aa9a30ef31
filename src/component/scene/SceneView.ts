import { PointRoleView, RoleView, WeatherView } from '@/component';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameApp, TipsView } from '@/core/ui';
import { type Callback, clock, Handler, loader, Point, type PointerEvt, Sprite, Stage, View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { Profile } from '@/model/meta/profile/Profile';
import { Astar } from '@/model/meta/pve/Astar';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import type { PveScene } from '@/model/meta/pve/PveScene';
import { covers, findWayTo, isCrowded, sidesOf } from '@/model/meta/pve/sides';
import { UIStatus } from '@/model/meta/UIStatus';
import { sortByDepth } from './depth';
import { MapGround } from './MapGround';
import { arrangeNames } from './names';
import { SceneCamera } from './SceneCamera';

/** What the player's walk leads to; his role keeps it until it arrives. */
export const PathTarget = {
  POINT: 1,
  DIALOGUE: 3,
  SHINE: 6,
  /** A raft, to ride or only to look at. */
  GEAR: 7,
  GEAR_TO_FACE: 8,
  ELF_TREASURE: 11,
  GEAR_TO_OPEN: 12,
  TRANSPORT: 13,
  MINE: 14,
  GU_RUMOUR: 15,
} as const;

/** He stops beside people. Into an exit he walks all the way. */
const TALK_DISTANCE = 96;
/** A walk that would end on an obstacle is shortened by such steps. */
const BACK_OFF = 24;
/** While the ground is held, the role walks after the finger. */
const HOLD_MS = 250;
const FADE_MS = 320;
/** Whoever has moved on so far from where the player is heading is aimed at again. */
const AIM_AGAIN = 50;
/** Figures this far outside the window are drawn no more. */
const OUT_OF_SIGHT = 260;

/**
 * A scene to walk in: the ground, everybody who is there, and the player's own role, which the camera follows.
 *
 * Events: "ROLE_MOVE_CLICK" before a tap on the ground sends the role there, "IGNORED_CLICK" when it can't go;
 * "ROLE_MOVE_START", "ROLE_MOVE" with each step, "ROLE_MOVE_END" when it has arrived, each with its view;
 * "ROLE_POS_CHANGE" when it was moved without walking; "PLAYER_MOVE_END" with another player's view;
 * "TRIGGER_FIGHT" with the guard that has caught the player. Figures raise "POINT_CLICK" and "STATUS_CLICK" themselves.
 */
export class SceneView extends View {
  scene: PveScene | null = null;
  /** The player's own figure. */
  role: RoleView | null = null;
  /** Figures of points and of players, the own one included, by their ids. */
  npcMap: Record<number, PointRoleView> = {};
  playerMap: Record<number, RoleView> = {};
  /** All that are here, and those that are fading away. */
  targetList: RoleView[] = [];
  tempTargetList: RoleView[] = [];
  /** Points that are gears. */
  gearList: number[] = [];

  readonly contentPanel = this.addChild(new SceneCamera(new MapGround()));
  /** Its `mouseEnabled` decides whether the scene takes taps. */
  readonly contentLayer = this.contentPanel.contentLayer;
  /** Where the player has tapped, what lies on the ground, then who walks there. */
  private readonly markLayer = this.contentLayer.addChild(new Sprite());
  readonly gearLayer = this.contentLayer.addChild(new Sprite());
  readonly dynamicLayer = this.contentLayer.addChild(new Sprite());
  readonly weatherView = this.addChild(new WeatherView());
  readonly featureLayer = this.addChild(new Sprite());

  /** Nobody moves. */
  pause = false;
  /** The camera no longer follows the role: a drama leads it. */
  lockCenter = false;
  /** The guard that the player walks at. */
  pathTarget: PvePoint | null = null;

  private hasMoved = false;
  /** Somebody has come or gone, set out or stopped. */
  private areNamesDue = false;
  private walking = 0;
  /** The portraits of those who talk would cut the names behind them. */
  private hidesNames = false;
  /** Everything stays as it is seen, since a fight covers it. */
  private isFrozen = false;

  constructor() {
    super();
    this.contentPanel.ground.on('mousedown', this, this.onPress);
    this.contentPanel.on('CAMERA_MOVE', this.weatherView, this.weatherView.move);
  }

  override createChildren(): void {
    super.createChildren();
    clock.eachFrame(this, this, this.onDisplay);
    this.frameLoop(1, this, this.updateFrame);
  }

  override destroy(destroyChildren?: boolean): void {
    this.mouseUpStopMove();
    this.setData(null);
    super.destroy(destroyChildren);
  }

  /** Gives the scene the size of the stage. */
  layout(): void {
    this.size(ClientConfig.width, ClientConfig.height);
    this.contentPanel.size(this.width, this.height);
    this.weatherView.size(this.width, this.height);
    this.checkCenter();
  }

  get enableFog(): boolean {
    return this.contentPanel.enableFog;
  }

  set enableFog(on: boolean) {
    this.contentPanel.enableFog = on;
    if (!on) this.contentPanel.clearFog();
  }

  /** Shows a scene; the same one again after its data have come anew. Null: nothing any more. */
  setData(scene: PveScene | null): void {
    if (scene !== this.scene) {
      this.clear();
      this.scene = scene;
      scene?.on('NPC_UPDATE', this, this.setNpcUpdate);
      scene?.on('PLAYER_ENTER', this, this.setPlayerEnter);
      scene?.on('PLAYER_EXIT', this, this.setPlayerExit);
      scene?.onUpdate(this, this.checkFogLifts);
      this.contentPanel.setMap(scene?.map ?? null);
      // Where it could not be had, it still comes as long as somebody is here.
      const map = scene?.getMapUrl();
      if (map && !loader.getRes(map)) loader.load(map, Handler.create(this, this.onLateMap), null, 'json');
    }
    if (!scene) return;
    scene.setUpDisableLandTypes();
    this.setNpcUpdate(true);
    for (const id of Object.keys(this.playerMap)) if (!scene.getPlayer(+id)) this.removeView(this.playerMap[+id]);
    for (const role of scene.playerList) this.setPlayerEnter(role, true);
    for (const view of this.targetList) view.place();
    const { fog, defaultWeahter, weathers } = scene.getTemplate();
    this.weatherView.setWeather(0, defaultWeahter, weathers.length ? weathers : null);
    this.enableFog = fog && !scene.isPass();
    const { role } = scene;
    if (role) this.contentPanel.raiseFog(role.x, role.y);
    this.checkCenter();
  }

  private onLateMap(): void {
    this.scene?.setUpDisableLandTypes();
    this.checkCells();
  }

  /** People come and go with what covers the scene; gears stay. */
  showContent(shows: boolean): void {
    for (const id of this.gearList) {
      const gear = this.getPoint(id);
      if (gear) (shows ? this.dynamicLayer : this.gearLayer).addChild(gear);
    }
    this.dynamicLayer.visible = shows;
    this.gearLayer.visible = !shows;
  }

  /** Makes figures for the points that show, and takes away the others. */
  setNpcUpdate(atOnce = false): void {
    for (const point of this.scene?.pointList ?? []) {
      // Its carrier shows it.
      if (point.host) continue;
      const view = this.npcMap[point.id];
      if (point.available && !view) this.addPoint(point, atOnce || point.notFade);
      else if (!point.available && view) this.removeView(view, !atOnce && !point.notFade);
    }
  }

  /** Somebody comes. */
  setPlayerEnter(role: RoleData, atOnce = role.notFade): void {
    const known = this.playerMap[role.id];
    if (known?.roleData === role) return;
    if (known) this.removeView(known);
    const view = this.createRoleView();
    this.playerMap[role.id] = view;
    this.addView(view, role, atOnce);
    if (role !== this.scene?.role) return;
    this.role = view;
    view.mouseEnabled = false;
    role.on('ROLE_MOVE_START', this, this.onRoleMoveStart);
  }

  /** Somebody goes. */
  setPlayerExit(role: RoleData, fades = false): void {
    const view = this.playerMap[role.id];
    if (view?.roleData === role) this.removeView(view, fades);
  }

  /** Scenes with figures of their own make them here. */
  createRoleView(): RoleView {
    return new RoleView();
  }

  createPointView(): PointRoleView {
    return new PointRoleView();
  }

  /** The figure of a player or a point. */
  getRoleView(id: number): RoleView | null {
    return this.playerMap[id] ?? this.npcMap[id] ?? null;
  }

  getPoint(id: number): PointRoleView | null {
    return this.npcMap[id] ?? null;
  }

  /** Puts a role somewhere without walking. */
  stand(role: RoleData, { x, y }: { x: number; y: number }): void {
    role.setPath(null);
    role.x = x;
    role.y = y;
    this.getRoleView(role.id)?.pos(x, y);
    role.update();
    this.areNamesDue = true;
  }

  /** Walks up to somebody, or into an exit. */
  pathNpc(id: number): void {
    const point = this.scene?.pointMap[id];
    const role = point ?? this.scene?.getPlayer(id);
    if (!role) return;
    this.walkTo(role, point?.getTemplate().isEntry() ? 0 : TALK_DISTANCE, id, PathTarget.POINT);
  }

  pathMine(id: number): void {
    const place = GameData.openWeaponData.mineObject?.[id]?.getPointTemplate();
    if (place) this.walkTo(place, TALK_DISTANCE, id, PathTarget.MINE);
  }

  pathToTransport(id: number): void {
    const transport = this.scene?.transportMap[id];
    if (transport) this.walkTo(transport, 0, id, PathTarget.TRANSPORT);
  }

  /** Walks up to something that stands at a place. */
  pathPlace(x: number, y: number, target: number, type: number, gap = TALK_DISTANCE): void {
    this.walkTo({ x, y }, gap, target, type);
  }

  /** The hero's way to a place, or as near as he gets: it ends before a box or a bridge that is up. Null when there is none. */
  findWay(to: { x: number; y: number }, gap = 0): { x: number; y: number }[] | null {
    const data = this.role?.roleData;
    const map = this.scene?.map;
    if (!data || !map) return null;
    const near = map.findPoint(to) ? to : map.findNear(to.x, to.y);
    const path = map.findPath(data.x, data.y, near.x, near.y, true);
    if (!path) return null;
    const obstacles = this.scene!.getObstacles();
    let isLeft = gap <= 0 || Astar.cutPath(path, gap);
    while (isLeft && obstacles.some((ground) => ground.isIn(path.at(-1)!))) isLeft = Astar.cutPath(path, BACK_OFF);
    return isLeft ? path : [];
  }

  /** Walks to a place, or as near to it as there is ground. */
  pathPointTo(x: number, y: number): void {
    this.walkTo({ x, y }, 0, 0, 0);
  }

  /** Ends a walk that follows the finger. */
  mouseUpStopMove(): void {
    this.clearTimer(this, this.followFinger);
    Stage.root.off('mouseup', this, this.mouseUpStopMove);
  }

  /** A tap on the ground. */
  onClick(): void {
    const role = this.role?.roleData;
    if (!role || role.locked || !this.scene?.map) {
      this.event('IGNORED_CLICK');
      return;
    }
    this.event('ROLE_MOVE_CLICK');
    this.pathTarget = null;
    this.pathFinger();
    const end = role.path?.at(-1);
    if (end) TipsView.showEffect('map_location', this.markLayer, end.x, end.y);
  }

  moveToCenter(x: number, y: number): void {
    this.contentPanel.moveToCenter(x, y);
  }

  easeToCenter(x: number, y: number, handler: Callback = null, ms = 480, delay = 0): void {
    this.contentPanel.easeToCenter(x, y, handler, ms, delay);
  }

  easeTo(x: number, y: number, then: Callback = null): void {
    this.easeToCenter(x, y, then);
  }

  /** Where the player is. */
  protected get centre(): { x: number; y: number } | null {
    return this.role;
  }

  /** Looks there, unless something else leads the camera. */
  checkCenter(): void {
    const place = this.lockCenter ? null : this.centre;
    if (place) this.moveToCenter(place.x, place.y);
    this.checkCells();
  }

  checkCells(): void {
    this.contentPanel.checkCells();
  }

  /** Clears the fog around these figures. */
  removeFog(ids: readonly number[], handler: Callback = null, immediate = false): void {
    const places = ids.flatMap((id) => this.getRoleView(id) ?? this.scene?.pointMap[id] ?? []);
    this.contentPanel.removeFog(places, handler, immediate);
  }

  /** A scene that is passed is known whole. */
  private checkFogLifts(): void {
    if (this.scene?.isPass()) this.enableFog = false;
  }

  /** The role was moved without walking. */
  onRolePosUpdate(): void {
    const { role } = this;
    if (!role?.roleData) return;
    role.place();
    this.checkCenter();
    this.event('ROLE_POS_CHANGE', role);
  }

  /** Everything stays as it is, however long a fight lasts. */
  lockVisible(frozen = true): void {
    this.isFrozen = frozen;
  }

  unlockVisible(): void {
    this.isFrozen = false;
    this.updateNextFrame();
  }

  /** Looks at everything again with the next tick, as if the player had made a step. */
  updateNextFrame(): void {
    this.hasMoved = true;
  }

  /** A tick: figures move on in their actions, guards look out, and the nearer ones come to stand before the others. */
  updateFrame(): void {
    if (this.pause || this.isFrozen || !this.scene) return;
    if (this.hasMoved) {
      this.hasMoved = false;
      if (this.role) this.event('ROLE_MOVE', this.role);
    }
    this.weatherView.check();
    this.watchGuards();
    this.aimAgain();
    this.checkSight();
    for (const view of this.targetList) view.update(view.visible);
    this.sort();
    const isTalk = GameData.uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_DIALOGUE);
    if (this.areNamesDue || isTalk !== this.hidesNames) this.arrangeNames(isTalk);
  }

  private onDisplay(ms: number): void {
    if (this.pause || this.isFrozen) return;
    const { isHeldUp } = this;
    let walking = 0;
    for (const view of this.targetList) {
      const data = view.roleData;
      if (!data?.path) continue;
      walking++;
      if (!this.hidesNames) view.placeName('head');
      const waits = isHeldUp && (view === this.role || !!data.parentRole);
      if (waits) data.wait(ms);
      if (waits || !data.move()) continue;
      view.place();
      if (view === this.role) this.onRoleMove(data);
      else if (!data.path && this.playerMap[data.id] === view) this.event('PLAYER_MOVE_END', view);
    }
    // Names make way for whoever stops, and stay there until somebody stops elsewhere: they would hop to and fro at each step.
    if (walking < this.walking) this.areNamesDue = true;
    this.walking = walking;
  }

  /** What the player is shown lies over the scene: nothing happens there to his hero until he is back. */
  private get isHeldUp(): boolean {
    const hero = this.role?.roleData;
    return !!hero && !hero.locked && !hero.dramaMoving && GameApp.getInstance().isCelebrating;
  }

  private onRoleMove(data: RoleData): void {
    this.hasMoved = true;
    this.contentPanel.checkFog(data.x, data.y);
    if (!this.lockCenter) this.moveToCenter(data.x, data.y);
    if (data.path) return;
    this.hasMoved = false;
    this.event('ROLE_MOVE', this.role);
    // Something on the last step may have sent him on.
    if (!data.path) this.arrive();
  }

  private arrive(): void {
    this.event('ROLE_MOVE_END', this.role);
  }

  private onRoleMoveStart(): void {
    this.event('ROLE_MOVE_START', this.role);
  }

  private watchGuards(): void {
    const hero = this.role?.roleData;
    if (!hero || GameData.dramaData.drama || GameData.questsData.dialogue || this.isHeldUp) return;
    for (const view of Object.values(this.npcMap)) {
      const { point } = view;
      if (point.isGuardPoint() && point.watch(hero)) this.event('TRIGGER_FIGHT', point);
    }
  }

  /** Whom the player walks at may have moved on. */
  private aimAgain(): void {
    const { pathTarget } = this;
    const end = this.role?.roleData?.path?.at(-1);
    if (!pathTarget || !end) return;
    if (Astar.distance(end.x, end.y, pathTarget.x, pathTarget.y) > TALK_DISTANCE + AIM_AGAIN)
      this.pathNpc(pathTarget.id);
  }

  private checkSight(): void {
    const { hScrollBar, vScrollBar, width, height } = this.contentPanel;
    const [left, top] = [hScrollBar!.value - OUT_OF_SIGHT, vScrollBar!.value - OUT_OF_SIGHT];
    const { hidesStrangers } = this;
    for (const view of this.targetList) {
      const { x, y } = view;
      view.visible =
        !view.roleData?.hasFlag(RoleData.FLAG_HIDDEN) &&
        !(hidesStrangers && view.roleData?.isStranger) &&
        x > left &&
        x < left + width + OUT_OF_SIGHT * 2 &&
        y > top &&
        y < top + height + OUT_OF_SIGHT * 2;
    }
  }

  private get hidesStrangers(): boolean {
    return GameData.profile.hasSettingFlag(Profile.SETTING_HIDE_PLAYERS);
  }

  /** Whoever walks has his name over his head, and others needn't mind him. */
  private arrangeNames(isTalk: boolean): void {
    this.areNamesDue = false;
    this.hidesNames = isTalk;
    const { hidesStrangers } = this;
    const standing = this.targetList.filter(({ roleData: role }) => {
      if (isTalk || !role || role.path) return false;
      return !role.hasFlag(RoleData.FLAG_HIDDEN) && !(hidesStrangers && role.isStranger);
    });
    for (const view of this.targetList) if (!standing.includes(view)) view.placeName(isTalk ? 'nowhere' : 'head');
    arrangeNames(standing);
  }

  private sort(): void {
    this.tempTargetList = this.tempTargetList.filter((view) => view.parent === this.dynamicLayer);
    const all = [...this.targetList, ...this.tempTargetList].filter((view) => view.parent === this.dynamicLayer);
    const { children } = this.dynamicLayer;
    sortByDepth(all).forEach((view, i) => {
      if (children[i] !== view) this.dynamicLayer.setChildIndex(view, i);
    });
  }

  private onPress(e: PointerEvt): void {
    if (this.contentPanel.draggable) return;
    e.stopPropagation();
    this.onClick();
    this.timerLoop(HOLD_MS, this, this.followFinger);
    Stage.root.on('mouseup', this, this.mouseUpStopMove);
  }

  private followFinger(): void {
    if (this.role?.roleData?.locked || this.isFrozen || !this.contentLayer.mouseEnabled) this.mouseUpStopMove();
    else this.pathFinger();
  }

  private pathFinger(): void {
    const { x, y } = this.contentLayer.globalToLocal(new Point(Stage.mouseX, Stage.mouseY));
    this.pathPointTo(x, y);
  }

  /** Who would stop before or behind somebody, and cover him or be covered, goes on to where there is room beside whom he seeks. */
  private findWayBeside(to: { x: number; y: number }, gap: number): { x: number; y: number }[] | null {
    const way = this.findWay(to, gap);
    const end = way?.at(-1);
    if (!end || !(covers(end, to) || isCrowded(this.scene!, end))) return way;
    const sides = sidesOf(this.scene!, to, end, gap);
    return findWayTo(sides, (place) => this.findWay(place), Astar.lengthOf(way)) ?? way;
  }

  private walkTo(to: { x: number; y: number }, gap: number, target: number, type: number): void {
    this.walk(gap > 0 ? this.findWayBeside(to, gap) : this.findWay(to), target, type);
  }

  /** Goes that way and keeps in mind what for. Whoever is there already has arrived. */
  private walk(way: { x: number; y: number }[] | null, target: number, type: number): void {
    const data = this.role?.roleData;
    if (!data || !this.scene?.map) return;
    // What no way leads to isn't reached.
    if (!data.setPath(way, null, way ? target : 0, way ? type : 0)) this.arrive();
  }

  private addPoint(point: PvePoint, atOnce: boolean): void {
    const view = this.createPointView();
    this.npcMap[point.id] = view;
    this.addView(view, point, atOnce);
    view.enableButtonProxy();
  }

  private addView(view: RoleView, role: RoleData, atOnce: boolean): void {
    this.dynamicLayer.addChild(view);
    this.targetList.push(view);
    this.areNamesDue = true;
    view.setData(role, false, this.scene?.map);
    if (!atOnce) view.show(FADE_MS);
  }

  private removeView(view: RoleView, fades = false): void {
    const id = view.roleData?.id ?? 0;
    if (this.npcMap[id] === view) delete this.npcMap[id];
    if (this.playerMap[id] === view) delete this.playerMap[id];
    this.targetList = this.targetList.filter((other) => other !== view);
    this.areNamesDue = true;
    if (view === this.role) {
      view.roleData?.offAllCaller(this);
      this.role = null;
    }
    if (!fades) {
      view.destroy();
      return;
    }
    this.tempTargetList.push(view);
    view.disappear(FADE_MS);
  }

  private clear(): void {
    this.scene?.offAllCaller(this);
    for (const view of [...this.targetList]) this.removeView(view);
    for (const view of this.tempTargetList) view.destroy();
    this.tempTargetList = [];
    this.pathTarget = null;
    this.scene = null;
  }
}
