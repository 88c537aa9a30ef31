import { PointRoleView } from '@/component';
import { Sight } from '@/component/guide/Sight';
import { bands } from '@/component/message/bands';
import { placeOver } from '@/component/message/placeOver';
import { GameConfig } from '@/conf/GameConfig';
import { PointType } from '@/conf/pve/pve';
import { GuideView, TipsView } from '@/core/ui';
import { ColorFilter, Point, Rect, signsIn } from '@/engine';
import type { CircleTreasure } from '@/model/meta/circle/CircleTreasureData';
import type { FestivalWalk } from '@/model/meta/festival/FestivalWalk';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import type { RoleData } from '@/model/meta/look/RoleData';
import type { PvePoint } from '@/model/meta/pve/PvePoint';
import type { PveScene } from '@/model/meta/pve/PveScene';
import type { PveSceneContext } from '@/model/meta/pve/PveSceneContext';
import { DateUtil } from '@/utils/DateUtil';
import { MINUTE } from '@/utils/spans';
import { GameApp } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { PveSceneMiniMapView } from './PveSceneMiniMapView';
import { SceneNameView } from './SceneNameView';
import { PveCircleTreasureView, PveFestivalWalkView, PveSceneElfUseView } from './SceneOfferView';
import { StorySceneView } from './StorySceneView';

const FLICKER_MS = 900;

const GEAR_GUIDE = 14001;
export const BOX_GUIDE = 1011001;

/** The left edge of the slip with the scene's name: usually beside the hero, and always between the buttons at both sides. */
const NAME = { beside: 163, last: 498 };

const BOX_SHOW_MS = 640;

/** So far the buttons at the foot of the stage cover the ground: it goes on below the map, and the exits there come out above them. */
const FOOT = 210;

/** The world of the story: the player walks here, talks, gathers and fights. */
export class PveSceneView extends StorySceneView implements GuideClient {
  readonly miniMapView = this.addChild(new PveSceneMiniMapView());
  /** For the achievement of those who stay. */
  readonly openViewTime = DateUtil.now();
  /** The gear that a guide points at. */
  pathGear: { id: number } | null = null;
  /** What the scene offers where the hero stands. */
  elfUseView: PveSceneElfUseView | null = null;
  circleTreasureView: PveCircleTreasureView | null = null;
  festivalWalkView: PveFestivalWalkView | null = null;
  private memory = 0;

  constructor(readonly context: PveSceneContext) {
    super();
    this.contentPanel.ground.foot = FOOT;
  }

  override createChildren(): void {
    super.createChildren();
    this.timerLoop(MINUTE, this, this.tellStay);
  }

  override updateFrame(): void {
    super.updateFrame();
    this.checkMemory();
    this.flicker();
    this.layoutOffers();
  }

  /** Shining points that are about to go, unless a guide wants the player's eye. */
  private flicker(): void {
    for (const { id, shanShuoing } of GameData.pveData.shineList) {
      const figure = shanShuoing && this.playerMap[id];
      if (!figure) continue;
      const wave = GuideView.isHasGuideView() ? 1 : Math.cos((DateUtil.now() / FLICKER_MS) * 2 * Math.PI);
      figure.bodyView.alpha = 0.62 + 0.38 * wave;
    }
  }

  override setPlayerEnter(role: RoleData, atOnce?: boolean): void {
    const isNew = this.playerMap[role.id]?.roleData !== role;
    super.setPlayerEnter(role, atOnce);
    if (isNew && role.isFind) this.playerMap[role.id].enableButtonProxy();
  }

  showElfUseView(map: Item, explore: (map: Item) => void): void {
    TipsView.hideBlackAlertAlways();
    this.elfUseView ??= this.addChild(new PveSceneElfUseView());
    this.elfUseView.setData(map, explore);
    this.layoutOffers();
  }

  showCircleTreasureView(treasure: CircleTreasure, dig: (treasure: CircleTreasure) => void): void {
    this.circleTreasureView ??= this.addChild(new PveCircleTreasureView());
    this.circleTreasureView.setData(treasure, dig);
    this.layoutOffers();
  }

  showFestivalWalkView(walk: FestivalWalk, visit: (walk: FestivalWalk) => void): void {
    this.festivalWalkView ??= this.addChild(new PveFestivalWalkView());
    this.festivalWalkView.setData(walk, visit);
    this.layoutOffers();
  }

  closeOffer(offer: 'elfUseView' | 'circleTreasureView' | 'festivalWalkView'): void {
    this[offer]?.destroy();
    this[offer] = null;
  }

  /** They stand where he doesn't. */
  private layoutOffers(): void {
    if (!this.offers.length || !this.role) return;
    const { y } = this.role.localToGlobal(new Point());
    for (const offer of this.offers) offer.layout(y);
  }

  get offers() {
    return [this.elfUseView, this.circleTreasureView, this.festivalWalkView].filter((offer) => !!offer);
  }

