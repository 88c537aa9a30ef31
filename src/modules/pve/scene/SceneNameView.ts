/*
 * Draws a name character by character down a paper slip with a rod at each end and a seal below,
 * unrolls it and fades it out. All of this is set going in the constructor, and the slip destroys
 * itself once the fade ends, so whoever adds it has nothing to call afterwards.
 */
import { gold, ink, onPaper, paper, seal } from '@/component/layout/tokens';
import { Ease, Sprite, Tween } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

const WIDTH = 84;
/** The rods at its ends are longer. */
const ROD = 102;
const RIM = 22;
const LINE = 56;
const SEAL = 16;
const WRITING = { font: 'title', size: 48, color: onPaper.text, align: 'center', valign: 'middle' } as const;

const UNROLL_MS = 240;
const STAY_MS = 2200;
const FADE_MS = 480;

/** The name of a scene on a slip of paper, as on a hanging scroll. It unrolls, and goes by itself. */
export class SceneNameView extends Sprite {
  constructor(name: string) {
    super();
    this.mouseEnabled = false;
    const characters = [...name];
    // Three characters give 3 * 56 + 2 * 22 + 16 = 228 pixels.
    const height = characters.length * LINE + RIM * 2 + SEAL;
    const { graphics } = this.size(ROD, height);
    const middle = ROD / 2;
    graphics.drawRect(middle - WIDTH / 2 - 3, 0, WIDTH + 6, height, ink[900]);
    graphics.drawRect(middle - WIDTH / 2, 0, WIDTH, height, paper[100]);
    for (const y of [0, height]) graphics.drawRect(0, y - 5, ROD, 10, gold[500]);
    for (const [i, character] of characters.entries())
      graphics.fillText(character, middle, RIM + (i + 0.5) * LINE - 4, WRITING);
    graphics.drawRect(middle - SEAL / 2, height - RIM - SEAL + 4, SEAL, SEAL, seal[500]);

    const [unroll, stay, fade] = [UNROLL_MS, STAY_MS, FADE_MS].map((ms) => SpeedUtil.transformTime(ms));
    Tween.from(this, { scaleY: 0 }, unroll, Ease.cubicOut);
    // Both tweens start counting here, so the stay includes the unrolling: before SpeedUtil
    // changes the times, 2200 ms hold 240 ms of it.
    Tween.to(this, { alpha: 0 }, fade, Ease.sineIn, () => this.destroy(), stay);
  }
}
