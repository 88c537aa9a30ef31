import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink } from '@/component/layout/tokens';
import { titleColor, titleText } from '@/component/role/titles';
import { measureTextWidth, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';

const HEIGHT = 54;
const PADDING = 28;
const SIZE = 28;

/** A title in one of the colours, on a lacquer plate. Its own point is its middle. */
export class TitlePlate extends Sprite {
  /** What the player wears; nothing when he wears none. */
  showWorn(): void {
    const { warriorTitle, warriorTitleColor } = GameData.profile;
    this.show(titleText(warriorTitle), warriorTitleColor);
  }

  /** It is as wide as its text, or `least`. */
  show(text: string, colorId: number, least = 0): void {
    const { graphics } = this;
    graphics.clear();
    if (!text) return;
    const width = Math.max(least, Math.ceil(measureTextWidth(text, SIZE, 'title')) + 2 * PADDING);
    TextureUtil.drawSkin(graphics, 'plate', -width / 2, -HEIGHT / 2, width, HEIGHT);
    const color = titleColor(colorId);
    graphics.fillText(text, 0, 0, {
      font: 'title',
      size: SIZE,
      color,
      stroke: ink[900],
      align: 'center',
      valign: 'middle',
    });
  }
}
