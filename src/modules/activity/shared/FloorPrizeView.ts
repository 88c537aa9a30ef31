import { AwardStrip, ChooseAwardView, writeIn } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import type { AwardItem } from '@/conf/item/AwardItem';
import { Sprite } from '@/engine';
import { GameResource } from '@/utils/GameResource';

const LINE = { x: 56, width: 560, heading: 58, cell: 88, gap: 16 };

export interface FloorPrizes {
  title: string;
  awards: readonly AwardItem[];
  /** The index of the one that is set; -1: none. */
  first: number;
  /** What later floors offer, by floor. */
  later: ReadonlyMap<number, readonly AwardItem[]>;
}

/** The player sets the prize of a floor. Those of later floors show what is yet to come. */
export abstract class FloorPrizeView extends ChooseAwardView {
  private readonly later: FloorPrizes['later'];

  constructor({ later, ...choice }: FloorPrizes) {
    super({ ...choice, hint: '當前已解鎖獎勵', confirmLabel: '確定設定', noneText: '' });
    this.later = later;
  }

  override createChildren(): void {
    super.createChildren();
    for (const [floor, awards] of this.later) this.addLine(floor, awards);
  }

  private addLine(floor: number, awards: readonly AwardItem[]): void {
    const { x, width, heading, cell, gap } = LINE;
    const y = this.pressLabel.y;
    const title = this.addChild(new Sprite()).size(width, heading).pos(x, y);
    writeIn(title, GameResource.fill('到達{0}層解鎖獎勵', floor), { color: onPaper.soft, align: 'center' });
    const strip = Object.assign(new AwardStrip(cell, 'center'), { width });
    this.addChild(strip).pos(x, y + heading);
    strip.setAwards(awards, 'locked');
    this.pressLabel.y += heading + cell + gap;
    this.height += heading + cell + gap;
  }
}
