import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { measureTextWidth } from '@/engine';
import { drawLine, type RichLine } from '../list/lines';
import { RecordRow } from '../list/RecordCell';

const WIDTH = 624;
const HEIGHT = 68;
const MIDDLE = HEIGHT / 2;
const MARK = 44;
const PADDING = 18;
const TEXT_X = PADDING + MARK + 12;
const CHANGE = { font: 'body', size: 22, bold: true, align: 'right', valign: 'middle' } as const;
const ARROW = { half: 8, room: 24 };

export interface FightRecordLine {
  won: boolean;
  text: RichLine;
  /** What the fight has done to the player's score. With `arrow` the text counts places up or down. */
  change?: { text: string; good: boolean; arrow?: boolean } | null;
}

/** A fight that the player had. */
export abstract class FightRecordRow<Source> extends RecordRow<Source, FightRecordLine> {
  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
  }

  protected draw({ won, text, change }: FightRecordLine): void {
    const { graphics, width } = this;
    graphics.clear();
    TextureUtil.drawSkin(graphics, 'row', 0, 0, width, HEIGHT);
    TextureUtil.drawSkin(graphics, won ? 'markWon' : 'markLost', PADDING, MIDDLE - MARK / 2, MARK, MARK);
    const end = change ? this.drawChange(change) : width;
    drawLine(graphics, text, TEXT_X, MIDDLE, { width: end - PADDING - TEXT_X, wraps: true });
  }

  /** Gives where it begins. */
  private drawChange({ text, good, arrow }: NonNullable<FightRecordLine['change']>): number {
    const { graphics } = this;
    const color = good ? onPaper.good : onPaper.bad;
    const right = this.width - PADDING;
    const left = right - measureTextWidth(text, CHANGE.size, CHANGE.font, true);
    graphics.fillText(text, right, MIDDLE, { ...CHANGE, color });
    if (!arrow) return left;
    const { half, room } = ARROW;
    const tip = good ? -half : half;
    graphics.drawPoly(left - room + half, MIDDLE, [-half, -tip, 0, tip, half, -tip], color);
    return left - room;
  }
}
