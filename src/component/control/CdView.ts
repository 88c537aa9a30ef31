/*
 * Draws a counter as one line of rich text: optional icon, description, then the count.
 * `setContext` moves the subscription to the new counter and draws at once; after that each update
 * of the counter runs `draw` again, which also fits the view's size to the text.
 */
import { GameConfig } from '@/conf/GameConfig';
import { drawRichText, measureRichText, type TextStyle } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { Cd } from '@/model/meta/profile/Cd';
import { ItemTooltip } from '../tooltip/ItemTooltip';
import { TooltipBox } from '../tooltip/TooltipBox';
import type { CdContext } from './CdContext';

const ICON_SHARE = 1.5;
const GAP = 6;

/** How often something may still be done, with the item that brings more of it. It follows the counter. */
export class CdView extends TooltipBox {
  private context: CdContext | null = null;
  private cd: Cd | null = null;

  constructor(context: CdContext | null = null) {
    super();
    this.tooltipClass = ItemTooltip;
    if (context) this.setContext(context);
  }

  setContext(context: CdContext): void {
    this.context = context;
    this.tooltipData = context.itemTemplateId ? GameConfig.getItemTemplate(context.itemTemplateId) : null;
    // Unsubscribe before `cd` is replaced, or the former counter would go on triggering draws
    // here.
    this.cd?.offUpdate(this, this.draw);
    this.cd = context.cd;
    this.cd?.onUpdate(this, this.draw);
    this.draw();
  }

  private draw(): void {
    const { context, cd, graphics } = this;
    graphics.clear();
    if (!context || !cd) return;
    const { desc, iconTex, showMax, fontColor, cdFontColor, fontSize } = context;
    const color = fontColor || TextUtil.colorDarkMap.c;
    const size = Math.round(fontSize * ICON_SHARE);
    const icon = iconTex ? TextUtil.createImageText(iconTex, '', size, size, 0, 0, GAP) : '';
    // With a value of 3, a maximum of 5 and `showMax`, this reads 3/5 in the count's own color, or
    // in the text color if none is set.
    const count = `<${cdFontColor || color}>${cd.getValue()}${showMax ? `/${cd.getMax()}` : ''}<#n>`;
    const markup = TextUtil.parse(icon + desc + count);
    const style: TextStyle = { font: 'body', size: fontSize, color, valign: 'middle' };
    const width = Math.ceil(measureRichText(markup, style).width);
    drawRichText(graphics, markup, 0, size / 2, style);
    this.size(width, size);
  }
}
