import { RoleView, WeatherView } from '@/component';
import { findField, SceneCamera, type Standing, sortByDepth } from '@/component/scene';
import { type Callback, clock, Dispatcher, Sprite } from '@/engine';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import { MazeData } from '@/model/meta/maze/MazeData';
import type { MazePoint } from '@/model/meta/maze/MazePoint';
import { DateUtil } from '@/utils/DateUtil';
import { GameApp } from '@/view';
import { MazeAbyss } from './MazeAbyss';
import type { MazeDropItemRenderer } from './MazeDropItemRenderer';
import { MazeGround } from './MazeGround';
import { MazeScenePlayerView } from './MazeScenePlayerView';
import { MazeScenePointView } from './MazeScenePointView';

type Figure = Sprite & Standing;

const FADE_MS = 640;
const EASE_MS = 480;
/** Figures this far outside the window are drawn no more. */
const OUT_OF_SIGHT = 260;

/**
 * The rooms of a level over the abyss, all who are there, and what of it the player sees.
 *
 * Events: "ROLE_MOVE" with each tick in which the hero has walked, and "ROLE_MOVE_END" where he stops, with his figure. Points
 * raise "POINT_CLICK", "STATUS_CLICK" and "TRIGGER_FIGHT", each with their data.
 */
export class MazeLevelView extends Sprite {
  mazeData: MazeData | null = null;
  /** The hero's figure. */
  role: MazeScenePlayerView | null = null;
  pointViewList: MazeScenePointView[] = [];
  pointViewMap: Record<number, MazeScenePointView> = {};
  footPointViewList: MazeScenePointView[] = [];
  gearViewList: RoleView[] = [];
  gearViewMap: Record<number, RoleView> = {};
  /** What lies on the ground to be picked up. */
  dropItemList: MazeDropItemRenderer[] = [];
  /** The camera is led by something else than the hero. */
  lockCenter = false;
  enableFog = true;
  /** Nobody moves any more. */
  pause = false;
  /** It takes place on the level's ground. */
  fight: FightRecord | null = null;

  private readonly abyss = this.addChild(new MazeAbyss());
  readonly contentPanel = this.addChild(new SceneCamera(new MazeGround()));
  /** Its `mouseEnabled` decides whether the level takes taps. */
  readonly contentLayer = this.contentPanel.contentLayer;
  /** Below all figures. */
  readonly markLayer = this.contentLayer.addChild(new Sprite());
  readonly dynamicLayer = this.contentLayer.addChild(new Sprite());
  readonly weatherView = this.addChild(new WeatherView());

  private hasMoved = false;

  constructor() {
    super();
    this.contentPanel.on('CAMERA_MOVE', this, this.onCameraMove);
    this.contentPanel.enableFog = true;
    clock.eachFrame(this, this, this.onDisplay);
    this.frameLoop(1, this, this.updateFrame);
  }

  layout(width: number, height: number): void {
    this.size(width, height);
    this.contentPanel.size(width, height);
    this.weatherView.size(width, height);
    this.checkCenter();
  }

  /** Shows a level; null: nothing any more. */
  setData(mazeData: MazeData | null): void {
    this.mazeData?.offAllCaller(this);
    this.clear();
    this.mazeData = mazeData;
    if (!mazeData) return;
    this.abyss.setMaze(mazeData.templateId);
    this.contentPanel.setMap(mazeData.map);
    this.contentPanel.ground.setRooms(mazeData.sceneList);
    mazeData.setUpDisableLandTypes();
    this.initRole();
    this.initPoints();
    for (const gear of mazeData.gearList) {
      const view = this.addFigure(new RoleView(), gear);
      view.layer = 1;
      view.hasShadow = false;
      view.mouseEnabled = false;
      this.gearViewList.push(view);
      this.gearViewMap[gear.index] = view;
    }
    this.checkWeatherView();
    this.checkFogFlag();
    this.checkCenter();
    mazeData.on('SCENE_CHANGE', this, this.checkWeatherView);
    mazeData.onFlagChange(this, this.checkFogFlag);
  }

