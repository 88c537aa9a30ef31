import { skinUrl } from '@/component/layout/skins';
import { onPaper, paper } from '@/component/layout/tokens';
import { Dispatcher, drawPicture, measureTextWidth, type Sprite, type TextStyle, View } from '@/engine';
import type { Item } from '@/model/meta/item/Item';
import { CellGrid, type GridOptions } from './CellGrid';
import type { GridLook } from './GridCell';

const LEAST_CELLS = 45;
const CAPACITY_HEIGHT = 44;
const NEARLY_FULL = 0.9;
const BADGE = 36;

export interface BagOptions<Thing> extends GridOptions {
  redDot?: (item: Thing) => boolean;
  tooltips?: GridLook['tooltips'];
}

interface Place<Thing> {
  item: Thing | null;
  redDot?: boolean;
}

/** What lies in a bag, among empty frames. A tap raises "ITEM_CLICK" with the item. */
export class BagGrid<Thing = Item> extends CellGrid<Place<Thing>> {
  private readonly capacityView = this.addChild(new View());
  private marked: Thing | null = null;

  constructor(private readonly options: BagOptions<Thing> = {}) {
    super(options, { notes: false, tooltips: options.tooltips ?? false });
    Object.assign(this.capacityView, { right: 0, bottom: 0 });
  }

  /** `anew`: on opening and on a new tab. The grid then begins at its top, and the wave plays. */
  setData(items: readonly Thing[], anew = false): void {
    const { redDot, emptyText } = this.options;
    const { length } = items;
    const places: Place<Thing>[] = items.map((item) => ({ item, redDot: redDot?.(item) }));
    // There is always room to be seen behind the last one.
    const count = Math.max(LEAST_CELLS, length + this.columns - (length % this.columns));
    while (places.length < count && (length || !emptyText)) places.push({ item: null });
    this.fill(places, anew);
  }

  /** Tells below the grid how much of the bag is taken. */
  setCapacity(count: number, max: number): void {
    const { capacityView } = this;
    const { graphics } = capacityView;
    const style: TextStyle = { font: 'body', size: 22, color: onPaper.soft, valign: 'middle' };
    const [name, numbers] = ['容量：', `${count}/${max}`];
    const y = CAPACITY_HEIGHT / 2 + 2;
    const numbersX = measureTextWidth(name, style.size);
    let end = numbersX + measureTextWidth(numbers, style.size, 'body', true) + 8;
    graphics.clear();
    graphics.fillText(name, 0, y, style);
    const color = count >= max * NEARLY_FULL ? onPaper.bad : onPaper.text;
    graphics.fillText(numbers, numbersX, y, { ...style, bold: true, color });
    if (count >= max) {
      drawPicture(graphics, skinUrl('sealMark'), end, y - BADGE / 2, BADGE, BADGE);
      const glyph: TextStyle = { font: 'title', size: 19, color: paper[50], align: 'center', valign: 'middle' };
      graphics.fillText('滿', end + BADGE / 2, y, glyph);
      end += BADGE + 4;
    }
    capacityView.size(end, CAPACITY_HEIGHT);
    this.gridBox.bottom = CAPACITY_HEIGHT;
  }

  /** The item in the red frame, for bags that tell about one beside the grid. */
  get selected(): Thing | null {
    return this.marked;
  }

  set selected(item: Thing | null) {
    this.marked = item;
    this.markAll();
  }

  /** The cell of the first item that passes the test, if it shows: what the guide points at. */
  cellOf(test: (item: Thing) => boolean): Sprite | null {
    return this.findCell(({ item }) => item !== null && test(item));
  }

  protected isPicked({ item }: Place<Thing>): boolean {
    return item !== null && item === this.marked;
  }

  protected onTap({ item }: Place<Thing>): void {
    if (item !== null) Dispatcher.dispatch(this, 'ITEM_CLICK', item);
  }
}
