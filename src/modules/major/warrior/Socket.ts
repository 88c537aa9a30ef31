import { skinGrid, skinUrl } from '@/component/layout/skins';
import { gold, ink, lacquer, onDark, quality } from '@/component/layout/tokens';
import { drawPicture, measureTextWidth, Sprite } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { Item } from '@/model/meta/item/Item';

export const SOCKET = 112;
const [MIDDLE, RADIUS] = [SOCKET / 2, 50];
const PICTURE = 84;
const LABEL = 18;

/** A round place for a piece, in the colours of the piece's quality. */
export class Socket extends Sprite {
  constructor() {
    super();
    this.size(SOCKET, SOCKET);
  }

  /** A place without a piece shows a lock or a plus. */
  draw(item: Item | null, { label = '', selected = false, locked = false } = {}): void {
    const { graphics } = this;
    const { line, deep } = quality[item ? item.template.color - 1 : 0];
    graphics.clear();
    if (selected) graphics.drawCircle(MIDDLE, MIDDLE, RADIUS + 5, null, gold[100], 4);
    graphics.drawCircle(MIDDLE, MIDDLE, RADIUS, item ? deep : lacquer[700], ink[900], 3);
    graphics.drawCircle(MIDDLE, MIDDLE, RADIUS - 4, null, item ? line : gold[700], 3.5);
    if (item) {
      const at = (SOCKET - PICTURE) / 2;
      drawPicture(graphics, AssetsUtil.getItemUrl(item.templateId), at, at, PICTURE, PICTURE);
    } else if (locked) drawPicture(graphics, skinUrl('lock'), MIDDLE - 15, MIDDLE - 20, 30, 34);
    else drawPicture(graphics, skinUrl('plus'), MIDDLE - 21, MIDDLE - 21, 42, 42);
    if (label) this.drawLabel(label);
  }

  private drawLabel(text: string): void {
    const { graphics } = this;
    const width = measureTextWidth(text, LABEL, 'body', true) + 20;
    const style = { font: 'body', size: LABEL, bold: true, color: onDark.text } as const;
    drawPicture(graphics, skinUrl('levelTag'), MIDDLE - width / 2, SOCKET - 26, width, 26, {
      grid: skinGrid('levelTag'),
    });
    graphics.fillText(text, MIDDLE, SOCKET - 13, { ...style, align: 'center', valign: 'middle' });
  }
}