  override destroy(destroyChildren?: boolean): void {
    this.setData(null);
    super.destroy(destroyChildren);
  }

  private initRole(): void {
    const { role } = this.mazeData!;
    if (!role) return;
    this.role = this.addFigure(new MazeScenePlayerView(), role);
    this.role.mouseEnabled = false;
    role.on('ROLE_MOVE_START', this, this.lookOut);
  }

  /** Makes figures for the points that have none yet. */
  initPoints(): void {
    for (const point of this.mazeData!.pointList) {
      if (point.isAvailable() && !this.pointViewMap[point.id]) this.addPointView(point);
    }
    this.lookOut();
  }

  getMazePointView(id: number): MazeScenePointView | null {
    return this.pointViewMap[id] ?? null;
  }

  /** The point is no longer there: its figure fades away. */
  removePointView(id: number): void {
    const view = this.pointViewMap[id];
    if (!view) return;
    delete this.pointViewMap[id];
    this.pointViewList = this.pointViewList.filter((other) => other !== view);
    this.footPointViewList = this.footPointViewList.filter((other) => other !== view);
    view.inMazeViewList = false;
    view.disappear(FADE_MS);
  }

  /** Whoever has gone leaves the level, and opens the way that he barred. */
  checkGone(point: MazePoint): void {
    if (!point.isAvailable()) this.removePointView(point.id);
    this.mazeData!.checkSceneBoxAssets();
    this.mazeData!.setUpDisableLandTypes();
  }

  /** Another point takes the place of the one with the same id: a box has turned out to be a monster. */
  changePointAssets(point: MazePoint): void {
    const { mazeData, role } = this;
    const old = this.pointViewMap[point.id];
    if (!old || !mazeData || !role?.roleData) return;
    this.removePointView(point.id);
    old.index = 0;
    mazeData.removePoint(old.point);
    mazeData.addPoint(point, old.point.scene?.templateId);
    const hero = role.roleData;
    point.turnTo(hero.x, hero.y);
    const view = this.addPointView(point);
    view.followNeedCheck = false;
    view.show(FADE_MS, 0, () => point.update());
    view.addEffect('buff_add_1');
    hero.protectTime = 0;
    point.sceneBoxDialoguesStartTime = DateUtil.now();
  }

  private addPointView(point: MazePoint): MazeScenePointView {
    const view = this.addFigure(new MazeScenePointView(), point);
    view.enableButtonProxy();
    view.guardTarget = this.role;
    view.inMazeViewList = true;
    this.pointViewList.push(view);
    this.pointViewMap[point.id] = view;
    if (point.isFootSwitch()) this.footPointViewList.push(view);
    return view;
  }

  private addFigure<V extends RoleView>(view: V, role: RoleView['roleData']): V {
    view.setData(role, false, this.mazeData!.map);
    return this.dynamicLayer.addChild(view);
  }

  private clear(): void {
    this.role?.roleData?.offAllCaller(this);
    for (const node of [...this.dynamicLayer.children, ...this.markLayer.children]) node.destroy();
    this.role = null;
    this.pointViewList = [];
    this.footPointViewList = [];
    this.gearViewList = [];
    this.dropItemList = [];
    this.pointViewMap = {};
    this.gearViewMap = {};
  }

  moveToCenter(x: number, y: number): void {
    this.contentPanel.moveToCenter(x, y);
  }

  /** Looks over there, and has the fog give way there first if it should. */
  easeToCenter(x: number, y: number, callback: Callback = null, checkFogRemove = false): void {
    const { contentPanel } = this;
    const arrived = checkFogRemove ? () => contentPanel.removeFog([{ x, y }], callback) : callback;
    contentPanel.easeToCenter(x, y, arrived, EASE_MS);
  }

  /** Where the hero stands, and during a fight the field beside him. */
  get centre(): { x: number; y: number } | null {
    const { role, mazeData, fight } = this;
    return role && mazeData && fight ? findField(mazeData.map, role, fight) : role;
  }

  /** Looks there, unless something else leads the camera. */
  checkCenter(): void {
    const place = this.lockCenter ? null : this.centre;
    if (place) this.moveToCenter(place.x, place.y);
    this.checkCells();
    this.onCameraMove(0, 0);
  }

