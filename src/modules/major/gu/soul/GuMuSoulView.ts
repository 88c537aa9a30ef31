import {
  BubbleView,
  hover,
  ItemContext,
  ItemViewWithTex,
  Sparkles,
  showRedDot,
  TooltipProxy,
  writeIn,
} from '@/component';
import type { Named } from '@/component/layout';
import { onDark } from '@/component/layout/tokens';
import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { TipsView } from '@/core/ui';
import { Dispatcher, Ease, Image, type Rect, type Sprite, Tween } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import type { Feature } from '@/model/meta/feature/Feature';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { GuMu } from '@/model/meta/gu/GuMu';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { AbstractFullPopup } from '@/view';
import type { GuideClient } from '@/view/GuideClient';
import { GuMuSoulBallView } from './GuMuSoulBallView';
import { GuMuSoulPropTooltip } from './GuMuSoulPropTooltip';
import type layout from './GuMuSoulView.layout';

const GUIDES = { train: 27604, care: 27605 };
const FIGURE = { width: 640, height: 760, share: 0.62 };
/** From the paper up to the middle of the scene: she stands on her bed. */
const MIDDLE = 357;
/** Her feelers' ends above her middle. */
const HEAD_Y = 150;
const LIGHTS = { x: 20, y: 120, width: 680, height: 760, number: 36 };
const BAR_MS = 240;
const BUBBLE_MS = 320;
const RISE_MS = 900;
const GAIN_STYLE = {
  size: 22,
  color: onDark.good,
  distance: 32,
  distanceTime: 800,
  fadeOutDelay: 500,
  borderColor: '#333333',
};
/** What she says until her need is met. */
const NEEDS: Record<number, string> = { 1: '肚子有點餓了……', 2: '翅膀髒髒的……', 3: '好無聊呀……' };

export interface GuMuSoulView extends Named<typeof layout> {}

/** The gu mother's soul. "E_UPGRADE_END" follows when a breakthrough has been shown. */
export class GuMuSoulView extends AbstractFullPopup implements GuideClient {
  readonly ballView = new GuMuSoulBallView();
  /** It trains by itself. */
  isAuto = false;
  guMu: GuMu | null = null;
  /** The care for which she has asked last; 0: none. */
  private toldNeed = 0;
  private readonly figure = new Image();
  private readonly bubble = new BubbleView(356, 23);
  private readonly costView = new ItemViewWithTex(
    new ItemContext({ leftDesc: '每次消耗　', showNeed: true, colorMap: TextUtil.colorBrightMap }),
  );

  override createChildren(): void {
    super.createChildren();
    const { figure } = this;
    this.figureBox.addChild(figure.pivot(FIGURE.width / 2, FIGURE.height / 2));
    figure.scale(FIGURE.share);
    hover(figure, { x: 3, y: 8 });
    this.ballBox.addChild(this.ballView);
    this.createLights();
    this.bubbleBox.addChild(this.bubble);
    this.bubbleBox.visible = false;
    this.bubbleBox.mouseEnabled = this.ballBox.mouseEnabled = false;
    Object.assign(this.costBox.addChild(this.costView), { centerX: 0, centerY: 0 });
    GameData.profile.getCd(CounterId.GU_CARES).onUpdate(this, this.draw);
  }

  setData(guMu: GuMu): void {
    this.guMu = guMu;
    new TooltipProxy(this.propBtn, guMu, GuMuSoulPropTooltip);
    this.ballView.setData(guMu);
    follow(this, guMu, this.draw);
    this.draw();
  }

  setSoulFeature(feature: Feature | null): void {
    follow(this, feature, this.refreshSoulTip);
    this.refreshSoulTip();
  }

  override layout(): void {
    super.layout();
    this.arrange();
  }

  private arrange(): void {
    if (!this.paperBox) return;
    const middle = this.paperBox.y - MIDDLE;
    this.figureBox.y = middle - 30;
    this.ballBox.y = middle - 40;
    this.bubbleBox.y = middle - 30 - HEAD_Y;
    this.ballView.drawBalls();
  }

  override changeSize(): void {
    super.changeSize();
    this.arrange();
  }

  draw(): void {
    const { guMu, expBar } = this;
    if (!guMu || this.destroyed) return;
    const { fill } = GameResource;
    const next = guMu.getNextSoulStageTemplate();
    const cost = next?.trainConsume;
    const isReady = guMu.isFullGuMuSoul;
    this.figure.skin = AssetsUtil.getGuMuSoulUrl(guMu.getGuMuAssetsId());
    const stage = fill('化靈{0}階　<#g>{1}級<#n>', guMu.guMuSoulStage, guMu.guMuSoulLevel);
    writeIn(this.stageBox, stage, { on: 'dark', font: 'title', size: 30, color: onDark.number });
    const cares = fill('今日照料次數：<#g>{0}<#n>', GameData.profile.getCd(CounterId.GU_CARES).getValue());
    writeIn(this.careBox, cares, { on: 'dark', size: 21 });
    expBar.label = next ? `${guMu.guMuSoulExp}/${next.exp}` : '已滿級';
    if (!next) expBar.value = 1;
    else if (!this.isMoving) expBar.value = guMu.guMuSoulExp / next.exp;
    this.costView.dataSource = cost ?? null;
    this.addBtn.visible = !!cost;
    this.upgradeBtn.visible = isReady;
    this.cancelBtn.visible = !isReady && this.isAuto;
    this.trainBtn.visible = this.autoBtn.visible = !isReady && !this.isAuto;
    this.trainBtn.disabled = !next;
    if (this.toldNeed === guMu.guMuSoulCurrEvent) return;
    this.toldNeed = guMu.guMuSoulCurrEvent;
    this.showNeed();
  }

