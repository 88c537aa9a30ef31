import { onDark } from '@/component/layout/tokens';
import { Ease, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

const RISE_MS = 300;
const RISE = 50;

/** What has healed the hero rises over him. */
export class MazeHpView extends Sprite {
  num = 0;

  draw(): void {
    const { graphics, num } = this;
    const style = { font: 'title', size: 40, color: onDark.good, stroke: '#12351A', strokeWidth: 6 } as const;
    graphics.clear();
    if (num > 0) graphics.fillText(`+${num}`, 0, -RISE, { ...style, align: 'center', valign: 'middle' });
    this.numTween();
  }

  numTween(): void {
    Tween.clearAll(this);
    Object.assign(this, { alpha: 1, y: 0 });
    const ms = SpeedUtil.transformTime(RISE_MS);
    Tween.to(this, { alpha: 0, y: -RISE }, ms, Ease.linear, null, ms);
  }
}
