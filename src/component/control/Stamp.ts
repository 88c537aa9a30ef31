import { TextureUtil } from '@/component/layout/TextureUtil';
import { motion, seal } from '@/component/layout/tokens';
import { Ease, Tween, View } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';

const SIZE = 25;
const HEIGHT = 48;
const ASKEW = -7;
const PRESSED_FROM = 1.8;

/** The mark on what is done: 已領取, 已兌換, 售罄. Its place is its middle. */
export class Stamp extends View {
  private text = '';
  /** It was seen to be missing, so its coming is news. */
  private wasMissing = false;

  /** `onSlip`: on paper of its own, for dark grounds. */
  constructor(private readonly onSlip = false) {
    super();
    this.anchorX = this.anchorY = 0.5;
    this.rotation = ASKEW;
    this.visible = false;
  }

  /** An empty text takes it away. One that comes while the player looks on is pressed down. */
  show(text: string): void {
    this.visible = !!text;
    if (text && this.wasMissing) {
      this.zoom = PRESSED_FROM;
      Tween.to(this, { zoom: 1 }, SpeedUtil.transformTime(motion.unroll), Ease.backOut);
    }
    this.wasMissing = !text;
    if (text && text !== this.text) this.write(text);
  }

  /** Its cell goes on to another record. */
  reset(): void {
    Tween.clearAll(this);
    this.zoom = 1;
    this.wasMissing = false;
  }

  private write(text: string): void {
    const { graphics } = this;
    const width = text.length * SIZE + 34;
    this.text = text;
    this.size(width, HEIGHT);
    graphics.clear();
    TextureUtil.drawSkin(graphics, this.onSlip ? 'doneSlip' : 'doneMark', 0, 0, width, HEIGHT);
    const style = { font: 'title', size: SIZE, color: seal[500], align: 'center', valign: 'middle' } as const;
    graphics.fillText(text, width / 2, HEIGHT / 2, style);
  }
}
