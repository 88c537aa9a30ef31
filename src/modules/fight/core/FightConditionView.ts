import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { ClientConfig } from '@/conf/ClientConfig';
import { drawPicture, drawRichText, measureRichText, Sprite } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { drawCentred } from './drawCentred';

const TOP = 210;
const WIDTH = 250;
const RIGHT = 6;
const MARGIN = 26;
const HEADING_Y = 26;
const PICTURE_Y = 18;
const TEXT_Y = 50;
const FOOT = 20;
const STAR = { size: 28, room: 38, gap: 12 };
const TEXT = { font: 'body', size: 20, color: onDark.text, leading: 6, wordWrap: true } as const;

/** The panel at the right edge that tells what a fight asks for. */
export class FightConditionView extends Sprite {
  constructor() {
    super();
    this.pos(ClientConfig.width - WIDTH - RIGHT, TOP);
  }

  /** `desc` is tagged. A picture takes the place of the heading. */
  showText(desc: string, picture = ''): void {
    const text = TextUtil.parse(desc);
    const style = { ...TEXT, width: WIDTH - 2 * MARGIN, align: 'center' } as const;
    this.drawGround(measureRichText(text, style).height, picture);
    drawRichText(this.graphics, text, WIDTH / 2, TEXT_Y, style);
  }

  /** One line for each star that can be won. */
  showStars(descs: readonly string[]): void {
    const { graphics } = this;
    const style = { ...TEXT, width: WIDTH - 2 * MARGIN - STAR.room };
    const texts = descs.map((desc) => TextUtil.parse(desc));
    const heights = texts.map((text) => measureRichText(text, style).height);
    this.drawGround(heights.reduce((sum, height) => sum + height + STAR.gap, -STAR.gap));
    let y = TEXT_Y;
    texts.forEach((text, i) => {
      if (i > 0) graphics.drawRect(MARGIN, y - STAR.gap / 2, WIDTH - 2 * MARGIN, 1, gold[700]);
      TextureUtil.drawSkin(graphics, 'star', MARGIN, y + (heights[i] - STAR.size) / 2);
      drawRichText(graphics, text, MARGIN + STAR.room, y, style);
      y += heights[i] + STAR.gap;
    });
  }

  private drawGround(textHeight: number, picture = ''): void {
    const { graphics } = this;
    graphics.clear();
    drawPicture(graphics, 'ui/main/clearance_bg.png', 0, 0, WIDTH, TEXT_Y + textHeight + FOOT);
    const heading = { font: 'title', size: 22, color: gold[100], align: 'center', valign: 'middle' } as const;
    if (picture) drawCentred(graphics, picture, WIDTH / 2, PICTURE_Y);
    else graphics.fillText('勝利條件', WIDTH / 2, HEADING_Y, heading);
  }
}
