import { skinGrid, skins, skinUrl } from '@/component/layout/skins';
import { onPaper } from '@/component/layout/tokens';
import { drawPicture, drawRichText, measureRichText, Sprite, type TextStyle } from '@/engine';
import { TextUtil } from '@/media/TextUtil';

const PADDING_X = 16;
const PADDING_Y = 12;

/** A speech bubble. The tip of its tail is the sprite's own point. */
export class BubbleView extends Sprite {
  private readonly tail = this.addChild(new Sprite());
  private text = '';

  /** `widest`: longer lines are broken. */
  constructor(
    private readonly widest = 260,
    private readonly textSize = 22,
  ) {
    super();
  }

  /** Takes a tagged text, and where the bubble stands, seen from its point. */
  draw(text: string, side: 'above' | 'left' | 'right' = 'above'): void {
    if (text === this.text) return;
    this.clear();
    this.text = text;
    const { graphics, widest } = this;
    const style: TextStyle = { font: 'body', size: this.textSize, color: onPaper.text, leading: 5 };
    const markup = TextUtil.parse(text, null, TextUtil.colorBrightMap);
    const wide = measureRichText(markup, style).width;
    if (wide > widest) Object.assign(style, { width: widest, wordWrap: true });
    const { height, width: written } = measureRichText(markup, style);
    const width = Math.min(wide, widest, Math.ceil(written)) + 2 * PADDING_X;
    const tail = skins.bubbleTail;
    const reach = tail.height - 4;
    const tall = height + 2 * PADDING_Y;
    const [left, top] = {
      above: [-width / 2, -reach - tall],
      left: [-reach - width, -tall / 2],
      right: [reach, -tall / 2],
    }[side];
    const frame = { grid: skinGrid('bubble') };
    drawPicture(graphics, skinUrl('bubble'), left, top, width, tall, frame);
    this.tail.rotation = { above: 0, left: -90, right: 90 }[side];
    drawPicture(this.tail.graphics, skinUrl('bubbleTail'), -tail.width / 2, -tail.height, tail.width, tail.height);
    drawRichText(graphics, markup, left + PADDING_X, top + PADDING_Y, style);
  }

  clear(): void {
    this.text = '';
    this.graphics.clear();
    this.tail.graphics.clear();
  }
}
