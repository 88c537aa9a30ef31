import {
  Button,
  DigitArt,
  type DrawCmd,
  drawLoaded,
  drawPicture,
  drawRichText,
  type Graphics,
  measureTextHeight,
  measureTextWidth,
  type TextStyle,
  Texture,
} from '@/engine';
import { type ColorMap, TextUtil } from '@/media/TextUtil';
import { type SkinName, skinGrid, skins, skinUrl } from './skins';
import { gold, onPaper } from './tokens';

type Align = 'left' | 'center' | 'right';
type Valign = 'top' | 'middle' | 'bottom';
type Picture = Texture | string | null | undefined;

/** How much of a thing's size lies before the point that it is aligned to. */
const shares = { left: 0, top: 0, center: 0.5, middle: 0.5, right: 1, bottom: 1 };

/** How far a card's ground lies within its edges, and where its sides end. */
const CARD_GROUND = [2, 17] as const;

const kitGrids = new Map((Object.keys(skins) as SkinName[]).map((name) => [skinUrl(name), skinGrid(name)]));

/** Draws texts, pictures, titles and red dots into a sprite's graphics, which the caller has cleared. */
export class TextureUtil {
  // Where the middle of a red dot lies, from the right edge of what it marks
  static readonly TIP_ICON_BUTTON_OFFSET_X = -7;
  static readonly TIP_CIRCLE_ICON_BUTTON_OFFSET_X = -10;
  static readonly TIP_ACTIVITY_ICON_BUTTON_OFFSET_X = -10;

  /** With the tags of `TextUtil`. Gives the size of what it has drawn. */
  static drawRichText(
    g: Graphics,
    tagged: string,
    x: number,
    y: number,
    style: TextStyle,
    colorMap: ColorMap | null = null,
  ): { width: number; height: number } {
    return drawRichText(g, TextUtil.parse(tagged, null, colorMap), x, y, style);
  }

  /**
   * A number in digit art, with a picture on each side if given. Gives the drawn width; 0 while the art is still on its way,
   * which then draws itself.
   */
  static drawNumWithTexture(
    g: Graphics,
    atlasUrl: string,
    linkage: string,
    text: string | number,
    x: number,
    y: number,
    gap = 0,
    align: Align = 'left',
    valign: Valign = 'top',
    left: Picture = null,
    right: Picture = null,
    leftSpace = 0,
    rightSpace = 0,
  ): number {
    const [before, after] = [left, right].map((side) => (typeof side === 'string' ? Texture.find(side) : side));
    let width = 0;
    drawLoaded(g, [atlasUrl], () => {
      const art = DigitArt.get(Texture.find(atlasUrl)!, linkage);
      const beforeWidth = before ? before.sourceWidth + leftSpace : 0;
      const afterWidth = after ? after.sourceWidth + rightSpace : 0;
      const number = String(text);
      width = beforeWidth + art.measure(number, gap) + afterWidth;
      const start = x - width * shares[align];
      const top = y - art.height * shares[valign];
      const middle = top + art.height / 2;
      art.draw(g, number, start + beforeWidth, top, gap);
      if (before) g.drawTexture(before, start, middle - before.sourceHeight / 2);
      if (after) g.drawTexture(after, start + width - after.sourceWidth, middle - after.sourceHeight / 2);
    });
    return width;
  }

  /** A picture of the kit. Takes place and size of the shape itself; its shadow and lines reach beyond. */
  static drawSkin(g: Graphics, name: SkinName, x: number, y: number, width?: number, height?: number): void {
    const [top, right, bottom, left] = skins[name].bleed;
    const full = { width: width && width + left + right, height: height && height + top + bottom };
    drawPicture(g, skinUrl(name), x - left, y - top, full.width, full.height, { grid: skinGrid(name) });
  }

  /** The ground of a card, under its frame, whose corners are bitten inwards. */
  static drawCardGround(g: Graphics, w: number, h: number, color: string): DrawCmd {
    const [i, c] = CARD_GROUND;
    return g.drawPoly(0, 0, [c, i, w - c, i, w - i, c, w - i, h - c, w - c, h - i, c, h - i, i, h - c, i, c], color);
  }

