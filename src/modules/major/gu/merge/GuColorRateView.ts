/*
 * Draws a quality mark with the quality's name on it and, to its right, the chance in percent. All
 * of it is drawn once in the constructor, so a new chance needs a new view.
 */
import { qualityIndex } from '@/component/growth/qualityIndex';
import { type SkinName, skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { drawPicture, Sprite } from '@/engine';
import { GameResource } from '@/utils/GameResource';

const MARK = 44;
const WIDTH = 116;

/** How likely the new card is of a quality. */
export class GuColorRateView extends Sprite {
  /**
   * The constructor sets no size, so whoever places several of these side by side can take the
   * width from here.
   */
  static readonly WIDTH = WIDTH;

  constructor({ key: color, value }: { key: number; value: number }) {
    super();
    const { graphics } = this;
    const style = { valign: 'middle', size: 24 } as const;
    const name = { ...style, font: 'title', color: '#FFFFFF', align: 'center' } as const;
    drawPicture(graphics, skinUrl(`qualityMark${qualityIndex(color)}` as SkinName), 0, 0, MARK, MARK);
    graphics.fillText(ColorTemplate.getName(color), MARK / 2, MARK / 2, { ...name, size: 21 });
    // Rounds down, but the small addend makes up for floating point: 0.29 * 100 gives
    // 28.999999999999996, which would otherwise show as 28%.
    const rate = GameResource.fill('{0}%', Math.floor(value * 100 + 1e-6));
    graphics.fillText(rate, MARK + 8, MARK / 2 + 1, { ...style, font: 'body', bold: true, color: onDark.text });
  }
}
