import { skinGrid, skins, skinUrl } from '@/component/layout/skins';
import { onDark } from '@/component/layout/tokens';
import { drawPicture, type RichText, Sprite, View } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';

const TEXT_SIZE = 22;
const WASH_HEIGHT = 120;
const RIM = 8;

/**
 * The panel of a tooltip. A subclass fills it in `setTooltipData`, calling the base first, and then says how large it is
 * with `size`. What it writes stands on dark ground.
 */
export class BaseTooltip extends View {
  /** Draws the panel's texts and pictures. */
  readonly content = this.addChild(new Sprite());
  /** Width that the panel has to keep; 0: as wide as it needs. */
  fixWidth = 0;
  /** Quality of what it tells of, which colours its head. 0: none. */
  itemColor = 0;

  setTooltipData(_data: unknown): void {
    this.content.graphics.clear();
  }

  /** Writes a tagged text into its box, which is made when there is none yet. Its `contextHeight` tells where to go on. */
  createHtmlText(old: RichText | null, x: number, y: number, width: number, text: string, leading = 6): RichText {
    const box =
      old && !old.destroyed ? old : this.addChild(TextUtil.createHtmlDivElement(TEXT_SIZE, true, onDark.text));
    box.style.width = width;
    box.style.leading = leading;
    box.innerHTML = TextUtil.parse(text);
    box.pos(x, y);
    return box;
  }

  override changeSize(): void {
    super.changeSize();
    this.drawGround();
    this.event('resize');
  }

  private drawGround(): void {
    const { graphics, width, height, itemColor } = this;
    const [top, right, bottom, left] = skins.tooltip.bleed;
    graphics.clear();
    drawPicture(graphics, skinUrl('tooltip'), -left, -top, width + left + right, height + top + bottom, {
      grid: skinGrid('tooltip'),
    });
    if (itemColor <= 0) return;
    const wash = AssetsUtil.getColorUrl(`tip_color_${itemColor}`);
    drawPicture(graphics, wash, RIM, RIM, width - 2 * RIM, Math.min(WASH_HEIGHT, height - 2 * RIM));
  }
}
