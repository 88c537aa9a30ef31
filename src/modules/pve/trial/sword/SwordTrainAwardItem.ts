import { AwardCell } from '@/component';
import { onDark } from '@/component/layout/tokens';
import { SwordTrainTemplate } from '@/conf/trial/SwordTrainTemplate';
import { Sprite } from '@/engine';
import { GameResource } from '@/utils/GameResource';

const CELL = { usual: 76, last: 92 };
/** From the track to the cell above it, and to the name below. */
const [ABOVE, BELOW] = [34, 44];

/** What a wave brings. Its own point is that wave's knot on the track. */
export class SwordTrainAwardItem extends Sprite {
  private readonly cell: AwardCell;

  /** `index` counts from 1. */
  constructor({ pointId, listSize, index }: { pointId: number; listSize: number; index: number }) {
    super();
    const size = index === listSize ? CELL.last : CELL.usual;
    this.cell = this.addChild(new AwardCell(size)).pos(-size / 2, -size - ABOVE);
    this.cell.dataSource = SwordTrainTemplate.getWaveAward(pointId);
    const style = { font: 'body', size: 22, color: onDark.soft, align: 'center', valign: 'middle' } as const;
    this.graphics.fillText(GameResource.fill('第{0}波', index), 0, BELOW, style);
  }

  /** The wave was won. */
  drawMask(): void {
    this.cell.mark = 'received';
  }
}
