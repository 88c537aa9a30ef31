import { drawPicture, View } from '@/engine';
import type { DevilMirageFloor } from '@/model/meta/devil/DevilMirageFloor';
import { follow } from '@/model/meta/Updater';
import { CELL, DevilMirageItemView } from './DevilMirageItemView';

/** Of the painted storey: its height, and what stands beside the windows. */
export const STOREY = 150;
const [GAP, SIDE, TOP] = [6, 64, 45];

/** A storey of the tower, with a window for each cell. */
export class DevilMirageFloorView extends View {
  readonly cells: DevilMirageItemView[] = [];
  private floor: DevilMirageFloor | null = null;

  setData(floor: DevilMirageFloor): void {
    this.floor = floor;
    follow(this, floor, this.draw);
    this.draw();
  }

  private draw(): void {
    const { cells, graphics } = this;
    const { mirageItemList: items, mirage } = this.floor!;
    const width = items.length * (CELL + GAP) - GAP + 2 * SIDE;
    graphics.clear();
    drawPicture(graphics, `ui/devil/storey_${mirage.type}_${items.length}.png`, 0, 0, width, STOREY);
    this.size(width, STOREY);
    for (const cell of cells.splice(items.length)) cell.destroy();
    while (cells.length < items.length) cells.push(this.addChild(new DevilMirageItemView()));
    items.forEach((item, i) => {
      cells[i].pos(SIDE + i * (CELL + GAP), TOP).setData(item);
    });
  }
}
