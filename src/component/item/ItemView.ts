import { type SkinName, skinGrid, skins, skinUrl } from '@/component/layout/skins';
import { ink, onDark } from '@/component/layout/tokens';
import { ItemTemplate } from '@/conf/template/ItemTemplate';
import { Dispatcher, drawPicture, type Graphics, measureTextWidth, type PointerEvt } from '@/engine';
import { Flagable } from '@/model/meta/Flagable';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/Item';
import { Updater } from '@/model/meta/Updater';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { EffectView } from '../clip/EffectView';
import { ItemTooltip } from '../tooltip/ItemTooltip';
import { TooltipBox } from '../tooltip/TooltipBox';
import { type ItemLike, type ItemSource, isLocked, itemOf, levelOf, starOf, templateOf } from './shown';

/** From here on a count is short: "1萬" still fits into the smallest cell. */
const LONG_COUNT = 10_000;
const SMALLEST_TEXT = 18;
/** The size for which effects and marks are drawn. */
const FULL_SIZE = 104;
/** The glow around the things that have one, by quality. */
const HALOS: Record<number, string> = { 4: 'purple', 5: 'orange', 6: 'red', 7: 'gold', 8: 'colour' };
const BEST = 6;

/**
 * An item as all screens show it: its picture on the ground of its quality, and its count. A tap raises "ITEM_CLICK" with
 * the item, a press shows what it is. Subclasses change single steps of the drawing; each step clears its own layer first.
 */
export class ItemView extends TooltipBox {
  readonly cellView = this.addLayer(10);
  readonly itemView = this.addLayer(20);
  readonly textView = this.addLayer(40);
  readonly timeView = this.addLayer(50);
  protected readonly redView = this.addLayer(60);
  /** The glow, while there is one. */
  effectView: EffectView | null = null;

  /** The frame of an empty cell. It shows with `showCell` only. */
  cellUrl = skinUrl('cellEmpty');
  showCell = false;
  showNum = true;
  /** 0: as the cell's size suggests. */
  showNumSize = 0;
  showToolTip = true;
  /** Precious things glow. */
  showEffect = true;
  /** All things glow. */
  forceShowEffect = false;
  showLock = true;
  /** Shows who wears the thing. */
  showHead = false;

  private redPoint = false;
  private effectKey = '';
  private readonly effectLayer = this.addLayer(30);

  /** Cells are square; the picture keeps to a square in their middle. */
  constructor(
    readonly cellSize = 88,
    readonly contentSize = 80,
  ) {
    super();
    this.size(cellSize, cellSize);
    this.tooltipClass = ItemTooltip;
  }

  /** What lies in the cell: of a slot, the thing that it holds. */
  get item(): ItemLike | null {
    return itemOf(this.dataSource);
  }

  override get dataSource(): ItemSource {
    return super.dataSource;
  }

  override set dataSource(source: ItemSource) {
    this.unfollow();
    super.dataSource = source;
    if (source instanceof Updater) source.onUpdate(this, this.onItemUpdate);
    if (source instanceof Flagable) source.onFlagChange(this, this.onItemUpdate);
    this.tooltipData = this.showToolTip ? this.item : null;
    this.onItemUpdate();
  }

  get hasRedPoint(): boolean {
    return this.redPoint;
  }

  set hasRedPoint(shown: boolean) {
    if (shown === this.redPoint) return;
    this.redPoint = shown;
    this.drawRedPoint();
  }

  /** How far the drawing has been moved within the cell. */
  get ox(): number {
    return this.layoutX;
  }

  get oy(): number {
    return this.layoutY;
  }

  /** Moves the drawing within the cell, as entrances do. */
  animation(x: number, y: number): void {
    this.layoutX = x;
    this.layoutY = y;
  }

  override onClick(_e: PointerEvt): void {
    if (this.item) Dispatcher.dispatch(this, 'ITEM_CLICK', this.item);
  }

  override destroy(destroyChildren?: boolean): void {
    this.unfollow();
    super.destroy(destroyChildren);
  }

  /** The item has changed: everything is drawn anew. */
  onItemUpdate(): void {
    this.drawCell();
    this.drawItem();
    this.drawName();
    this.drawStar(starOf(this.item));
    this.drawTime();
    this.drawRedPoint();
    this.drawEffect();
  }

  drawCell(): void {
    const { graphics } = this.cellView;
    graphics.clear();
    const template = templateOf(this.item);
    if (template) this.drawSkin(graphics, `cell${Math.max(0, Math.min(BEST, template.color - 1))}` as SkinName);
    else if (this.showCell) drawPicture(graphics, this.cellUrl, 0, 0, this.cellSize, this.cellSize);
  }

  drawItem(): void {
    const { cellSize, contentSize } = this;
    const { graphics } = this.itemView;
    graphics.clear();
    const template = templateOf(this.item);
    if (!template) return;
    const margin = (cellSize - contentSize) / 2;
    drawPicture(graphics, AssetsUtil.getItemUrl(template.id), margin, margin, contentSize, contentSize);
  }

