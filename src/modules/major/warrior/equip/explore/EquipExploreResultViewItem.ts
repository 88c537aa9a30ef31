import { ItemView, writeIn } from '@/component';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { onPaper } from '@/component/layout/tokens';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Sprite } from '@/engine';
import { GameResource } from '@/utils/GameResource';

const [WIDTH, HEIGHT] = [600, 104];
const CELL = 76;
const AWARDS = { x: 140, width: 450, gap: 8 };
/** So many awards leave room for a word on the target. */
const FEW = 3;
const NOTE = 170;

/** What one exploration has brought, or all of them together. */
export class EquipExploreResultViewItem extends Sprite {
  /** The number of the line that sums up. */
  static readonly TOTAL = 999;

  constructor(awards: AwardItem[], order: number, targetId: number) {
    super();
    const isTotal = order === EquipExploreResultViewItem.TOTAL;
    this.size(WIDTH, HEIGHT);
    TextureUtil.drawSkin(this.graphics, isTotal ? 'rowOwn' : 'row', 2, 2, WIDTH - 4, HEIGHT - 4);
    const name = isTotal ? '總計' : GameResource.fill('第{0}次', order);
    const color = isTotal ? onPaper.warn : onPaper.text;
    writeIn(this.addChild(new Sprite()).size(136, HEIGHT), name, { font: 'title', size: 26, align: 'center', color });
    // Many awards get smaller: a list in each line would cost frames while they slide in.
    const size = Math.min(CELL, Math.floor(AWARDS.width / awards.length) - AWARDS.gap);
    awards.forEach((award, i) => {
      const cell = this.addChild(new ItemView(size, size - 6));
      cell.pos(AWARDS.x + i * (size + AWARDS.gap), (HEIGHT - size) / 2 - 1).dataSource = award;
    });
    if (awards.length > FEW) return;
    const found = awards.find(({ id }) => id === targetId);
    const note = found ? `${found.getTemplate().name} <#g>+${found.num}<#n>` : '未尋得目標';
    const noteBox = this.addChild(new Sprite())
      .pos(WIDTH - NOTE - 24, 0)
      .size(NOTE, HEIGHT);
    writeIn(noteBox, note, { align: 'right', color: onPaper.soft });
  }
}
