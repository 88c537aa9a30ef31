import { skins, skinUrl } from '@/component/layout/skins';
import { ink, onDark, onPaper } from '@/component/layout/tokens';
import { ColorTemplate } from '@/conf/item/ColorTemplate';
import { drawPicture, measureTextWidth, type TextStyle } from '@/engine';
import type { CellView } from '../item/CellView';
import { ItemView } from '../item/ItemView';
import { bareName, templateOf } from '../item/shown';
import { TooltipBox } from '../tooltip/TooltipBox';
import { showWarrior } from '../warrior/shownWarrior';
import { WarriorView } from '../warrior/WarriorView';

const LINE = 26;
const [SIZE, SMALL_SIZE] = [20, 18];
/** Below the frame stand its diamonds and its shadow. */
const FOOT = 6;
/** A tap is the grid's. Only so long a press asks what a thing is. */
const TOOLTIP_DELAY = 320;

export type CellClass = new () => CellView<unknown>;

/** What a place in a grid shows. */
export interface GridPlace {
  /** What the cell is given. Null: an empty frame. */
  item: unknown;
  /** In place of the thing's own name. */
  name?: string;
  /** A line below, such as what it yields. */
  note?: string;
  redDot?: boolean;
  /** It can't be picked. A text says why, in up to four characters. */
  barred?: boolean | string;
}

export interface GridLook {
  cell: CellClass;
  names: boolean;
  notes: boolean;
  /** "tap": a tap has nothing else to do than to ask what a thing is. */
  tooltips: boolean | 'tap';
  /** How wide the lines below a cell may be. */
  room: number;
}

/** A cell of any class with what grids put around it: an empty frame, lines below, a tick, a cover. It takes the taps. */
export class GridCell extends TooltipBox {
  readonly view: CellView<unknown>;
  private readonly groundLayer = this.addLayer(5);
  private readonly coverLayer = this.addLayer(55);
  private readonly tickLayer = this.addLayer(70);
  private readonly lineLayer = this.addLayer(40);

  constructor(private readonly look: GridLook) {
    super();
    this.view = this.addChildAt(new look.cell(), 0);
    this.view.mouseEnabled = false;
    this.itemViewList.push(...this.view.itemViewList);
    this.tooltipDelay = look.tooltips === 'tap' ? 0 : TOOLTIP_DELAY;
    const lines = Number(look.names) + Number(look.notes);
    this.size(this.view.width, this.view.height + (lines && FOOT + lines * LINE));
  }

  override get dataSource(): GridPlace | null {
    return super.dataSource;
  }

  override set dataSource(place: GridPlace | null) {
    const { view } = this;
    const item = place?.item ?? null;
    super.dataSource = place;
    view.hasRedPoint = !!place?.redDot;
    view.dataSource = item;
    view.visible = this.mouseEnabled = item !== null;
    this.tooltipClass = this.look.tooltips ? view.tooltipClass : null;
    this.tooltipData = view.tooltipData;
    for (const layer of [this.groundLayer, this.coverLayer, this.lineLayer]) layer.graphics.clear();
    if (!place || item === null) {
      this.drawFrame(this.groundLayer, 'cellEmpty');
      return;
    }
    if (place.barred) this.drawCover(place.barred);
    this.drawLines(place);
  }

  get picked(): boolean {
    return !this.tickLayer.graphics.isEmpty();
  }

  set picked(on: boolean) {
    if (on === this.picked) return;
    if (on) this.drawFrame(this.tickLayer, 'cellPicked');
    else this.tickLayer.graphics.clear();
  }

  private drawFrame({ graphics }: typeof this.groundLayer, name: 'cellEmpty' | 'cellPicked' | 'cellCover'): void {
    const { width, height, bleed } = skins[name];
    const [top, right, , left] = bleed;
    const scale = this.view.cellSize / (width - left - right);
    drawPicture(graphics, skinUrl(name), -left * scale, -top * scale, width * scale, height * scale);
  }

  private drawCover(reason: true | string): void {
    const { graphics } = this.coverLayer;
    const middle = this.view.cellSize / 2;
    const { width, height } = skins.lock;
    this.drawFrame(this.coverLayer, 'cellCover');
    if (reason === true) drawPicture(graphics, skinUrl('lock'), middle - width / 2, middle - height / 2, width, height);
    else graphics.fillText(reason, middle, middle, { ...lineStyle(onDark.text, SIZE), stroke: ink[900] });
  }

  private drawLines({ name, note }: GridPlace): void {
    const { names, notes } = this.look;
    if (names) {
      const own = nameOf(this.view);
      const color = own.color && !name ? ColorTemplate.getHexColorInBright(own.color) : onPaper.text;
      this.drawLine(name ?? own.name, 0, color);
    }
    if (notes && note) this.drawLine(note, Number(names), onPaper.number);
  }

  /** One that is too long for its column gets smaller, then loses the kind before its name, and then its end. */
  private drawLine(text: string, line: number, color: string): void {
    const fits = (part: string, size: number) => measureTextWidth(part, size, 'body', true) <= this.look.room;
    const size = fits(text, SIZE) ? SIZE : SMALL_SIZE;
    const whole = fits(text, size) ? text : bareName(text);
    let shown = whole;
    for (let end = whole.length - 1; end > 0 && !fits(shown, size); end--) shown = `${whole.slice(0, end)}…`;
    const y = this.view.height + FOOT + LINE * (line + 0.5);
    this.lineLayer.graphics.fillText(shown, this.width / 2, y, lineStyle(color, size));
  }
}

const lineStyle = (color: string, size: number): TextStyle => ({
  font: 'body',
  size,
  bold: true,
  color,
  align: 'center',
  valign: 'middle',
});

function nameOf(view: CellView<unknown>): { name: string; color: number } {
  const template = view instanceof ItemView ? templateOf(view.item) : null;
  const warrior = view instanceof WarriorView ? showWarrior(view.dataSource) : null;
  return { name: template?.name ?? warrior?.form?.name ?? '', color: template?.color ?? warrior?.color ?? 0 };
}