  /** True: the automatic training has ended. */
  stopAction(isStopped: boolean): void {
    this.isAuto = !isStopped;
    this.draw();
  }

  refreshSoulTip(): void {
    const next = this.guMu?.getNextSoulStageTemplate();
    const isReady = !!this.guMu?.isFullGuMuSoul;
    const canTrain = !isReady && !!next?.trainConsume && GameUtil.checkItemConsume(next.trainConsume);
    showRedDot(this.trainBtn, canTrain);
    showRedDot(this.autoBtn, canTrain);
    showRedDot(this.upgradeBtn, isReady);
  }

  /** A gain runs into the bar. */
  showBar(exp: number, changeToBall: boolean): void {
    const { guMu, expBar, paperBox } = this;
    const next = guMu?.getNextSoulStageTemplate();
    if (this.destroyed || !next) return;
    if (exp > 0) {
      const x = expBar.x + expBar.width;
      TipsView.showFadeTip(`+${exp}`, x, expBar.y - 12, { ...GAIN_STYLE, container: paperBox });
    }
    const value = Math.min(guMu!.guMuSoulExp / next.exp, 1);
    Tween.clearAll(expBar);
    this.isMoving = true;
    Tween.to(expBar, { value }, BAR_MS, undefined, () => {
      this.isMoving = false;
      if (changeToBall) this.ballView.showBalls();
    });
    this.draw();
  }

  showTrainSucc(): void {
    TipsView.showEffect('strengthen_succ', this.figureBox, 0, 0);
  }

  showCare(effectName: string): void {
    if (effectName) TipsView.showEffect(effectName, this.figureBox, 0, 0);
  }

  /** She is full of light, and then more than before. */
  showUpgrade(data: { oldStage: number; oldLevel: number }): void {
    this.ballView.switchClear();
    this.ballView.initBall();
    TipsView.showEffect('foster_breach_rotate', this.figureBox, 0, 0);
    this.timerOnce(SpeedUtil.transformTime(RISE_MS), this, () => Dispatcher.dispatch(this, 'E_UPGRADE_END', data));
  }

  /** Without a time it stays. */
  showBubble(dialogue: { content: string }, hideTime = -1): void {
    const { bubbleBox } = this;
    if (this.destroyed || !dialogue.content) return;
    this.clearTimer(this, this.endBubble);
    Tween.clearAll(bubbleBox);
    this.bubble.draw(dialogue.content);
    bubbleBox.scale(0).visible = true;
    Tween.to(bubbleBox, { scaleX: 1, scaleY: 1 }, BUBBLE_MS, Ease.backOut);
    if (hideTime > 0) this.timerOnce(hideTime, this, this.endBubble);
  }

  hideBubble(): void {
    this.clearTimer(this, this.endBubble);
    this.bubbleBox.visible = false;
  }

  /** What she needs stays written until somebody cares. */
  showNeed(): void {
    const need = NEEDS[this.guMu?.guMuSoulCurrEvent ?? 0];
    if (need) this.showBubble({ content: need });
  }

  getGuideList(): number[] {
    return Object.values(GUIDES);
  }

  getGuideRect(): Rect | null {
    return null;
  }

  getGuideTarget(id: number): Sprite | null {
    const { guMu } = this;
    if (!this.visible || !guMu || !GameData.featureData.isFeatureOpen(FeatureId.GU_SOUL)) return null;
    const isTrained = guMu.guMuSoulTrainConsumes > 0;
    if (id === GUIDES.train && !isTrained) {
      const cost = guMu.getNextSoulStageTemplate()?.trainConsume;
      return cost && GameUtil.checkItemConsume(cost) ? this.trainBtn : null;
    }
    if (id !== GUIDES.care || !isTrained || GameData.profile.getCd(CounterId.GU_CARES).getValue() <= 0) return null;
    return [null, this.eatBtn, this.bathBtn, this.playBtn][guMu.guMuSoulCurrEvent] ?? null;
  }

  private isMoving = false;

  private createLights(): void {
    this.lightBox.addChild(Sparkles.lighten(LIGHTS));
    this.lightBox.mouseEnabled = false;
  }

  private endBubble(): void {
    this.hideBubble();
    this.showNeed();
  }
}
