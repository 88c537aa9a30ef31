/*
 * Draws an upright gauge with a scale in metres, a fill and a tag that rides on the fill's upper
 * end. The scale lies on the view's own graphics and is redrawn only for another range, while fill
 * and tag are redrawn whenever `value` is set. `setData` either jumps to a height in a new range
 * or glides to it within the same one.
 */
import { skins } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { Ease, Sprite, Tween, View } from '@/engine';
import { DataUtil } from '@/utils/DataUtil';
import { GameResource } from '@/utils/GameResource';
import { SpeedUtil } from '@/utils/SpeedUtil';

const WIDTH = 116;
const GAUGE = 74;
const THICK = skins.barBg.height - 2;
const INSET = 3;
const RIM = 22;
/**
 * Counts of steps, not marks: both loops include their end, giving 6 labels and 26 ticks. TICKS
 * must stay a multiple of LABELS, so that a long tick meets each label; here it is every fifth.
 */
const LABELS = 5;
const TICKS = 25;
const TAG = { width: 104, height: 38 };
const MS = 300;

/** How high a stage reaches, and how far it has come. */
export class HeightRuler extends View {
  /** What changes with the height lies on its own. */
  private readonly fill = new Sprite();
  private readonly tag = new Sprite();
  private floor = 0;
  private ceil = 1;
  /**
   * The height drawn now, which trails the true one during a tween.
   */
  private shown = 0;

  constructor(height: number) {
    super();
    this.size(WIDTH, height);
    this.addChildren(this.fill, this.tag);
    // It fills from the foot.
    this.fill.rotation = -90;
    // Turned this way, the fill's x axis points upwards, so its length is drawn as a width
    // starting from the foot.
    this.fill.pos(GAUGE, height - RIM);
  }

  /** In metres. */
  setData({ floor, ceil }: { floor: number; ceil: number }, height: number): void {
    const isOther = floor !== this.floor || ceil !== this.ceil;
    if (isOther) {
      Object.assign(this, { floor, ceil });
      this.drawScale();
      // An earlier glide would go on setting `value` and overwrite the height set next.
      Tween.clearAll(this);
      this.value = height;
    } else Tween.to(this, { value: height }, SpeedUtil.transformTime(MS), Ease.sineOut, null, 0, true);
  }

  get value(): number {
    return this.shown;
  }

  /**
   * The tween writes here on its way, so every step redraws fill and tag.
   */
  set value(height: number) {
    this.shown = height;
    this.drawFill();
  }

  /**
   * The scale without its rims: 356 for a ruler 400 high.
   */
  private get length(): number {
    return this.height - 2 * RIM;
  }

  private drawScale(): void {
    const { graphics, width, height, length, floor, ceil } = this;
    const style = { font: 'body', size: 18, color: onDark.text, align: 'right', valign: 'middle' } as const;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'veil', 0, 0, width, height);
    for (let i = 0; i <= LABELS; i++) {
      // Counts down from the top: for 10 to 20 metres the labels read 20, 18, 16, 14, 12, 10.
      const metres = DataUtil.floor(ceil - (i / LABELS) * (ceil - floor), 1);
      graphics.fillText(GameResource.fill('{0}米', metres), GAUGE - 10, RIM + (i / LABELS) * length, style);
    }
    for (let i = 0; i <= TICKS; i++) {
      const long = i % (TICKS / LABELS) === 0;
      const y = RIM + (i / TICKS) * length;
      graphics.drawLine(GAUGE + THICK + 2, y, GAUGE + THICK + (long ? 13 : 7), y, gold[300], long ? 2.4 : 1.4);
    }
  }

  private drawFill(): void {
    const { floor, ceil, shown, length } = this;
    // Kept from 0 to 1, so a height outside the range cannot leave the gauge. The 1 stands in for
    // an empty range, which would divide by zero.
    const share = Math.min(1, Math.max(0, (shown - floor) / (ceil - floor || 1)));
    const filled = share * (length - 2 * INSET);
    const { graphics } = this.fill;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'barBg', 0, 0, length, THICK);
    if (filled > 0) {
      const thick = THICK - 2 * INSET;
      // Never shorter than it is thick, so a very small share shows as slightly more than it is.
      TextureUtil.drawSkin(graphics, 'barFill', INSET, INSET, Math.max(thick, filled), thick);
    }
    this.drawTag(GameResource.fill('{0}米', DataUtil.floor(shown, 1)));
    // Centres the tag on the fill's end. With 15 metres in a range of 10 to 20 and a ruler 400
    // high, `filled` is 175 and the tag's top lies at 181, its middle at 200.
    this.tag.pos(GAUGE + THICK / 2 - TAG.width / 2, this.height - RIM - INSET - filled - TAG.height / 2);
  }

  private drawTag(text: string): void {
    const { graphics } = this.tag;
    const { width, height } = TAG;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'plate', 0, 0, width, height);
    graphics.fillText(text, width / 2, height / 2, {
      font: 'title',
      size: 23,
      color: onDark.number,
      align: 'center',
      valign: 'middle',
    });
  }
}
