import type { Named } from '@/component/layout';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { gold, onDark, space } from '@/component/layout/tokens';
import { drawRichText, type Sprite, View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { dressNote } from '../control/dress';
import { MyRankLine } from './MyRankLine';
import { Podium } from './Podium';
import type { Ranked, Score } from './Ranked';
import type layout from './RankPage.layout';

/** The podium reaches so far beyond the rows. */
const INSET = 4;
const TIP_HEIGHT = 40;
const OWN_GAP = 12;
/** Around the note that ends a short rank. */
const NOTE_ROOM = 40;

export interface RankPageOptions<Source> {
  /** A subclass of `RankRow`, or of `RankAwardRow` for the page of the awards. */
  row: new () => Sprite & { dataSource: Source | null };
  height: number;
  width?: number;
  /** With the name of a picture, before that landscape. */
  podium?: boolean | string;
  /** Over the rows: a tagged text, or the titles of their columns, each with its middle. */
  tip?: string | Record<string, number>;
  empty?: string;
  /** Before the player's own place. */
  caption?: string;
}

export interface RankPageData<Source> {
  /** For the podium: the first, the second and the third. */
  best?: readonly (Ranked | null | undefined)[];
  rows: readonly Source[];
  /** The player's own, as `MyRankLine` takes them. */
  place: number | string;
  score?: Score;
}

// biome-ignore lint/correctness/noUnusedVariables: it must be declared as the class is
export interface RankPage<Source> extends Named<typeof layout> {}

/** A rank list as a whole: podium, tip, rows and the player's own place. It claims nothing until it has its data. */
export class RankPage<Source> extends View {
  readonly podium: Podium | null;
  readonly myRank: MyRankLine;
  private readonly empty?: string;

  constructor({ row, height, width = 632, podium, tip, empty, caption }: RankPageOptions<Source>) {
    super();
    this.size(width, height);
    this.createView('RankPage');
    this.podium = podium ? this.addChild(new Podium(width, podium === true ? undefined : podium)) : null;
    this.myRank = Object.assign(this.addChild(new MyRankLine(width - 2 * INSET, caption)), { x: INSET, bottom: 0 });
    const top = this.podium ? this.podium.height + space.s : 0;
    if (tip) this.drawTip(tip, top);
    this.listBox.top = tip ? top + TIP_HEIGHT + space.xs : top;
    this.listBox.bottom = this.myRank.height + OWN_GAP;
    this.rankList.itemRender = row;
    this.empty = empty;
  }

  setData({ best = [], rows, place, score }: RankPageData<Source>): void {
    this.podium?.setData(best);
    this.rankList.array = [...rows];
    this.showEnd(rows.length);
    const hasRanks = rows.length > 0 || best.some((entry) => entry?.name);
    const none = this.empty ?? (hasRanks ? '暫無更多排名' : '暫無排名');
    dressNote(this, rows.length ? '暫無更多排名' : none);
    this.myRank.setData(place, score);
  }

  /** A short rank ends with a note below its last row. */
  private showEnd(count: number): void {
    const { rankList, nothingView, podium } = this;
    const used = count * rankList.cellHeight;
    const isShort = !!podium && rankList.height - used >= nothingView.height + NOTE_ROOM;
    nothingView.visible = !count || isShort;
    nothingView.centerY = used / 2;
  }

  private drawTip(tip: string | Record<string, number>, y: number): void {
    const { graphics, width } = this;
    const isText = typeof tip === 'string';
    const look = isText
      ? { font: 'body', size: 22, color: onDark.text }
      : { font: 'title', size: 24, color: gold[100] };
    const style = { ...look, align: 'center', valign: 'middle' } as const;
    TextureUtil.drawSkin(graphics, 'rowHead', INSET, y, width - 2 * INSET, TIP_HEIGHT);
    for (const [text, x] of Object.entries(isText ? { [tip]: width / 2 } : tip)) {
      drawRichText(graphics, TextUtil.parse(text), x, y + TIP_HEIGHT / 2, style);
    }
  }
}
