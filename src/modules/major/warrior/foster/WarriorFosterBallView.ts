import { hover } from '@/component';
import { onDark } from '@/component/layout/tokens';
import type { Answers } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { Dispatcher, Ease, Image, Sprite, Tween } from '@/engine';
import { SoundUtil } from '@/media/SoundUtil';
import { follow } from '@/model/meta/Updater';
import { FOSTER_VALUES, type Warrior } from '@/model/meta/warrior/Warrior';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { WarriorFosterBallItemView } from './WarriorFosterBallItemView';

const RADIUS = 230;
const [FIRST_ANGLE, ANGLE_STEP] = [90, 72];
const [REFINE_SOUND, BREACH_SOUND] = [9016, 9017];
/** The balls are in the middle when the whirl bursts. */
const GATHER_MS = 950;
const WHIRL_DEGREES = 400;
/** Between the values at both sides and the balls below them. */
const BANNER_Y = 74;
const GAIN_STYLE = { size: 28, color: onDark.good, distanceTime: 800, fadeOutDelay: 500 };

/**
 * Five balls around a seated figure, whose middle is its own point. It raises "E_EXP_UPDATE" when a gain has landed, and
 * "E_BREACH_END" after a breakthrough. Until then the hero's updates are held: it releases them, whatever ends the effect.
 */
export class WarriorFosterBallView extends Sprite {
  readonly balls = FOSTER_VALUES.map((_, i) => new WarriorFosterBallItemView(i + 1, FIRST_ANGLE + i * ANGLE_STEP));
  /** A beam or a breakthrough is under way. */
  isPlaying = false;

  private readonly figure = this.addChild(new Image('ui/bg/foster_figure.png'));
  private readonly ballLayer = this.addChild(new Sprite());
  private effectLayer = this.addChild(new Sprite());
  private warrior: Warrior | null = null;

  constructor() {
    super();
    this.figure.anchorX = this.figure.anchorY = 0.5;
    this.figure.scale(0.92).y = 12;
    hover(this.figure, { x: 0, y: 6, ms: 5200 });
    this.ballLayer.addChildren(...this.balls);
    this.gathered = 0;
  }

  setData(warrior: Warrior): void {
    this.switchClear();
    this.warrior = warrior;
    follow(this, warrior, this.update);
    for (const ball of this.balls) ball.show(warrior, false);
  }

  update(): void {
    for (const ball of this.balls) ball.show(this.warrior!, true);
  }

  actionRefine({ fosterType, fosterValue, crit }: Answers[2840]): void {
    const { effectLayer } = this;
    const ball = this.balls[fosterType - 1];
    this.isPlaying = true;
    if (crit > 0) {
      TipsView.showTextTweenEffect(`foster_crit_${crit}`, {
        parent: effectLayer,
        x: 0,
        y: BANNER_Y,
        clip: `foster_text_${crit}`,
      });
    }
    SoundUtil.playTemplate(REFINE_SOUND);
    TipsView.showEffect('foster_light', effectLayer, 0, 0, {
      rotation: 360 - ball.stAngle,
      end: () => this.actionBallView(ball, fosterValue),
    });
  }

  actionBreachRotate(): void {
    this.isPlaying = true;
    SoundUtil.playTemplate(BREACH_SOUND);
    Tween.to(this, { gathered: 1 }, SpeedUtil.transformTime(GATHER_MS), Ease.sineIn);
    TipsView.showEffect('foster_breach_rotate', this.effectLayer, 0, 0, {
      end: () => {
        this.switchClear();
        Dispatcher.dispatch(this, 'E_BREACH_END');
      },
    });
  }

  /** Drops all that plays. */
  switchClear(): void {
    Tween.clearAll(this);
    this.gathered = 0;
    this.effectLayer.destroy();
    this.effectLayer = this.addChild(new Sprite());
    this.release();
  }

  override destroy(destroyChildren?: boolean): void {
    super.destroy(destroyChildren);
    this.release();
  }

  /** How far the balls have whirled into the figure, from 0 to 1. */
  protected get gathered(): number {
    return 1 - this.ballLayer.alpha;
  }

  protected set gathered(share: number) {
    this.ballLayer.alpha = 1 - share;
    for (const ball of this.balls) {
      const angle = ((ball.stAngle + share * WHIRL_DEGREES) * Math.PI) / 180;
      const reach = RADIUS * (1 - share);
      ball.pos(Math.cos(angle) * reach, -Math.sin(angle) * reach).scale(1 - share / 2);
    }
  }

  private actionBallView(ball: WarriorFosterBallItemView, gain: number): void {
    const container = this.effectLayer;
    ball.actionEffect(container);
    this.release();
    TipsView.showFadeTip(`+${gain}`, ball.x, ball.y - ball.height / 2, { ...GAIN_STYLE, container });
    Dispatcher.dispatch(this, 'E_EXP_UPDATE');
  }

  private release(): void {
    this.isPlaying = false;
    this.warrior?.unlockUpdate();
  }
}