  /** What is written on the cell: the count, or how far the piece has been raised. */
  drawName(): void {
    const { item, cellSize } = this;
    const { graphics } = this.textView;
    graphics.clear();
    const level = levelOf(item);
    if (level) this.drawTag(graphics, `+${level}`);
    else if (item && this.showNum && !(item instanceof ItemTemplate)) this.drawNum(item.getNum());
    if (!(item instanceof Item)) return;
    const mark = Math.round(cellSize * 0.3);
    if (this.showLock && isLocked(item)) {
      drawPicture(graphics, skinUrl('lock'), 6, cellSize - mark - 8, mark * 0.88, mark);
    }
    if (this.showHead && item.pos > 0) this.drawHead(item.pos);
  }

  /** Draws above the foot of the cell, over what `drawName` has written. */
  drawStar(count: number): void {
    const { cellSize } = this;
    const size = Math.round(cellSize * 0.26);
    const step = Math.min(size * 0.72, (cellSize - size) / Math.max(1, count - 1));
    const left = (cellSize - size - step * (count - 1)) / 2;
    for (let i = 0; i < count; i++) {
      drawPicture(this.textView.graphics, skinUrl('star'), left + i * step, cellSize - size - 3, size, size);
    }
  }

  /** How long the thing will last, if it doesn't for ever. */
  drawTime(): void {
    const { item, timeView } = this;
    timeView.graphics.clear();
    const term = templateOf(item)?.term ?? 0;
    if (!(item instanceof Item) || term <= 0 || !item.createTime) return;
    const rest = item.createTime + term - DateUtil.now();
    this.drawTag(timeView.graphics, rest > 0 ? GameResource.getFormatRemainTime(rest) : '已過期');
  }

  drawRedPoint(): void {
    const { graphics } = this.redView;
    graphics.clear();
    if (!this.redPoint) return;
    const { width, height } = skins.redDot;
    drawPicture(graphics, skinUrl('redDot'), this.cellSize - width + 7, -7, width, height);
  }

  drawEffect(): void {
    const template = templateOf(this.item);
    const glows = !!template && ((this.showEffect && !!template.halo) || this.forceShowEffect);
    const halo = glows ? HALOS[template.color] : undefined;
    const key = halo ? `${halo}_item_effect` : '';
    if (key === this.effectKey) return;
    this.effectKey = key;
    this.effectView?.recover();
    this.effectView = null;
    if (!key) return;
    this.effectView = this.effectLayer.addChild(EffectView.create());
    this.effectView.setData(key, true, true, { scale: this.cellSize / FULL_SIZE });
    this.effectView.pos(this.cellSize / 2, this.cellSize / 2);
  }

  /** The size of texts on the cell: 22 on the large one. */
  protected get textSize(): number {
    return this.showNumSize || Math.max(SMALLEST_TEXT, Math.round(this.cellSize * 0.21));
  }

  /** Writes a count into the lower right corner. One that is too long for the cell loses its decimals. */
  protected drawNum(num: number | string): void {
    const { cellSize, textSize: size } = this;
    const fits = (text: string) => measureTextWidth(text, size, 'body', true) <= cellSize;
    const long = typeof num === 'number' ? GameResource.getLongNumber(num, LONG_COUNT) : num;
    const text = fits(long) ? long : long.replace(/\.\d/, '');
    if (!fits(text)) return;
    const edge = cellSize * 0.07;
    this.textView.graphics.fillText(text, cellSize - edge, cellSize - edge, {
      font: 'body',
      size,
      bold: true,
      color: '#FFF6E2',
      stroke: ink[900],
      align: 'right',
      valign: 'bottom',
    });
  }

  /** Writes on a small dark ground in the upper left corner. */
  protected drawTag(graphics: Graphics, text: string): void {
    const size = Math.max(SMALLEST_TEXT, Math.round(this.cellSize * 0.19));
    const width = measureTextWidth(text, size, 'body', true) + 12;
    const height = size + 7;
    drawPicture(graphics, skinUrl('cellTag'), 6, 6, width, height, { grid: skinGrid('cellTag') });
    const style = { font: 'body', size, bold: true, color: onDark.text, valign: 'middle' } as const;
    graphics.fillText(text, 12, 6 + height / 2, style);
  }

  private drawHead(warriorId: number): void {
    const warrior = GameData.warriorData.getWarrior(warriorId);
    if (!warrior) return;
    const size = Math.round(this.cellSize * 0.38);
    const x = this.cellSize - size - 5;
    drawPicture(this.textView.graphics, AssetsUtil.getRoleHeadUrl(warrior.getHeadId()), x, 5, size, size);
  }

  private drawSkin(graphics: Graphics, name: SkinName): void {
    const { width, height, bleed } = skins[name];
    const [top, right, bottom, left] = bleed;
    const scale = this.cellSize / (width - left - right);
    const tall = this.cellSize / (height - top - bottom);
    drawPicture(graphics, skinUrl(name), -left * scale, -top * tall, width * scale, height * tall);
  }

  private unfollow(): void {
    const source = this.dataSource;
    if (source instanceof Updater) source.offUpdate(this, this.onItemUpdate);
    if (source instanceof Flagable) source.offFlagChange(this, this.onItemUpdate);
  }
}
