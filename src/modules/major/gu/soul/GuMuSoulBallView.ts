import { onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { TipsView } from '@/core/ui';
import { Sprite, Tween } from '@/engine';
import type { GuMu } from '@/model/meta/gu/GuMu';
import { follow } from '@/model/meta/Updater';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { GuMuSoulBallItemView } from './GuMuSoulBallItemView';

const RADIUS = 236;
/** Body, breath and soul. */
const BALL_TYPE_LIST = [1, 2, 3];
const SHOW_MS = 400;
const GAIN_STYLE = { size: 28, color: onDark.good, distanceTime: 800, fadeOutDelay: 500, borderColor: '#333333' };

/**
 * The balls of a soul level, on an arc below its own point. Until a gain has landed the gu mother's updates are held;
 * whatever ends the flight releases them.
 */
export class GuMuSoulBallView extends Sprite {
  ballList: GuMuSoulBallItemView[] = [];
  private readonly ballLayer = this.addChild(new Sprite());
  private lightLayer = this.addChild(new Sprite());
  private gumu: GuMu | null = null;

  setData(guMu: GuMu): void {
    this.gumu = guMu;
    follow(this, guMu, this.update);
    this.initBall();
  }

  initBall(): void {
    for (const ball of this.ballList) ball.destroy();
    this.ballList = [];
    if (!this.gumu?.isShowGuMuBall) return;
    const { ballExp } = this.gumu.getNextSoulStageTemplate()!;
    this.ballList = ballExp.map((_, i) => {
      const ball = this.ballLayer.addChild(new GuMuSoulBallItemView());
      ball.setType(BALL_TYPE_LIST[i]);
      return ball;
    });
    this.drawBalls();
    this.update();
  }

  drawBalls(): void {
    const step = 40 + (10 * (ClientConfig.height - 1280)) / 300;
    for (const [i, ball] of this.ballList.entries()) {
      ball.stAngle = 90 + (i - 1) * step;
      const angle = (ball.stAngle * Math.PI) / 180;
      ball.pos(-Math.cos(angle) * RADIUS, Math.sin(angle) * RADIUS);
      ball.alpha = this.gumu?.isFullGuMuSoulExp ? 1 : 0;
    }
  }

  /** The bar has just been filled. */
  showBalls(): void {
    for (const ball of this.ballList) Tween.to(ball, { alpha: 1 }, SpeedUtil.transformTime(SHOW_MS));
  }

  update(): void {
    const caps = this.gumu?.getNextSoulStageTemplate()?.ballExp ?? [];
    for (const [i, ball] of this.ballList.entries()) ball.updateQi(this.gumu!.guMuBallExp[i] ?? 0, caps[i]);
  }

  /** A light flies out to the ball. */
  actionFosterLight(ball: GuMuSoulBallItemView, gain: number): void {
    const turn = 180 - ball.stAngle;
    TipsView.showEffect('foster_light', this.lightLayer, 0, 0, {
      rotation: turn,
      end: () => this.actionBallView(ball, gain),
    });
  }

  actionBallView(ball: GuMuSoulBallItemView, gain: number): void {
    if (this.destroyed) return;
    const container = this.lightLayer;
    this.gumu?.unlockUpdate();
    if (!ball.destroyed) {
      ball.actionEffect(container);
      TipsView.showFadeTip(`+${gain}`, ball.x, ball.y - ball.height / 2, { ...GAIN_STYLE, container });
    }
  }

  switchClear(): void {
    Tween.clearAll(this);
    this.lightLayer.destroy();
    this.lightLayer = this.addChild(new Sprite());
    for (const ball of this.ballList) ball.switchEffect();
    this.gumu?.unlockUpdate();
  }

  override destroy(destroyChildren = true): void {
    if (this.destroyed) return;
    const { gumu } = this;
    super.destroy(destroyChildren);
    gumu?.unlockUpdate();
  }
}
