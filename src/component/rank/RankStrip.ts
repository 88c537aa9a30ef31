import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark } from '@/component/layout/tokens';
import { Dispatcher, Ease, measureTextWidth, Rect, Sprite, Tween, View } from '@/engine';
import { SpeedUtil } from '@/utils/SpeedUtil';
import { fitName } from '../list/lines';
import { medalOf, NOBODY, UNRANKED } from './Ranked';
import type layout from './RankStrip.layout';

const LINE = { width: 242, height: 32 };
const MEDAL = 32;
const SIZE = 20;
const GAP = 8;
const FOOT = 12;
const BUTTON_ROOM = 56;
const LINE_MS = 300;
const SLIDE_MS = 500;
/** The handle takes taps so far around it. */
const REACH = 12;

export interface StripEntry {
  /** Whose line it is: the id of a player or a clan. */
  key: number | string;
  place: number;
  name: string;
  score: string;
}

export interface RankStripOptions {
  title: string;
  places?: number;
  /** The player's own line at the foot. */
  own?: boolean;
  /** The label of the button to the whole list; true for the usual one. */
  button?: boolean | string;
  /** The edge of the stage that it stands at. A handle slides it out there. */
  side?: 'left' | 'right';
}

export interface RankStrip extends Named<typeof layout> {}

/** The first few of a rank, over a scene. Lines slide when places change. Only its buttons take taps. */
export class RankStrip extends View {
  static readonly OPEN_RANK = 'OPEN_RANK';

  private readonly lines = new Map<StripEntry['key'], Sprite>();
  private readonly ownLine = new Sprite();
  private readonly places: number;
  private isOut = false;

  constructor(private readonly options: RankStripOptions) {
    super();
    const { title, places = 5, own, button, side } = options;
    this.places = places;
    this.createView('RankStrip');
    const { rankPanel, changeBtn, rankBtn } = this;
    const linesHeight = places * LINE.height;
    this.height = rankPanel.y + linesHeight + (own ? GAP + LINE.height : 0) + (button ? BUTTON_ROOM : 0) + FOOT;
    this.titleLabel.text = title;
    Object.assign(this.emptyLabel, { text: NOBODY, y: rankPanel.y, height: linesHeight });
    rankPanel.addChild(this.ownLine).y = linesHeight + GAP;
    for (const y of own ? [-GAP / 2, linesHeight + GAP / 2] : [-GAP / 2]) {
      rankPanel.graphics.drawRect(0, y, LINE.width, 1, gold[700]);
    }
    rankBtn.visible = false;
    if (typeof button === 'string') rankBtn.label = button;
    rankBtn.on('click', null, () => Dispatcher.dispatch(this, RankStrip.OPEN_RANK));
    changeBtn.visible = !!side;
    changeBtn.hitArea = new Rect(-REACH, -REACH, changeBtn.width + 2 * REACH, changeBtn.height + 2 * REACH);
    changeBtn.on('click', this, this.movePanel);
    changeBtn.x = side === 'right' ? this.width - changeBtn.width / 2 - GAP : changeBtn.width / 2 + GAP;
    this.turnHandle();
  }

  /** The entries in their order; those beyond its places are left out. `own`: null for a player who has no place. */
  setData(entries: readonly StripEntry[], own: Omit<StripEntry, 'key'> | null = null): void {
    const shown = entries.slice(0, this.places);
    for (const [key, line] of this.lines) {
      if (shown.some((entry) => entry.key === key)) continue;
      this.lines.delete(key);
      slide(line, { y: line.y + LINE.height, alpha: 0 }, () => line.destroy());
    }
    for (const [i, entry] of shown.entries()) {
      const line = this.lines.get(entry.key) ?? this.addLine(entry.key, i);
      drawEntry(line, entry, onDark.text);
      slide(line, { y: i * LINE.height, alpha: 1 });
    }
    this.emptyLabel.visible = !shown.length;
    this.rankBtn.visible = !!this.options.button && shown.length > 0;
    if (this.options.own) this.drawOwn(own);
  }

  private addLine(key: StripEntry['key'], index: number): Sprite {
    const line = this.rankPanel.addChild(new Sprite()).pos(0, index * LINE.height);
    line.alpha = 0;
    this.lines.set(key, line);
    return line;
  }

  private drawOwn(own: Omit<StripEntry, 'key'> | null): void {
    const { ownLine } = this;
    if (own && own.place > 0) {
      drawEntry(ownLine, own, onDark.good);
      return;
    }
    const style = { font: 'body', size: SIZE, color: onDark.soft, align: 'center', valign: 'middle' } as const;
    ownLine.graphics.clear();
    ownLine.graphics.fillText(UNRANKED, LINE.width / 2, LINE.height / 2, style);
  }

  private movePanel(): void {
    const { bg, width } = this;
    this.isOut = !this.isOut;
    const out = this.options.side === 'right' ? width : -width;
    const end = this.isOut ? { x: out, alpha: 0 } : { x: 0, alpha: 1 };
    bg.visible = true;
    const hideIfOut = () => {
      bg.visible = !this.isOut;
    };
    Tween.to(bg, end, SpeedUtil.transformTime(SLIDE_MS), Ease.sineInOut, hideIfOut, 0, true);
    this.turnHandle();
  }

  /** It points where the strip will go. */
  private turnHandle(): void {
    this.changeBtn.scaleX = (this.options.side === 'right') === this.isOut ? -1 : 1;
  }
}

function slide(line: Sprite, end: { y: number; alpha: number }, done?: () => void): void {
  Tween.to(line, end, SpeedUtil.transformTime(LINE_MS), Ease.sineInOut, done, 0, true);
}

function drawEntry({ graphics }: Sprite, { place, name, score }: Omit<StripEntry, 'key'>, color: string): void {
  const style = { font: 'body', size: SIZE, color, valign: 'middle' } as const;
  const y = LINE.height / 2;
  const medal = medalOf(place);
  const column = Math.max(MEDAL, measureTextWidth(String(place), SIZE, 'body', true));
  const room = LINE.width - column - 2 * GAP - measureTextWidth(score, SIZE, 'body');
  const { text, size } = fitName(name, room, SIZE, 'body');
  graphics.clear();
  if (medal) TextureUtil.drawSkin(graphics, medal, 0, y - MEDAL / 2 + 1, MEDAL, MEDAL);
  else graphics.fillText(String(place), column / 2, y, { ...style, bold: true, align: 'center' });
  graphics.fillText(text, column + GAP, y, { ...style, size });
  graphics.fillText(score, LINE.width, y, { ...style, color: onDark.number, align: 'right' });
}
