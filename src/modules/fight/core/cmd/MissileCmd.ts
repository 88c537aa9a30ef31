import { EffectView } from '@/component';
import type { Point } from '@/engine';
import { AbstractCmd } from './AbstractCmd';

export const MISSILE = 'fight_missile';

/** A blow from afar flies to whom it is meant for, and is there when its last frame has passed. */
export class MissileCmd extends AbstractCmd {
  from: Point | null = null;
  to: Point | null = null;
  private effect: EffectView | null = null;

  override run(currentTime: number): void {
    const { view, from, to } = this;
    if (!from || !to || view.record.quickEndMode) return;
    const [x, y] = [to.x - from.x, to.y - from.y];
    const passed = this.frameOf(currentTime) / this.duration;
    this.effect ??= view.container.addChild(EffectView.create()).setData(MISSILE, false, true);
    this.effect.pos(from.x + x * passed, from.y + y * passed).rotation = (Math.atan2(y, x) * 180) / Math.PI;
    this.effect.update();
  }

  override recover(): void {
    super.recover();
    this.effect?.recover();
    this.effect = this.from = this.to = null;
  }
}
