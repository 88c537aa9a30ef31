import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, ink } from '@/component/layout/tokens';
import { type Callback, Ease, Rect, runCallback, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

const FACES = 10;
/** It turns once through all its faces in this time. */
const ROUND_MS = 100;
const SIZE = 0.74;

/** A digit behind a window, which can roll to another. */
export class RollingDigit extends Sprite {
  private readonly window = this.addChild(new Sprite());
  private shown = 0;

  /** `rollsOn`: it begins where it last stood, so that another roll of the same length hardly turns it. */
  constructor(
    width: number,
    height: number,
    private readonly rollsOn = false,
  ) {
    super();
    this.size(width, height);
    TextureUtil.drawSkin(this.graphics, 'board', 0, 0, width, height);
    this.window.size(width, height).scrollRect = new Rect(0, 8, width, height - 16);
    this.window.y = 8;
    this.num = 0;
  }

  get num(): number {
    return this.shown;
  }

  /** Between two digits while it rolls. */
  set num(num: number) {
    this.shown = num;
    const { graphics, width, height } = this.window;
    const digit = Math.floor(num);
    const passed = (num - digit) * height;
    const style = { font: 'title', size: height * SIZE, color: gold[100], stroke: ink[900] } as const;
    graphics.clear();
    for (const [face, y] of [
      [digit, passed],
      [digit + 1, passed - height],
    ]) {
      graphics.fillText(String(face % FACES), width / 2, height / 2 + y, {
        ...style,
        align: 'center',
        valign: 'middle',
      });
    }
  }

  /** The longer it takes the oftener it turns. */
  roll(to: number, ms: number, done: Callback = null): void {
    if (!this.rollsOn) this.num %= FACES;
    const end = to + FACES * Math.floor(ms / ROUND_MS);
    Tween.to(this, { num: end }, SpeedUtil.transformTime(ms), Ease.strongInOut, () => runCallback(done), 0, true);
  }
}
