import { fontSize, jade, onPaper } from '@/component/layout/tokens';
import { drawPicture, drawRichText, Ease, measureRichText, Sprite, type TextStyle, Tween } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import type { TalkLine } from '@/model/meta/TalkLine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { CommonHeadView } from '../warrior/CommonHeadView';

const HEAD = 84;
const FACE = 66;
/** The bubble's picture has room for its tail on the side of the head. */
const TAIL = 10;
const BUBBLE_GRID = '34,26,14,26';
const BUBBLE_Y = 12;
const PADDING = { x: 18, y: 13 };
/** What stays free beside the widest bubble, so that one sees at a glance who speaks. */
const FREE = 64;
const DOTS = { count: 3, ms: 300, step: 16, radius: 4.5 };
const POP_MS = 220;

/** One line of a talk: the speaker's head with his bubble, the player on the right. While it is typed, dots stand in it. */
export class TalkLineView extends Sprite {
  private readonly bubble = this.addChild(new Sprite());
  private dots = 0;

  constructor(
    private readonly line: TalkLine,
    width: number,
    isTyped = false,
  ) {
    super();
    this.size(width, HEAD);
    const head = this.addChild(new CommonHeadView(HEAD, FACE));
    head.x = this.at(0, HEAD);
    head.setData(line.fromBodyAssets, line.fromAvatar, line.fromAvatarBox);
    this.bubble.x = this.at(HEAD, 0);
    if (isTyped) this.type();
    else this.write();
  }

  /** The bubble springs out of its speaker's mouth. */
  pop(): void {
    Tween.from(this.bubble, { scaleX: 0.6, scaleY: 0.6, alpha: 0 }, SpeedUtil.transformTime(POP_MS), Ease.backOut);
  }

  private get color(): string {
    return this.line.isSelf ? jade[700] : onPaper.number;
  }

  private write(): void {
    const { width, line } = this;
    const style: TextStyle = { font: 'body', size: fontSize.label, color: this.color, leading: 4 };
    const markup = TextUtil.parse(line.content, null, TextUtil.colorBrightMap);
    const room = width - HEAD - TAIL - FREE - 2 * PADDING.x;
    if (measureRichText(markup, style).width > room) Object.assign(style, { width: room, wordWrap: true });
    const text = measureRichText(markup, style);
    const x = this.drawBubble(Math.min(room, Math.ceil(text.width)), text.height);
    drawRichText(this.bubble.graphics, markup, x, PADDING.y, style);
    this.height = Math.max(HEAD, BUBBLE_Y + text.height + 2 * PADDING.y);
  }

  private type(): void {
    const { graphics } = this.bubble;
    graphics.clear();
    const x = this.drawBubble((DOTS.count - 1) * DOTS.step + 2 * DOTS.radius, fontSize.label * 1.3);
    for (let i = 0; i <= this.dots % DOTS.count; i++) {
      const middle = x + DOTS.radius + i * DOTS.step;
      graphics.drawCircle(middle, PADDING.y + fontSize.label * 0.65, DOTS.radius, this.color);
    }
    this.dots++;
    this.timerOnce(DOTS.ms, this, this.type);
  }

  /** Around a text of that size. Tells where the text begins. */
  private drawBubble(width: number, height: number): number {
    const { graphics } = this.bubble;
    const wide = width + 2 * PADDING.x + TAIL;
    const left = this.line.isSelf ? -wide : 0;
    const picture = this.line.isSelf ? 'ui/chat/bubble_own.png' : 'ui/chat/bubble_other.png';
    this.bubble.y = BUBBLE_Y;
    drawPicture(graphics, picture, left, 0, wide, height + 2 * PADDING.y, { grid: BUBBLE_GRID });
    return left + PADDING.x + (this.line.isSelf ? 0 : TAIL);
  }

  /** Where something of that width stands that keeps a distance from the speaker's edge. */
  private at(distance: number, width: number): number {
    return this.line.isSelf ? this.width - distance - width : distance;
  }
}
