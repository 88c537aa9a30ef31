import { AwardBoxBar, CloudView, drift, showRedDot } from '@/component';
import type { BoxStop } from '@/component/claim/AwardBox';
import type { Named } from '@/component/layout';
import { FeatureId } from '@/conf/feature/FeatureId';
import type { Callback, Rect, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { GuTower } from '@/model/meta/trial/GuTower';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import type layout from './GuTowerInfoView.layout';
import { GuTowerPointView } from './GuTowerPointView';

/** The pictures of two points overlap. */
const STEP = 284;
/** Below the upper edge of a point's picture, where the plate of the point above ends and the heads of its keepers begin. */
const ABOVE_HEADS = 54;
const POINT_HEIGHT = 384;
const CLIMB_MS = 300;
const CLOUD = { y: -300, ms: 500 };
const DRIFTS = [1.5, 3, 1, 2.6];
const [ATTACK_GUIDE, SOUL_GUIDE] = [27506, 27701];

/** What a number of stars brings. */
export interface StarStop extends BoxStop {
  id: number;
}

export interface GuTowerInfoView extends Named<typeof layout> {}

/** A floor of the gu tower: its points one above the other, and what their stars bring. */
export class GuTowerInfoView extends AbstractFullPopup implements GuideClient {
  guTower!: GuTower;
  soulFeature: Feature | null = null;
  /** From the first point to the last. */
  pointViewList: GuTowerPointView[] = [];
  private readonly awards = new AwardBoxBar<StarStop>({ length: 648, badge: '星數' });

  constructor(private readonly id: number) {
    super();
  }

  override createChildren(): void {
    super.createChildren();
    this.awardBox.addChild(this.awards);
    for (const [i, cloud] of [this.cloud1, this.cloud2, this.cloud3, this.cloud4].entries()) drift(cloud, DRIFTS[i]);
    this.setData(GameData.guTowerData.guTowerMap[this.id]!);
  }

  override layout(): void {
    super.layout();
    this.standAtCurrent();
  }

  setData(guTower: GuTower): void {
    this.guTower = guTower;
    follow(this, guTower, this.onUpdate);
    this.onUpdate();
    this.initPointView();
    this.drawProgress();
  }

  onUpdate(): void {
    const { floor } = this.guTower.getTemplate();
    this.titleLabel.text = GameResource.fill('第{0}境', floor);
    this.bg.skin = AssetsUtil.getUIBgUrl(`gu_shaft_${floor}.jpg`);
  }

  initPointView(): void {
    const { guTower, pointPanel } = this;
    const { points } = guTower;
    for (const view of this.pointViewList) view.destroy();
    // The upper one hides the ladder's end behind it.
    this.pointViewList = points.map((template, i) => {
      const view = pointPanel.addChild(new GuTowerPointView(guTower));
      view.y = (points.length - 1 - i) * STEP;
      view.setData(template);
      return view;
    });
    this.standAtCurrent();
  }

  /** `refresh`: climbs to the point that comes next. */
  refreshPanel(refresh = true): void {
    for (const view of this.pointViewList) view.draw();
    if (!refresh) return;
    const end = this.placeOf(this.guTower.getCurrAttackId());
    this.pointPanel.vScrollBar!.tweenTo(end, SpeedUtil.transformTime(CLIMB_MS));
  }

  drawProgress(): void {
    const { guTower, awards } = this;
    const stars = guTower.getTotalStar();
    const templates = guTower
      .getTemplate()
      .getGuTowerPointAwardListByFloor()
      .sort((a, b) => a.id - b.id);
    awards.setData(
      stars,
      templates.map(({ id, starNum, awards: [award] }) => {
        const isTaken = guTower.pointAwardReceiveds.includes(id);
        return { id, need: starNum, award, state: isTaken ? 'taken' : stars >= starNum ? 'due' : 'closed' };
      }),
    );
  }

  setSoulFeature(feature: Feature | null): void {
    this.soulFeature = feature;
    follow(this, feature, this.refreshSoulTip);
    this.refreshSoulTip();
  }

  refreshSoulTip(): void {
    showRedDot(this.guMuSoulBtn, (this.soulFeature?.displayTipNum ?? 0) > 0);
  }

  /** `handler` runs behind the clouds. */
  changeBg(handler: Callback): void {
    const clouds = this.addChild(new CloudView());
    clouds.y = CLOUD.y;
    clouds.start(handler, CLOUD.ms);
  }

  getGuideList(): number[] {
    return [ATTACK_GUIDE, SOUL_GUIDE];
  }

  getGuideRect(): Rect | null {
    return null;
  }

  getGuideTarget(id: number): Sprite | null {
    if (!this.visible) return null;
    const { featureData, guData } = GameData;
    if (id === ATTACK_GUIDE && featureData.isFeatureOpen(FeatureId.GU_TOWER)) {
      const next = this.guTower.getFirstNoPass();
      return this.pointViewList.find(({ template }) => template === next)?.attackBtn ?? null;
    }
    const { guMu } = guData;
    if (id !== SOUL_GUIDE || !guMu || !featureData.isFeatureOpen(FeatureId.GU_SOUL)) return null;
    const cost = guMu.guMuSoulTrainConsumes > 0 ? null : guMu.getNextSoulStageTemplate()?.trainConsume;
    return cost && GameUtil.checkItemConsume(cost) ? this.guMuSoulBtn : null;
  }

  private standAtCurrent(): void {
    const { pointPanel, pointViewList } = this;
    // At its end the panel stops between two points as well: else it would cut a name in half.
    const end = Math.max(0, (pointViewList.length - 1) * STEP + POINT_HEIGHT - pointPanel.height - ABOVE_HEADS);
    pointViewList[0].height = POINT_HEIGHT + Math.ceil(end / STEP) * STEP - end;
    pointPanel.refresh();
    pointPanel.scrollTo(undefined, this.placeOf(this.guTower.getCurrAttackId()));
  }

  /** Where the panel stands when a point is a little below its middle, with the next two whole above it, heads included. */
  private placeOf(pointId: number): number {
    const view = this.pointViewList.find(({ template }) => template.id === pointId);
    return view ? Math.max(0, view.y - 2 * STEP + ABOVE_HEADS) : 0;
  }
}
