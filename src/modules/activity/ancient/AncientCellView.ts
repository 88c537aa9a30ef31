import { ItemView, ListCell } from '@/component';
import { Dispatcher, drawPicture, stamp } from '@/engine';
import { AncientCell } from '@/model/meta/circle/AncientData';
import { GameData } from '@/model/meta/GameData';

export const CELL = 114;
const AWARD = 92;
/** The ground looks different from place to place. */
const SOILS = 5;

/** A place on the board. A tap raises "LOTTERY" with its cell, unless it shows its award. */
export class AncientCellView extends ListCell<AncientCell> {
  private itemView: ItemView | null = null;

  constructor() {
    super();
    this.size(CELL, CELL);
    this.pays = true;
    this.on('click', this, this.onClick);
  }

  protected draw(cell: AncientCell): void {
    const { graphics } = this;
    const isDug = cell.status === AncientCell.DUG;
    this.name = `cell${cell.pos}`;
    graphics.clear();
    drawPicture(graphics, 'ui/ancient/cell_bg.png', 0, 0, CELL, CELL);
    if (!isDug) drawPicture(graphics, this.coverOf(cell), 0, 0, CELL, CELL);
    if (isDug && !this.itemView) {
      this.itemView = this.addChild(new ItemView(AWARD, AWARD - 8));
      this.itemView.pos((CELL - AWARD) / 2, (CELL - AWARD) / 2);
    }
    if (!this.itemView) return;
    this.itemView.visible = isDug;
    this.itemView.dataSource = isDug ? cell.getCommonAward() : null;
  }

  private coverOf({ pos, status }: AncientCell): string {
    if (status !== AncientCell.HIDDEN) return `ui/ancient/cell_${status}.png`;
    const kind = GameData.ancientData.isTreasureFloor() ? 'special' : 'soil';
    return `ui/ancient/cell_${kind}_${(pos * 7) % SOILS}.png`;
  }

  private onClick(): void {
    const cell = this.dataSource;
    if (!cell || cell.status === AncientCell.DUG) return;
    stamp(this);
    Dispatcher.dispatch(this, 'LOTTERY', cell);
  }
}
