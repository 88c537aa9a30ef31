import type { IItemFlyPositionView } from '@/component/message/IItemFlyPositionView';
import { findField } from '@/component/scene';
import { TipsView } from '@/core/ui';
import { Ease, middleOf, type Point, Tween } from '@/engine';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { GameData } from '@/model/meta/GameData';
import type { PveScene } from '@/model/meta/pve/PveScene';
import type { PveSceneContext } from '@/model/meta/pve/PveSceneContext';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { PveSceneMiniMapView } from '../PveSceneMiniMapView';
import { PveSceneScreenShot } from '../PveSceneScreenShot';
import { StorySceneView } from '../StorySceneView';
import { HangUpControls } from './HangUpControls';
import { Wander } from './wander';

export const PATH_EFFECT = 'hang_up_path';
/** After the player's own walk the hero waits so long before he hunts on; and so long when he has found no way. */
const [RESUME_MS, STUCK_MS] = [2000, 1000];
const FADE = { out: 200, delay: 100, in: 480 };

/** The scene in which the hero hunts by himself. */
export class PveHangUpSceneView extends StorySceneView implements IItemFlyPositionView {
  readonly miniMapView = this.addChild(new PveSceneMiniMapView());
  readonly bgView = this.addChild(new HangUpControls());
  /** The hero chooses his way himself. */
  autoMove = true;

  private readonly wander = new Wander();
  /** It takes place on the ground of the scene. */
  private fight: FightRecord | null = null;

  constructor(readonly context: PveSceneContext) {
    super();
    const { dayMode, mapBtn, mapListBtn } = this.miniMapView;
    dayMode.visible = mapBtn.visible = mapListBtn.visible = false;
    // Nobody is met here: a tap on somebody is one on the ground.
    this.dynamicLayer.mouseEnabled = false;
  }

  override setData(scene: PveScene | null): void {
    super.setData(scene);
    if (!this.miniMapView.destroyed) this.miniMapView.setPveScene(scene);
  }

  /** Those who are here from the start come right before the first picture: all at once would be felt as a jerk. */
  override setNpcUpdate(atOnce = false): void {
    if (atOnce) this.callLater(this, super.setNpcUpdate, [true]);
    else super.setNpcUpdate();
  }

  override layout(): void {
    super.layout();
    this.miniMapView.pos(this.width - this.miniMapView.width - 8, 100);
    this.bgView.y = this.height - this.bgView.height;
  }

  getFlyEndPosition(): Point {
    const { tableImg } = this.bgView;
    return middleOf(tableImg);
  }

  override onClick(): void {
    this.takeLead();
    super.onClick();
  }

  /** The player leads the hero for a while. */
  takeLead(): void {
    this.autoMove = false;
    this.clearTimer(this, this.hunt);
    TipsView.removeLoopEffect(PATH_EFFECT);
  }

  /** Goes on from a walk's end. */
  walkOn(): void {
    if (this.autoMove) this.nextMove();
    else this.timerOnce(RESUME_MS, this, this.hunt);
  }

  /** The hero goes his own ways again, if he is idling. */
  hunt(): void {
    this.autoMove = true;
    if (!this.mayMove) return;
    TipsView.addLoopEffect(PATH_EFFECT);
    if (!this.role?.roleData?.path) this.nextMove();
  }

  private get mayMove(): boolean {
    return GameData.profile.commonData.isHangingUp && !GameData.fightData.fight && !this.pause;
  }

  private nextMove(): void {
    const [hero, map] = [this.role?.roleData, this.scene?.map];
    if (!hero || !map || !this.mayMove) return;
    if (!hero.setPath(this.wander.nextLeg(map, hero))) this.timerOnce(STUCK_MS, this, this.hunt);
  }

  /** During a fight it is the field, which may lie beside the hero. */
  protected override get centre() {
    const { role, scene, fight } = this;
    return role && scene?.map && fight ? findField(scene.map, role, fight) : role;
  }

  /** The picture of the scene comes nearer, and everybody in it fades away. */
  showFight(record: FightRecord, faded: () => void): void {
    const { contentLayer, dynamicLayer, role } = this;
    const shot = new PveSceneScreenShot(this.width + 600, this.height + 600);
    contentLayer.addChildAt(shot, contentLayer.getChildIndex(dynamicLayer));
    if (role) shot.setData(this.scene!, role.x, role.y);
    shot.flyOut();
    this.holdStill(true);
    const [ms, delay] = [FADE.out, FADE.delay].map((time) => SpeedUtil.transformTime(time));
    Tween.to(dynamicLayer, { alpha: 0 }, ms, Ease.sineInOut, faded, delay);
    this.fight = record;
    const { centre } = this;
    if (centre) this.easeToCenter(centre.x, centre.y, null, FADE.out + FADE.delay);
  }

  showScene(): void {
    const { role } = this;
    this.fight = null;
    this.holdStill(false);
    Tween.to(this.dynamicLayer, { alpha: 1 }, SpeedUtil.transformTime(FADE.in), Ease.sineInOut);
    if (role) this.easeToCenter(role.x, role.y, null, FADE.in);
    this.timerOnce(SpeedUtil.transformTime(FADE.in), this, this.hunt);
  }

  private holdStill(still: boolean): void {
    const hero = this.role?.roleData;
    Tween.clearAll(this.dynamicLayer);
    this.pause = still;
    this.contentLayer.mouseEnabled = !still;
    if (still) hero?.setPause();
    else hero?.resume();
  }
}
