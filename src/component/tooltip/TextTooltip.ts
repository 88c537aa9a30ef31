import type { RichText } from '@/engine';
import { BaseTooltip } from './BaseTooltip';

const MARGIN_X = 22;
const MARGIN_Y = 18;
const WIDEST = 440;

/** Shows a tagged text, as wide as it needs to be. A record may bring its line spacing with it. */
export class TextTooltip extends BaseTooltip {
  private text: RichText | null = null;

  override setTooltipData(data: string | { content: string; leading?: number }): void {
    super.setTooltipData(data);
    const { content, leading } = typeof data === 'string' ? { content: data } : data;
    const room = (this.fixWidth || WIDEST) - 2 * MARGIN_X;
    this.text = this.createHtmlText(this.text, MARGIN_X, MARGIN_Y, room, content, leading);
    const { contextWidth, contextHeight } = this.text;
    this.size(this.fixWidth || Math.ceil(contextWidth) + 2 * MARGIN_X, Math.ceil(contextHeight) + 2 * MARGIN_Y);
  }
}