  /** What is remembered has the colours of an old picture. */
  private checkMemory(): void {
    const { memoryMode } = GameData.pveData;
    if (memoryMode === this.memory) return;
    this.memory = memoryMode;
    // More red, since the golden cover turns cool colours green.
    const [red, blue] = [1 + 0.5 * memoryMode, 1 - 0.36 * memoryMode];
    this.contentPanel.filters = memoryMode > 0 ? [ColorFilter.multiply(red, 1, blue)] : null;
  }

  override setData(scene: PveScene | null): void {
    super.setData(scene);
    if (!this.miniMapView.destroyed) this.miniMapView.setPveScene(scene);
  }

  override layout(): void {
    super.layout();
    this.miniMapView.pos(this.width - this.miniMapView.width - 8, 100);
    this.layoutOffers();
  }

  /** Where it hangs over nobody: he may stand at the left himself, and others beside him. */
  showSceneName(): void {
    if (!this.scene) return;
    const name = new SceneNameView(this.scene.getTemplate().name);
    const y = bands.sceneName;
    const { mainView } = GameApp.getInstance();
    // Below whatever has opened meanwhile.
    const sight = Sight.ofNews(signsIn(mainView ? [this, mainView] : [this]));
    const place = placeOver(name, { x: NAME.beside, y }, { xs: [NAME.beside, NAME.last], ys: [y, y], sight });
    this.addChild(name).pos(place.x, place.y);
  }

  /** Puts every push box back, and the player before them. */
  resetPushBox(): void {
    const points = this.targetList.filter((view) => view instanceof PointRoleView);
    let isThere = false;
    let start: PointRoleView | null = null;
    for (const view of points) {
      const template = GameConfig.getPvePointTemplate(view.point.id);
      if (template?.type === PointType.RESET) start = view;
      if (template?.type !== PointType.PUSH_BOX) continue;
      const { x, y, scene } = template;
      const map = GameData.pveData.getScene(scene)?.map;
      // Without its map all of the scene is one square.
      const square = map?.cells ? map.getPolygonByPos(x, y) : null;
      this.stand(view.point, square?.getConvexCenter() ?? template);
      isThere = true;
    }
    if (!isThere || !start) return;
    this.standParty(start.point);
    this.scene!.setUpDisableLandTypes();
  }

  /** Those who follow the hero stand beside him, each next to the one before. */
  gatherParty(isAway: (front: RoleData, follower: RoleData) => boolean = () => true): void {
    for (let role = this.role?.roleData; role?.followRole; role = role.followRole) {
      if (isAway(role, role.followRole)) this.stand(role.followRole, role.getSides()[0] ?? role);
    }
  }

  /** Puts the hero somewhere, with all who follow him. */
  standParty({ x, y }: { x: number; y: number }): void {
    if (this.role?.roleData) this.stand(this.role.roleData, { x, y });
    this.gatherParty();
    this.contentPanel.removeFog([{ x, y }], null, true);
    this.onRolePosUpdate();
  }

  /** Puts another point in the place of the one with the same id: a box has turned out to be a monster. */
  changePointAssets(point: PvePoint): void {
    const { scene, dynamicLayer } = this;
    const old = this.npcMap[point.id];
    if (!old || !scene) return;
    this.targetList = this.targetList.filter((view) => view !== old);
    this.tempTargetList.push(old);
    old.index = 0;
    old.disappear(BOX_SHOW_MS);
    scene.replacePoint(point);

    const view = this.createPointView();
    this.npcMap[point.id] = view;
    view.enableButtonProxy();
    view.setData(point, false, scene.map);
    dynamicLayer.addChild(view);
    this.targetList.push(view);
    view.show(BOX_SHOW_MS);
    view.addEffect('buff_add_1');
  }

  getGuideList(): number[] {
    return [GEAR_GUIDE, BOX_GUIDE];
  }

  /** A figure has no bounds of its own before its pictures are here. */
  getGuideTarget(): null {
    return null;
  }

  getGuideRect(id: number): Rect | null {
    const content = this.visible && this.findGuideTarget(id)?.content;
    if (!content || !(content.hitArea instanceof Rect)) return null;
    const { x, y, width, height } = content.hitArea;
    const corner = content.localToGlobal(new Point(x, y));
    return GuideView.rect.setTo(corner.x, corner.y, width, height);
  }

  private findGuideTarget(id: number): PointRoleView | null {
    const { questsData } = GameData;
    if (id === GEAR_GUIDE && this.pathGear && !questsData.pathQuests) return this.getPoint(this.pathGear.id);
    if (id !== BOX_GUIDE || GuideView.pathGuideTemplateId !== BOX_GUIDE || this.role?.roleData?.path) return null;
    const template = questsData.majorQuests?.getTemplate();
    const box = template?.needType === 'sceneBox' ? this.getPoint(template.getNeedIds()[0]) : null;
    return box?.point.available ? box : null;
  }

  private tellStay(): void {
    this.event('E_STAY_TIME', (DateUtil.now() - this.openViewTime) / MINUTE);
  }
}
