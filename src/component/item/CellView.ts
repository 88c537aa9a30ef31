import { type SkinName, skinGrid, skins, skinUrl } from '@/component/layout/skins';
import { TextureUtil } from '@/component/layout/TextureUtil';
import { ink, onDark } from '@/component/layout/tokens';
import { drawPicture, type Graphics, measureTextWidth } from '@/engine';
import { Flagable } from '@/model/meta/Flagable';
import { Updater } from '@/model/meta/Updater';
import { qualityIndex } from '../growth/qualityIndex';
import { TooltipBox } from '../tooltip/TooltipBox';

const SMALLEST_TEXT = 18;
/** Counts lie on pictures of any colour, so their rim is wider than that of other texts. */
const COUNT_RIM = 0.26;

/**
 * A square cell for a record of the game, in layers. It is drawn anew when it gets another record, and whenever the record
 * changes or one of its flags does.
 */
export abstract class CellView<Source> extends TooltipBox {
  readonly cellView = this.addLayer(10);
  readonly itemView = this.addLayer(20);
  readonly textView = this.addLayer(40);
  protected readonly redView = this.addLayer(60);
  /** A press tells what the cell holds. */
  showToolTip = true;
  private redPoint = false;

  /** The picture keeps to a square in the middle of the cell. */
  constructor(
    readonly cellSize: number,
    readonly contentSize: number,
  ) {
    super();
    this.size(cellSize, cellSize);
  }

  override get dataSource(): Source | null {
    return super.dataSource;
  }

  override set dataSource(source: Source | null) {
    this.unfollow();
    super.dataSource = source;
    if (source instanceof Updater) source.onUpdate(this, this.redraw);
    if (source instanceof Flagable) source.onFlagChange(this, this.redraw);
    this.tooltipData = this.showToolTip ? this.tooltipOf(source) : null;
    this.redraw();
  }

  get hasRedPoint(): boolean {
    return this.redPoint;
  }

  set hasRedPoint(shown: boolean) {
    if (shown === this.redPoint) return;
    this.redPoint = shown;
    this.drawRedPoint();
  }

  drawRedPoint(): void {
    const { graphics } = this.redView;
    graphics.clear();
    if (this.redPoint) TextureUtil.drawTipAlert(graphics, this.cellSize - 6, 7);
  }

  /** What the tooltip tells about. */
  protected tooltipOf(source: Source | null): unknown {
    return source;
  }

  /** Draws everything. */
  protected abstract redraw(): void;

  /** The ground and frame of a quality, 1 to 7. */
  protected drawQuality(color: number): void {
    const name = `cell${qualityIndex(color)}` as SkinName;
    const { width, height, bleed } = skins[name];
    const [top, right, bottom, left] = bleed;
    const scale = this.cellSize / (width - left - right);
    const tall = this.cellSize / (height - top - bottom);
    drawPicture(this.cellView.graphics, skinUrl(name), -left * scale, -top * tall, width * scale, height * tall);
  }

  /** Draws a square picture in the middle of the cell. */
  protected drawContent(url: string, size = this.contentSize): void {
    const margin = (this.cellSize - size) / 2;
    drawPicture(this.itemView.graphics, url, margin, margin, size, size);
  }

  /** The size of texts on the cell: 24 on the large one. */
  protected get textSize(): number {
    return Math.max(SMALLEST_TEXT, Math.round(this.cellSize * 0.23));
  }

  /** Writes into the lower right corner. */
  protected drawCorner(text: string): void {
    const { cellSize, textSize: size } = this;
    const edge = cellSize * 0.07;
    this.textView.graphics.fillText(text, cellSize - edge, cellSize - edge, {
      font: 'body',
      size,
      bold: true,
      color: '#FFF',
      stroke: ink[900],
      strokeWidth: size * COUNT_RIM,
      align: 'right',
      valign: 'bottom',
    });
  }

  /** Writes on a small dark ground in the upper left corner. */
  protected drawTag(graphics: Graphics, text: string, y = 6): void {
    const size = Math.max(SMALLEST_TEXT, Math.round(this.cellSize * 0.19));
    const width = measureTextWidth(text, size, 'body', true) + 12;
    const height = size + 7;
    drawPicture(graphics, skinUrl('cellTag'), 6, y, width, height, { grid: skinGrid('cellTag') });
    const style = { font: 'body', size, bold: true, color: onDark.text, valign: 'middle' } as const;
    graphics.fillText(text, 12, y + height / 2, style);
  }

  /** A line of stars above the foot of the cell. */
  protected drawStars(count: number, url: string = skinUrl('star')): void {
    const { cellSize } = this;
    const size = Math.round(cellSize * 0.26);
    const step = Math.min(size * 0.72, (cellSize - size) / Math.max(1, count - 1));
    const left = (cellSize - size - step * (count - 1)) / 2;
    for (let i = 0; i < count; i++) {
      drawPicture(this.textView.graphics, url, left + i * step, cellSize - size - 3, size, size);
    }
  }

  private unfollow(): void {
    const source = this.dataSource;
    if (source instanceof Updater) source.offUpdate(this, this.redraw);
    if (source instanceof Flagable) source.offFlagChange(this, this.redraw);
  }
}