  checkCells(): void {
    this.contentPanel.checkCells();
  }

  checkWeatherView(): void {
    const room = this.mazeData?.currentScene?.template;
    if (room) this.weatherView.setWeather(0, room.defaultWeahter, room.weathers.length ? room.weathers : null);
  }

  /** A map of the level leaves no fog. */
  private checkFogFlag(): void {
    const { mazeData, role, contentPanel } = this;
    if (!this.enableFog || mazeData?.hasFlag(MazeData.FLAG_MAP)) contentPanel.clearFog();
    else if (role) contentPanel.raiseFog(role.x, role.y);
  }

  private onCameraMove(dx: number, dy: number): void {
    const { hScrollBar, vScrollBar } = this.contentPanel;
    const share = (bar: typeof hScrollBar) => (bar?.max ? bar.value / bar.max : 0.5);
    this.abyss.offset(dx, dy);
    this.abyss.look(share(hScrollBar), share(vScrollBar));
    this.weatherView.move(dx, dy);
  }

  /** People come and go with what covers the level. */
  showContent(shows: boolean): void {
    this.dynamicLayer.visible = this.weatherView.visible = shows;
  }

  /** A tick: guards look out, figures move on in their actions, and the nearer ones come to stand before the others. */
  updateFrame(): void {
    const { mazeData, role } = this;
    if (!mazeData || !role || this.pause) return;
    GameApp.getInstance().hero = role;
    if (this.hasMoved) {
      this.hasMoved = false;
      Dispatcher.dispatch(this, 'ROLE_MOVE', role);
    }
    const shows = GameData.uiStatus.pveSceneContentFlag.visible;
    if (shows) this.weatherView.check();
    for (const gear of mazeData.gearList) gear.step();
    const now = DateUtil.now();
    for (const view of this.pointViewList) {
      view.checkGuardAndFollow(now);
      if (view.point.isExit()) view.checkExitAssets();
    }
    const figures: Figure[] = [...this.dropItemList, role, ...this.pointViewList, ...this.gearViewList];
    this.checkSight(figures);
    this.sort(figures);
    for (const view of [role, ...this.pointViewList, ...this.gearViewList]) view.update(shows && view.visible);
  }

  private onDisplay(): void {
    const { mazeData, role } = this;
    if (!mazeData || !role || this.pause) return;
    for (const view of [role, ...this.pointViewList, ...this.gearViewList]) {
      const data = view.roleData!;
      if (!data.path || !data.move()) continue;
      view.place();
      if (view === role) this.onRoleMove();
      else if (view instanceof MazeScenePointView) view.followNeedCheck = true;
    }
  }

  private onRoleMove(): void {
    const { role, contentPanel } = this;
    const { x, y, path } = role!.roleData!;
    this.hasMoved = true;
    this.lookOut();
    contentPanel.checkFog(x, y);
    if (!this.lockCenter) this.moveToCenter(x, y);
    if (path) return;
    this.hasMoved = false;
    Dispatcher.dispatch(this, 'ROLE_MOVE', role);
    Dispatcher.dispatch(this, 'ROLE_MOVE_END', role);
  }

  /** The hero is somewhere else: each guard looks at him anew. */
  private lookOut(): void {
    for (const view of this.pointViewList) view.followNeedCheck = true;
  }

  private checkSight(figures: readonly Figure[]): void {
    const { hScrollBar, vScrollBar, width, height } = this.contentPanel;
    const [left, top] = [hScrollBar!.value - OUT_OF_SIGHT, vScrollBar!.value - OUT_OF_SIGHT];
    for (const view of figures) {
      const { x, y } = view;
      view.visible = x > left && x < left + width + OUT_OF_SIGHT * 2 && y > top && y < top + height + OUT_OF_SIGHT * 2;
    }
  }

  private sort(figures: Figure[]): void {
    const { dynamicLayer } = this;
    const { children } = dynamicLayer;
    sortByDepth(figures).forEach((view, i) => {
      if (children[i] !== view) dynamicLayer.setChildIndex(view, i);
    });
  }
}