  /** A title of a section, between two red strokes. */
  static drawSmallTitle(g: Graphics, text: string, centerX: number, y: number): void {
    drawHeading(g, text, centerX, y, onPaper.text);
  }

  /** A title of a section on a lacquer plate. */
  static drawSmallBgTitle(g: Graphics, text: string, centerX: number, y: number): void {
    const size = 24;
    const height = 40;
    const width = Math.max(160, measureTextWidth(text, size, 'title') + 56);
    TextureUtil.drawSkin(g, 'plate', centerX - width / 2, y, width, height);
    const style: TextStyle = { font: 'title', size, color: gold[100], align: 'center', valign: 'middle' };
    g.fillText(text, centerX, y + height / 2, style);
  }

  /** A title between two pins of its own colour. */
  static drawIconedTitle(g: Graphics, text: string, centerX: number, y: number, color: string): void {
    const size = 26;
    const half = measureTextWidth(text, size, 'title') / 2 + 22;
    g.fillText(text, centerX, y, { font: 'title', size, color, align: 'center' });
    for (const x of [centerX - half, centerX + half]) {
      g.drawPoly(x, y + measureTextHeight(text, size) / 2, [-7, 0, 0, -7, 7, 0, 0, 7], color);
    }
  }

  /** The point is the middle of the dot. */
  static drawTipAlert(g: Graphics, x: number, y = 5, picture?: string): void {
    if (!picture) TextureUtil.drawSkin(g, 'redDot', x - skins.redDot.width / 2, y - skins.redDot.height / 2);
    else drawLoaded(g, [picture], () => drawMiddle(g, Texture.find(picture)!, x, y));
  }

  /** A dot with a count; above 99 it says so. */
  static drawTipNum(g: Graphics, x: number, y: number, count: number, picture?: string): void {
    const text = count > 99 ? '99+' : String(count);
    const size = 16;
    const width = Math.max(skins.redDotNum.width, measureTextWidth(text, size, 'body', true) + 14);
    if (picture) drawLoaded(g, [picture], () => drawMiddle(g, Texture.find(picture)!, x, y));
    else TextureUtil.drawSkin(g, 'redDotNum', x - width / 2, y - skins.redDotNum.height / 2, width);
    g.fillText(text, x, y, { font: 'body', size, color: '#FFFFFF', bold: true, align: 'center', valign: 'middle' });
  }

  /** `labelColors`: "normal,disabled". */
  static createButton(
    skin: string,
    label: string | null,
    labelSize: number,
    width: number,
    height: number,
    labelColors = '',
    strokeColor: string | null = null,
    strokeWidth = 0,
    stateNum: 1 | 2 | 3 = 1,
  ): Button {
    const button = new Button(skin, label ?? '');
    button.sizeGrid = kitGrids.get(skin) ?? '';
    button.size(width, height);
    button.stateNum = stateNum;
    button.labelSize = labelSize;
    if (labelColors) button.labelColors = labelColors;
    if (strokeColor && strokeWidth) {
      button.labelStroke = strokeWidth;
      button.labelStrokeColor = strokeColor;
    }
    return button;
  }
}

function drawMiddle(g: Graphics, texture: Texture, x: number, y: number): void {
  g.drawTexture(texture, x - texture.sourceWidth / 2, y - texture.sourceHeight / 2);
}

function drawHeading(g: Graphics, text: string, centerX: number, y: number, color: string): void {
  const size = 26;
  const half = measureTextWidth(text, size, 'title') / 2 + 8;
  const { width, height } = skins.headingStroke;
  const url = skinUrl('headingStroke');
  const top = y + (measureTextHeight(text, size) - height) / 2;
  g.fillText(text, centerX, y, { font: 'title', size, color, align: 'center' });
  drawLoaded(g, [url], () => {
    g.drawTexture(url, centerX + half, top);
    // The left stroke is the right one, turned.
    g.drawTexture(url, centerX - half - width, top, width, height, { rotation: 180 });
  });
}
