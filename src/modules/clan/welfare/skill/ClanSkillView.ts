import { type AttrLine, AttrRows, ItemContext, ItemViewWithTex, Stamp, showRedDot, TextTooltip } from '@/component';
import type { Named } from '@/component/layout';
import type { ClanSkillTemplate } from '@/conf/clan/clan';
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { PropertyConstants } from '@/conf/PropertyConstants';
import { Ease, HBox, Point, Stage, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './ClanSkillView.layout';
import { ClanSkillViewItem } from './ClanSkillViewItem';

const POSITIONS = [1, 2, 3, 4, 5, 6];
const RADIUS = 270;
/** One step of the nodes on the way to their places. */
const SWEEP = { degrees: 8, ms: 20 };
const POINTER_MS = 300;
const HALO = { scale: 1.2, growMs: 650, fadeFromMs: 350, fadeMs: 300, least: 0.2 };
/** A tooltip stands so far above the finger, and so above the skill. */
const ABOVE = 58;

/** In degrees, clockwise from the right. */
const angleOf = (pos: number) => 60 * pos - 120;

export interface ClanSkillView extends Named<typeof layout> {}

/** The six skills around the garden, and what the player has of them. */
export class ClanSkillView extends AbstractFullPopup {
  readonly itemViewList = POSITIONS.map(() => new ClanSkillViewItem());
  private readonly attrRows = new AttrRows({ width: 590, columns: 2, lineHeight: 38 });
  private readonly costs = Object.assign(new HBox(), { space: 20, centerX: 0, centerY: 0 });
  private readonly ceiling = new Stamp();
  private tipView: TextTooltip | null = null;
  private sweep = angleOf(1);

  override createChildren(): void {
    super.createChildren();
    for (const item of this.itemViewList) this.nodeLayer.addChild(item);
    this.attrBox.addChild(this.attrRows);
    this.costBox.addChild(this.costs);
    this.ceilView.addChild(this.ceiling);
    this.on('mousedown', this, this.hideTipView);

    const feature = GameData.featureData.getFeature(FeatureId.CLAN_SKILLS);
    const drawDot = () => showRedDot(this.learnBtn, feature.selfTipNum > 0);
    feature.onUpdate(this, drawDot);
    drawDot();
    GameData.profile.onUpdate(this, this.draw);
    this.draw();
    this.timerLoop(SpeedUtil.transformTime(SWEEP.ms), this, this.startAnimation);
    this.startAnimation();
  }

  /** What all learnt steps add up to. */
  getProperty(): Record<string, number> {
    const totals = Object.fromEntries(PropertyConstants.SECONDARR_PROP_LV_LIST.map((type) => [type, 0]));
    for (const { type, target } of learntSteps()) totals[type] += target;
    return totals;
  }

  /** Tells what a step gives, above the finger. */
  showTipView(skill: ClanSkillTemplate): void {
    this.hideTipView();
    const tip = this.addChild(new TextTooltip());
    const { x, y } = this.globalToLocal(new Point(Stage.mouseX, Stage.mouseY));
    tip.setTooltipData(skill.getPropertyDesc());
    const left = Math.max(0, Math.min(x - tip.width / 2, this.width - tip.width));
    tip.pos(left, Math.max(0, y - ABOVE - tip.height));
    this.tipView = tip;
  }

  /** The halo flashes: a round is complete. */
  showEff(): void {
    const { haloImg } = this;
    const ms = SpeedUtil.transformTime;
    Tween.clearAll(haloImg);
    haloImg.scale(1).alpha = 1;
    Tween.to(haloImg, { scaleX: HALO.scale, scaleY: HALO.scale }, ms(HALO.growMs), Ease.sineOut);
    const end = () => {
      haloImg.alpha = 0;
    };
    Tween.to(haloImg, { alpha: HALO.least }, ms(HALO.fadeMs), Ease.sineOut, end, ms(HALO.fadeFromMs));
  }

  private hideTipView(): void {
    this.tipView?.destroy();
    this.tipView = null;
  }

  private draw(): void {
    const learnt = learntSteps();
    const next = GameData.clanData.getNextSkill();
    const all = GameConfig.getSheetList('clanSkill', 'id');
    this.itemViewList.forEach((item, i) => {
      const isHere = ({ pos }: ClanSkillTemplate) => pos === POSITIONS[i];
      const reached = learnt.find(isHere);
      item.setData(reached ?? all.find(isHere) ?? null, !!reached, !!next && isHere(next));
    });
    this.attrRows.setData(
      Object.entries(this.getProperty()).map(
        ([type, value]): AttrLine => ({
          name: PropertyConstants.getTitle(type),
          value,
          gain: next?.type === type ? next.target : null,
        }),
      ),
    );
    this.learnBtn.visible = !!next;
    this.ceiling.show(next ? '' : '已滿級');
    this.drawCosts(next);
    this.pointAt(next ?? learnt[0]);
  }

  private drawCosts(next: ClanSkillTemplate | null): void {
    const { costs } = this;
    const context = new ItemContext({ colorMap: TextUtil.colorBrightMap, showNeed: true });
    for (const cost of [...costs.children]) cost.destroy();
    for (const cost of next?.consume ?? []) costs.addChild(new ItemViewWithTex(context)).dataSource = cost;
    costs.refresh();
  }

  /** The pointer only ever turns clockwise. */
  private pointAt(step?: ClanSkillTemplate): void {
    const { pointerImg } = this;
    const way = (((angleOf(step?.pos ?? 1) - pointerImg.rotation) % 360) + 360) % 360;
    const rotation = Math.round(pointerImg.rotation + way);
    Tween.to(pointerImg, { rotation }, SpeedUtil.transformTime(POINTER_MS), Ease.sineOut, null, 0, true);
  }

  /** The nodes travel together, and each drops off at its place. */
  private startAnimation(): void {
    this.itemViewList.forEach((item, i) => {
      const angle = (Math.min(this.sweep, angleOf(POSITIONS[i])) * Math.PI) / 180;
      item.pos(Math.round(Math.cos(angle) * RADIUS), Math.round(Math.sin(angle) * RADIUS));
    });
    if (this.sweep >= angleOf(POSITIONS.length)) this.clearTimer(this, this.startAnimation);
    this.sweep += SWEEP.degrees;
  }
}

/** The last one first. */
function learntSteps(): ClanSkillTemplate[] {
  const steps: ClanSkillTemplate[] = [];
  for (let step = GameConfig.getClanSkillTemplate(GameData.profile.clanSkill); step; step = step.getPreTemplate()) {
    steps.push(step);
  }
  return steps;
}
