import { AwardBoxBar, drift, showRedDot } from '@/component';
import type { BoxStop } from '@/component/claim/AwardBox';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import type { XuyuMirageAwardTemplate } from '@/conf/trial/XuyuMirageAwardTemplate';
import { Ease, Sprite, Tween } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { XuyuMirageData } from '@/model/meta/trial/XuyuMirageData';
import type { XuyuMirageTarget } from '@/model/meta/trial/XuyuMirageTarget';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './XuyuMirageView.layout';
import { XuyuMirageViewItem } from './XuyuMirageViewItem';

const SLIDE_MS = 500;
const BARS = { top: 170, bottom: 256 };
/** Where the guards stand, from the next one to the farthest; `share` is that of the room between the bars. */
const SLOTS = [
  { x: 360, share: 0.8, scale: 1 },
  { x: 176, share: 0.43, scale: 0.62 },
  { x: 520, share: 0.24, scale: 0.42 },
];
const [BEHIND, AHEAD] = [
  { x: 1080, share: 1.3, scale: 1.3 },
  { x: 800, share: 0.16, scale: 0.2 },
];

export interface GradeStop extends BoxStop {
  template: XuyuMirageAwardTemplate;
}
type Slot = typeof BEHIND;

export interface XuyuMirageView extends Named<typeof layout> {}

/** The way through the mirage, with the next guards on it. A tap on a box raises "E_CLICK" with its stop. */
export class XuyuMirageView extends AbstractFullPopup {
  xuyuMirageData: XuyuMirageData | null = null;
  /** By their slots, from 1. */
  pointMap: Record<number, XuyuMirageViewItem | null> = {};
  /** The resets that are left. */
  private readonly resetTip = new Sprite();
  private readonly awards = new AwardBoxBar<GradeStop>({ length: 648, badge: '已過重數' });

  override createChildren(): void {
    super.createChildren();
    this.awardBox.addChild(this.awards);
    this.resetBtn.addChild(this.resetTip).pos(this.resetBtn.width - 10, 7);
    drift(this.cloud1, 1.2);
    drift(this.cloud2, 2);
    follow(this, GameData.profile.getCd(CounterId.XUYU_RESETS), this.drawTip);
  }

  override layout(): void {
    super.layout();
    SLOTS.forEach((slot, i) => {
      const marker = this.pointMap[i + 1];
      if (marker) place(marker, slot);
    });
  }

  setData(data: XuyuMirageData | null): void {
    this.xuyuMirageData = data;
    follow(this, data, this.draw);
    if (data) this.draw();
  }

  draw(): void {
    const data = this.xuyuMirageData;
    if (!data) return;
    data.showTarget.forEach((target, i) => {
      this.pointMap[i + 1] ??= this.createMarker(SLOTS[i]);
      this.pointMap[i + 1]!.setData(target);
    });
    this.stageLabel.text = GameResource.fill('第{0}境', data.stage);
    this.awards.setData(this.showLevel, data.getStageAwards().map(stopOf));
    this.drawTip();
  }

  /** The grades of the stage that are passed. */
  get showLevel(): number {
    const data = this.xuyuMirageData!;
    const next = data.getStageNext();
    return next ? next.grade - 1 : (data.getPassedTemplate()?.grade ?? 0);
  }

  /** The guards come nearer after a victory, and the target appears behind them. */
  drawRefreshTarget(target: XuyuMirageTarget | null): void {
    const { pointMap } = this;
    if (this.xuyuMirageData?.getStageNext()) {
      const [beaten, ...others] = SLOTS.map((_, i) => pointMap[i + 1]);
      const far = target ? this.createMarker(AHEAD) : null;
      far?.setData(target);
      if (beaten) {
        beaten.setData(null);
        slide(beaten, BEHIND, () => beaten.destroy());
      }
      [...others, far].forEach((marker, i) => {
        pointMap[i + 1] = marker;
        if (marker) slide(marker, SLOTS[i]);
      });
    }
    this.draw();
  }

  drawTip(): void {
    const { xuyuMirageData: data } = GameData;
    const resets = data.getUsefulResets();
    const { graphics } = this.resetTip;
    graphics.clear();
    if (resets > 1) TextureUtil.drawTipNum(graphics, 0, 0, resets);
    else if (resets > 0) TextureUtil.drawTipAlert(graphics, 0, 0);
    showRedDot(this.doubleAwardBtn, data.hasDoubleReceive() || data.canBuyDouble());
  }

  /** Whoever is farther away lies below the others. */
  private createMarker(slot: Slot): XuyuMirageViewItem {
    const marker = this.pointBox.addChildAt(new XuyuMirageViewItem(), 0);
    place(marker, slot);
    return marker;
  }
}

function stopOf(template: XuyuMirageAwardTemplate): GradeStop {
  const { xuyuMirageData: data } = GameData;
  const isTaken = data.receivedPointAward.includes(template.id);
  const state = isTaken ? 'taken' : data.isAwardDue(template) ? 'due' : 'closed';
  const need = GameConfig.getXuyuMirageTemplate(template.point)?.grade ?? 0;
  const label = GameResource.fill('{0}重', need);
  return { template, need, award: template.award[0], state, label, mark: template.finalAward ? '終' : undefined };
}

function placeOf({ x, share }: Slot) {
  const room = ClientConfig.height - BARS.top - BARS.bottom;
  return { x, y: Math.round(BARS.top + room * share) };
}

function place(marker: XuyuMirageViewItem, slot: Slot): void {
  const { x, y } = placeOf(slot);
  Tween.clearAll(marker);
  marker.pos(x, y);
  marker.pointScale = slot.scale;
}

function slide(marker: XuyuMirageViewItem, slot: Slot, arrived?: () => void): void {
  const end = { ...placeOf(slot), pointScale: slot.scale };
  Tween.to(marker, end, SpeedUtil.transformTime(SLIDE_MS), Ease.sineInOut, arrived, 0, true);
}
