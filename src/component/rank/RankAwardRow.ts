import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import { AwardItem } from '@/conf/item/AwardItem';
import { measureTextWidth } from '@/engine';
import { GameResource } from '@/utils/GameResource';
import { AwardStrip } from '../claim/AwardStrip';
import { shorten } from '../list/lines';
import { RecordRow } from '../list/RecordCell';
import { medalOf, NOBODY, type Score, writeScore } from './Ranked';

const WIDTH = 624;
const HEIGHT = 112;
const MIDDLE = HEIGHT / 2;
/** The column of the places. */
const COLUMN = 168;
const PADDING = 14;
const MEDAL = 88;
const CELL = 80;
/** The column of the holders. */
const HOLDER = 164;
const SMALLEST_NAME = 20;

export interface RankAward {
  first: number;
  /** Below 0: all who follow. */
  last: number;
  awards: readonly AwardItem[];
  /** In place of medal and places: "50+", or a name over a range in percent. */
  label?: string | readonly [name: string, range: string];
  /** The player's place lies within. */
  isOwn?: boolean;
  /** Who has the first of the places now. Without a name nobody. */
  holder?: { name: string; score: Score };
}

/** What some places of a rank will get. */
export abstract class RankAwardRow<Source> extends RecordRow<Source, RankAward> {
  readonly awardList = this.addChild(new AwardStrip(CELL)).pos(COLUMN + PADDING, (HEIGHT - CELL) / 2 - 1);
  /** What a subclass draws at the right end needs so much of the width. */
  protected endRoom = 0;

  constructor() {
    super();
    this.size(WIDTH, HEIGHT);
  }

  protected override reset(): void {
    this.awardList.rewind();
  }

  protected draw({ first, last, awards, label, isOwn, holder }: RankAward): void {
    const { graphics, awardList, width } = this;
    const medal = medalOf(first);
    graphics.clear();
    TextureUtil.drawSkin(graphics, isOwn ? 'rowOwn' : 'row', 0, 0, width, HEIGHT);
    TextureUtil.drawSkin(graphics, 'band', PADDING, PADDING, COLUMN - PADDING, HEIGHT - 2 * PADDING);
    if (typeof label === 'object') {
      this.write(label[0], 28, MIDDLE - 17);
      this.write(label[1], 20, MIDDLE + 19, onPaper.soft);
    } else if (label) this.write(label, 32);
    else if (medal)
      TextureUtil.drawSkin(graphics, medal, (COLUMN + PADDING - MEDAL) / 2, MIDDLE - MEDAL / 2, MEDAL, MEDAL);
    else if (last < 0) this.write(GameResource.fill('{0}名以後', first), 30);
    else if (last > first) this.write(`${first}-${last}`, 32);
    else this.write(String(first), 44);
    awardList.width = width - awardList.x - PADDING - (holder ? HOLDER : this.endRoom);
    if (holder) this.writeHolder(holder);
    awardList.setAwards([...awards].sort(AwardItem.sortCommonAwardItem));
  }

  private writeHolder({ name, score }: NonNullable<RankAward['holder']>): void {
    const x = this.width - (HOLDER + PADDING) / 2;
    const room = HOLDER - PADDING;
    if (!name) {
      this.write(NOBODY, 24, MIDDLE, onPaper.soft, x, room);
      return;
    }
    this.write(shorten(name, room, SMALLEST_NAME), 24, MIDDLE - 15, onPaper.text, x, room);
    this.write(writeScore(score), 20, MIDDLE + 19, onPaper.number, x, room);
  }

  /** In a column, as large as there is room for. */
  private write(
    text: string,
    largest: number,
    y = MIDDLE,
    color = onPaper.number,
    x = (COLUMN + PADDING) / 2,
    room = COLUMN - 2 * PADDING,
  ): void {
    const size = Math.floor(largest * Math.min(1, room / measureTextWidth(text, largest, 'title')));
    this.graphics.fillText(text, x, y, {
      font: 'title',
      size,
      color,
      align: 'center',
      valign: 'middle',
    });
  }
}
