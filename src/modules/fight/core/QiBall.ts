/*
 * Shows qi as a ball that fills from below, with the number written on it. Setting `qi` writes the
 * number and starts a tween on `fill`; each step of `fill` crops the ball and moves the surface to
 * the same height.
 */
import { EffectView } from '@/component';
import { ink, onDark } from '@/component/layout/tokens';
import { drawPicture, Ease, Rect, Sprite, Tween } from '@/engine';
import { QI_FULL } from '@/model/meta/fight/FightSkill';
import { SpeedUtil } from '@/utils/SpeedUtil';

const GROUND = 'ui/fight/before/qi_ground.png';
const GROUND_SIZE = 146;
const RADIUS = 64;
const RISE_MS = 240;

/** How much qi the player's side has gathered: a ball that fills. */
export class QiBall extends Sprite {
  private readonly ball = this.addChild(new Sprite());
  private readonly effectBall = this.ball.addChild(EffectView.create());
  /** The surface, as wide as the ball is at its height. */
  private readonly effectTop = this.addChild(EffectView.create());
  private readonly label = this.addChild(new Sprite());
  private level = 0;

  override createChildren(): void {
    drawPicture(this.graphics, GROUND, -GROUND_SIZE / 2, -GROUND_SIZE / 2, GROUND_SIZE, GROUND_SIZE);
    this.effectBall.setData('qi_ball', true, true);
    this.effectTop.setData('qi_top', true, true);
    this.fill = 0;
    this.write(0);
  }

  /** 0 to 100. */
  set qi(value: number) {
    // The number changes at once, uncapped, while the filling follows in the tween and stops at 1.
    this.write(value);
    Tween.to(this, { fill: Math.min(1, value / QI_FULL) }, SpeedUtil.transformTime(RISE_MS), Ease.sineInOut);
  }

  get fill(): number {
    return this.level;
  }

  /** The share that is filled, 0 to 1. */
  set fill(share: number) {
    this.level = share;
    // Height of the surface, measured from the centre: 64 when empty, 0 at half, -64 when full. A
    // share of 0.25 gives 32.
    const y = RADIUS - 2 * RADIUS * share;
    this.ball.scrollRect = new Rect(-RADIUS, y, 2 * RADIUS, RADIUS - y);
    // Moves the cropped part back to where it was cut out, so the ball stands still while its
    // upper edge rises.
    this.ball.pos(-RADIUS, y);
    this.effectTop.y = y;
    // Half the width of a circle at that height: for y = 32 it is the root of 1 - 0.25, about
    // 0.87. The `Math.max` keeps the root from a negative number if the share leaves its range.
    this.effectTop.scaleX = Math.sqrt(Math.max(0, 1 - (y / RADIUS) ** 2));
    this.effectTop.visible = share > 0 && share < 1;
  }

  private write(value: number): void {
    const { graphics } = this.label;
    graphics.clear();
    const style = { align: 'center', valign: 'middle', color: onDark.text, stroke: ink[900] } as const;
    graphics.fillText('氣', 0, -12, { ...style, font: 'title', size: 40 });
    graphics.fillText(`${value}/${QI_FULL}`, 0, 28, { ...style, font: 'body', size: 20 });
  }
}
