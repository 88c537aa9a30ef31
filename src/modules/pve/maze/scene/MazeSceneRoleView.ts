import { RoleView } from '@/component';
import { Ease, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

const CHANGE_MS = 320;

/** A figure of the level that can be hurt. */
export abstract class MazeSceneRoleView extends RoleView {
  /** The share of its life that shows; it runs after the real one. */
  hpPercent = 0;

  setHpPercent(value: number): void {
    if (value === this.hpPercent) return;
    const drawing = Tween.to(this, { hpPercent: value }, SpeedUtil.transformTime(CHANGE_MS), Ease.sineInOut);
    drawing.update = () => this.drawName();
  }
}
