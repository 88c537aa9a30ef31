import { RoleView } from '@/component';
import type { Named } from '@/component/layout';
import { MapGround } from '@/component/scene';
import { GameConfig } from '@/conf/GameConfig';
import type { MapFile } from '@/conf/MapFile';
import { TipsView } from '@/core/ui';
import { clock, Ease, loader, Point, type PointerEvt, Sprite, Stage, stopwatch, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { RoleData } from '@/model/meta/look/RoleData';
import { Astar } from '@/model/meta/pve/Astar';
import type { DemonBoss } from '@/model/meta/pve/DemonBoss';
import { MapTemplate } from '@/model/meta/pve/MapTemplate';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import { WORLD_MAP } from '../commands';
import { WorldDemonView } from './WorldDemonView';
import { WorldPlaceView } from './WorldPlaceView';
import type layout from './WorldView.layout';

type Place = { x: number; y: number };

const FADE_MS = 320;
/** New demons may take so long a frame. Where that isn't enough, the rest come with the next ones. */
const BUDGET_MS = 12;
/** While the ground is held, the hero walks after the finger. */
const HOLD_MS = 250;
/** Less than this is no walk: who has stopped before a demon stands at the gap only to within rounding. */
const STEP = 1;
const PVE_SCENE = 1;
const FIRST_PLACE = 1;
const OPENING = 'popup_show_tween';

export interface WorldView extends Named<typeof layout> {}

/**
 * The map on which the hero walks from place to place.
 *
 * Events: "ROLE_MOVE" when a tap on the ground sends him off, "ROLE_MOVE_CLICK" after each such tap, "ROLE_MOVE_END" when
 * he has arrived, "POINT_CLICK" with a tapped place, "E_BOSS_ATTACK" with a tapped demon, "PLACE_CLOUD" with
 * the id of a place whose clouds have lifted.
 */
export class WorldView extends AbstractFullPopup {
  /** The scene goes over into the map without getting dark. */
  override modalAlpha = 0;
  /** The map is drawn smaller than it is. Places of the sheets are shrunk with it; its ways are those of the drawing. */
  readonly mapScale = 0.8;
  readonly map = new MapTemplate(WORLD_MAP).setData(loader.getRes(AssetsUtil.getMapInfoUrl(WORLD_MAP)) as MapFile);

  private readonly contentLayer = this.addChild(new Sprite());
  private readonly surfaceLayer = this.contentLayer.addChild(new MapGround());
  private readonly dynamicLayer = this.contentLayer.addChild(new Sprite());

  readonly roleData = this.createRole();
  readonly roleView = this.dynamicLayer.addChild(new RoleView());
  readonly placesViewMap: Record<number, WorldPlaceView> = {};
  readonly demonsViewMap: Record<number, WorldDemonView> = {};
  private targetList: RoleView[] = [this.roleView];
  /** Demons have come or gone. */
  private cellsNeedUpdate = false;

  constructor() {
    super(true);
    const { map, mapScale, contentLayer, surfaceLayer, roleView } = this;
    contentLayer.size(map.width * mapScale, map.height * mapScale);
    contentLayer.mouseEnabled = true;
    surfaceLayer.setMap(map);
    surfaceLayer.scale(mapScale);
    surfaceLayer.on('mousedown', this, this.onPress);
    roleView.mouseEnabled = false;
    // He stands before the place where he is, and before its clouds.
    roleView.index = 1;
    roleView.setData(this.roleData, false, map);
  }

  override createChildren(): void {
    super.createChildren();
    this.showPlaces();
    clock.eachFrame(this, this, this.onDisplay);
    this.frameLoop(1, this, this.updateFrame);
  }

  override layout(): void {
    super.layout();
    this.checkCenter();
  }

  override showHandler(): void {
    super.showHandler();
    this.coversStage = true;
    this.liftClouds();
  }

  /** Where something of the sheets stands in the drawing. */
  placeOf({ x, y }: Place): Place {
    return { x: x * this.mapScale, y: y * this.mapScale };
  }

  /** Sends the hero off, to stop `gap` before the place. False when he is there already, or no way leads there. */
  walkTo(to: Place, gap = 0, target = 0, type = 0): boolean {
    const { map, roleData } = this;
    const path = map.findPath(roleData.x, roleData.y, to.x, to.y);
    const walks = Astar.lengthOf(path) > gap + STEP && (gap <= 0 || Astar.cutPath(path, gap));
    return !!roleData.setPath(walks ? path : null, null, target, type);
  }

  /** Marks where the hero is going. */
  markEnd(): void {
    const end = this.roleData.path?.at(-1);
    if (end) TipsView.showEffect('map_location', this.dynamicLayer, end.x, end.y);
  }

  /** Ends a walk that follows the finger. */
  mouseUpStopMove(): void {
    this.clearTimer(this, this.onClick);
    Stage.root.off('mouseup', this, this.mouseUpStopMove);
  }

  /** Looks at the hero, as far as the map's edges allow. */
  checkCenter(): void {
    const { x, y } = this.center;
    this.contentLayer.pos(x, y);
    this.checkCells();
  }

  /** Shows the ground that is in sight, and the demons that live. */
  checkCells(): void {
    const { contentLayer, mapScale, width, height } = this;
    const [left, top] = [-contentLayer.x / mapScale, -contentLayer.y / mapScale];
    this.cellsNeedUpdate = false;
    this.surfaceLayer.show(left, top, left + width / mapScale, top + height / mapScale);
    this.checkDemons();
  }

  updateNextFrame(): void {
    this.cellsNeedUpdate = true;
  }

  removeDemonView(templateId: number): void {
    const view = this.demonsViewMap[templateId];
    delete this.demonsViewMap[templateId];
    this.targetList = this.targetList.filter((other) => other !== view);
    view?.destroy();
  }

  /** A tap that leads to nothing is one on the ground. */
  onPointClickFailed(): void {
    this.onClick();
  }

  protected override startOpening(): void {
    GameData.uiStatus.lock(OPENING, this);
    this.alpha = 0.1;
    const ms = SpeedUtil.transformTime(FADE_MS);
    this.showTween = Tween.to(this, { alpha: 1 }, ms, Ease.sineInOut, () => this.showHandler());
  }

  private get center(): Place {
    const { width, height, contentLayer, roleData } = this;
    return {
      x: Math.min(0, Math.max(width / 2 - roleData.x, width - contentLayer.width)),
      y: Math.min(0, Math.max(height / 2 - roleData.y, height - contentLayer.height)),
    };
  }

  /** The hero, looking as he does in the scene that he comes from. */
  private createRole(): RoleData {
    const { profile, pveData, warriorData } = GameData;
    const role = profile.getRoleData();
    const inScene = pveData.currScene?.role;
    if (inScene) Object.assign(role, { bodyAssets: inScene.bodyAssets, weaponAssets: inScene.weaponAssets });
    role.name = warriorData.getMajorWarrior()?.getInitFormTemplate().name ?? role.name;
    role.checkAssetsTemplateScale(this.mapScale);
    const scene = GameConfig.getPveSceneTemplate(profile.getSceneType(PVE_SCENE).sceneId);
    const place = GameConfig.getPvePlaceTemplate(scene?.place ?? FIRST_PLACE);
    if (place) Object.assign(role, this.placeOf(place));
    return role;
  }

  private showPlaces(): void {
    const { pveData } = GameData;
    for (const place of pveData.placeList) {
      const data = Object.assign(new RoleData(), { id: place.id, ...this.placeOf(place.getTemplate()) });
      const view = this.dynamicLayer.addChild(new WorldPlaceView());
      view.setData(data, false, this.map);
      view.enableButtonProxy();
      this.placesViewMap[place.id] = view;
      this.targetList.push(view);
      if (!pveData.clearPlaces.includes(place.id)) view.drawCloud();
    }
  }

  private checkDemons(): void {
    const { demonsViewMap } = this;
    const start = stopwatch();
    for (const boss of GameData.demonData.bossList) {
      const isShown = boss.templateId in demonsViewMap;
      if (isShown === boss.isAlive()) continue;
      if (isShown) this.removeDemonView(boss.templateId);
      else if (stopwatch() - start < BUDGET_MS) this.addDemonView(boss);
      else this.updateNextFrame();
    }
  }

  private addDemonView(boss: DemonBoss): void {
    const role = Object.assign(boss.getRoleData(), this.placeOf(boss.getPosTemplate()));
    role.checkAssetsTemplateScale(this.mapScale);
    const view = this.dynamicLayer.addChild(new WorldDemonView(role));
    this.demonsViewMap[boss.templateId] = view;
    this.targetList.push(view);
    view.show(FADE_MS);
  }

  /** The clouds lift over places where the player can go now. He sees it once. */
  private liftClouds(): void {
    const { pveData } = GameData;
    for (const place of pveData.placeList) {
      if (!place.isOpen() || pveData.clearPlaces.includes(place.id)) continue;
      this.placesViewMap[place.id]?.hideCloud();
      this.event('PLACE_CLOUD', place.id);
    }
  }

  private updateFrame(): void {
    const { targetList, dynamicLayer } = this;
    targetList.sort((a, b) => a.layer - b.layer || a.group - b.group || a.y - b.y || a.index - b.index);
    targetList.forEach((view, i) => {
      if (dynamicLayer.children[i] !== view) dynamicLayer.setChildIndex(view, i);
      view.update();
    });
  }

  private onDisplay(): void {
    const { roleData, roleView } = this;
    if (roleData.move()) {
      roleView.place();
      this.checkCenter();
      if (!roleData.path) this.event('ROLE_MOVE_END', roleView);
    } else if (this.cellsNeedUpdate) this.checkCells();
  }

  private onPress(e: PointerEvt): void {
    e.stopPropagation();
    this.onClick();
    this.timerLoop(HOLD_MS, this, this.onClick);
    Stage.root.on('mouseup', this, this.mouseUpStopMove);
  }

  private onClick(): void {
    const finger = this.contentLayer.globalToLocal(new Point(Stage.mouseX, Stage.mouseY));
    // A tap on water or a mountain leads to its edge.
    if (this.walkTo(this.map.findPoint(finger) ? finger : this.map.findNear(finger.x, finger.y))) {
      this.markEnd();
      this.event('ROLE_MOVE');
    }
    this.event('ROLE_MOVE_CLICK');
  }
}
