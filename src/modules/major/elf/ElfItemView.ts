import { ElfToolTip, ItemView_104_96 } from '@/component';
import { drawPicture } from '@/engine';
import { GameUtil } from '@/model/meta/GameUtil';
import { Item } from '@/model/meta/item/Item';
import { starsOf } from './elfLooks';

const BADGE = 30;

/** A spirit in a cell, with its level, its stars and the round in which it acts. */
export class ElfItemView extends ItemView_104_96 {
  override showNum = false;

  constructor(cellSize?: number, contentSize?: number) {
    super(cellSize, contentSize);
    this.tooltipClass = ElfToolTip;
  }

  protected get elf(): Item | null {
    return this.item instanceof Item ? this.item : null;
  }

  override drawName(): void {
    super.drawName();
    const { elf, cellSize } = this;
    const { graphics } = this.textView;
    if (!elf) return;
    this.drawTag(graphics, GameUtil.getShowLevel(elf.getElf().level));
    if (!elf.pos) return;
    const badge = `ui/fight/formation/round_num_${elf.pos}.png`;
    drawPicture(graphics, badge, cellSize - BADGE - 3, (cellSize - BADGE) / 2, BADGE, BADGE);
  }

  override drawStar(): void {
    if (!this.elf) return;
    const { lit, skin } = starsOf(this.elf.getElfStar());
    this.drawStars(lit, skin);
  }
}
