import { AwardCell, drift, showRedDot, turnForever, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { PropertyConstants } from '@/conf/PropertyConstants';
import type { ElementTierTemplate } from '@/conf/trial/trial';
import { TipsView } from '@/core/ui';
import { type Callback, drawPicture, Ease, Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { ElementTier } from '@/model/meta/trial/ElementTier';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type layout from './ElementPointView.layout';
import { ElementPointViewPoint } from './ElementPointViewPoint';
import { ElementRankPanelView } from './ElementRankPanelView';

const POINTS = 5;
const WHOLE = 360;
const SLOT = WHOLE / POINTS;
/** From the middle of the array to its guards. */
const RADIUS = 262;
const DEAL_MS = 600;
const ROUND_MS = 72_000;
const CLOUDS = [0.8, 1.2, 0.6];
const AWARD = 84;
const BOX = { width: 440, height: 400 };
/** What the riot strengthens, in two columns. */
const BONUSES = [
  ['totalPhyAtt', 'totalMagAtt'],
  ['totalPhyDef', 'totalMagDef'],
];

export interface ElementPointView extends Named<typeof layout> {}

/** The tier of the elements that is fought: its five guards around the array, or the box that they have left behind. */
export class ElementPointView extends AbstractFullPopup {
  pointList: ElementPointViewPoint[] = [];
  private readonly arrView = new Sprite();
  private readonly infoView = new Sprite();
  private readonly showItemView = new AwardCell(AWARD);
  private sweep = 0;

  override createChildren(): void {
    super.createChildren();
    const { pointSp, arrView, infoView, outCircle, innerCircle } = this;
    pointSp.addChildren(infoView, arrView);
    this.itemBox.addChild(this.showItemView).x = -AWARD / 2;
    this.rankBox.addChild(new ElementRankPanelView());
    this.pointList = Array.from({ length: POINTS }, () => arrView.addChild(new ElementPointViewPoint()));
    turnForever(outCircle, -ROUND_MS);
    turnForever(innerCircle, ROUND_MS);
    for (const [i, cloud] of [this.cloud1, this.cloud2, this.cloud3].entries()) drift(cloud, CLOUDS[i]);
  }

  override layout(): void {
    super.layout();
    const { pointView, arrView, infoView, boxSp } = this;
    for (const part of [arrView, infoView, boxSp]) part.pos(pointView.width / 2, pointView.height / 2);
  }

  /** The guards are dealt anew, unless they have only changed. */
  draw(deals = true): void {
    const tier = GameData.elementPointData.getBattleElementTier();
    if (!tier) return;
    const hasBox = tier.receive() && !tier.receivePass;
    this.pointSp.visible = this.hintBox.visible = !hasBox;
    this.boxSp.visible = this.boxBtn.visible = hasBox;
    this.drawAward();
    this.drawRed();
    if (hasBox) {
      this.drawBoxImg(tier.getTemplate());
      return;
    }
    const points = tier.tierPointList;
    for (const [i, view] of this.pointList.entries()) view.setData(points[i], tier.passPoint.includes(points[i].id));
    this.drawAttr(tier);
    if (!deals) return;
    this.angle = 0;
    Tween.to(this, { angle: WHOLE }, SpeedUtil.transformTime(DEAL_MS), Ease.linear, null, 0, true);
  }

  /** How far the hand that deals the guards has turned. Those whose place it hasn't passed stand on it. */
  get angle(): number {
    return this.sweep;
  }

  set angle(angle: number) {
    this.sweep = angle;
    this.pointList.forEach((point, i) => {
      const place = (Math.min(angle, SLOT * i) * Math.PI) / 180;
      point.pos(RADIUS * Math.sin(place), -RADIUS * Math.cos(place));
    });
  }

  drawRed(): void {
    const { elementTierRecordList } = GameData.elementPointData;
    showRedDot(
      this.awardBtn,
      elementTierRecordList.some((record) => record.checkAvailable()),
    );
  }

  /** With a handler it is open, and the handler runs when its light has gone. */
  drawBoxImg({ bigAward }: ElementTierTemplate, handler: Callback = null): void {
    const { boxSp } = this;
    const name = `element_box_${bigAward ? 'senior' : 'plain'}${handler ? 2 : 1}.png`;
    const { width, height } = BOX;
    boxSp.graphics.clear();
    drawPicture(boxSp.graphics, AssetsUtil.getUIBgUrl(name), -width / 2, -height / 2, width, height);
    this.pointSp.visible = this.hintBox.visible = false;
    this.boxSp.visible = true;
    this.boxBtn.visible = !handler;
    if (handler) this.actionEffect(handler);
  }

  actionEffect(handler: Callback): void {
    TipsView.showEffect('box_wuling', this.boxSp, 0, -60, { end: handler });
  }

  /** The tier, how strong its riot is, and what that brings. */
  private drawAttr(tier: ElementTier): void {
    const { graphics } = this.infoView;
    const { buff } = tier.getTemplate();
    const steps = Math.min(tier.passPoint.length, buff.length);
    const middle = { align: 'center', valign: 'middle' } as const;
    graphics.clear();
    graphics.fillText(GameResource.fill('第{0}層', tier.templateId), 0, -58, {
      ...middle,
      font: 'title',
      size: 44,
      color: gold[100],
    });
    const line = (text: string, x: number, y: number, size: number) => {
      const colors = TextUtil.colorDarkMap;
      TextureUtil.drawRichText(
        graphics,
        text,
        x,
        y,
        { font: 'body', size, color: onDark.text, align: 'center', valign: 'middle' },
        colors,
      );
    };
    line(GameResource.fill('靈氣暴動：x<#y>{0}<#n>', steps), 0, -6, 24);
    if (!steps) return;
    BONUSES.forEach((keys, row) => {
      keys.forEach((key, column) => {
        const text = GameResource.fill(
          '{0}<#y>+{1}%<#n>',
          PropertyConstants.getShortTitle(key),
          buff[steps - 1].weight,
        );
        line(text, column ? 62 : -62, 34 + row * 30, 20);
      });
    });
  }

  /** The next tier with a big award. */
  private drawAward(): void {
    const next = GameData.elementPointData.getNextBigAwardFloor();
    this.awardBg.visible = !!next;
    if (!next) return;
    const text = GameResource.fill('通關<#y>第{0}層<#n>可領取', next.id);
    writeIn(this.awardSp, text, { on: 'dark', size: 24, align: 'center' });
    this.showItemView.dataSource = next.passAwardItems[0];
  }
}
