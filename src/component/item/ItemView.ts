import { skinUrl } from '@/component/layout/skins';
import { ItemTemplate } from '@/conf/item/ItemTemplate';
import { Dispatcher, drawPicture, measureTextWidth, type PointerEvt } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { Item } from '@/model/meta/item/Item';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { EffectView } from '../clip/EffectView';
import { ItemTooltip } from '../tooltip/ItemTooltip';
import { ItemWarriorFormTooltip } from '../tooltip/ItemWarriorFormTooltip';
import { CellView } from './CellView';
import { type ItemLike, type ItemSource, isLocked, itemOf, levelOf, starOf, templateOf, wearerOf } from './shown';

/** From here on a count is short: "1萬" still fits into the smallest cell. */
const LONG_COUNT = 10_000;
/** The size for which clips are drawn. */
const FULL_SIZE = 104;
/** Over the upper edge, where it leaves the picture free: some are titles. */
const TIME_Y = -5;
/** The glow around the things that have one, by quality. */
const HALOS: Record<number, string> = { 4: 'purple', 5: 'orange', 6: 'red', 7: 'gold', 8: 'colour' };

/**
 * An item as all screens show it: its picture on the ground of its quality, and its count. A tap raises "ITEM_CLICK" with
 * the item, a press shows what it is. Subclasses change single steps of the drawing; each step clears its own layer first.
 */
export class ItemView extends CellView<ItemSource> {
  readonly timeView = this.addLayer(50);
  /** The glow, while there is one. */
  effectView: EffectView | null = null;

  /** The frame of an empty cell. It shows with `showCell` only. */
  cellUrl = skinUrl('cellEmpty');
  showCell = false;
  showNum = true;
  /** 0: as the cell's size suggests. */
  showNumSize = 0;
  /** Precious things glow. */
  showEffect = true;
  /** All things glow. */
  forceShowEffect = false;
  showLock = true;
  /** Shows who wears the thing. */
  showHead = false;

  private effectKey = '';
  private readonly effectLayer = this.addLayer(30);

  constructor(cellSize = 88, contentSize = 80) {
    super(cellSize, contentSize);
    this.tooltipClass = ItemTooltip;
  }

  /** What lies in the cell: of a slot, the thing that it holds. */
  get item(): ItemLike | null {
    return itemOf(this.dataSource);
  }

  override onClick(_e: PointerEvt): void {
    if (this.item) Dispatcher.dispatch(this, 'ITEM_CLICK', this.item);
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
    if (template) this.drawQuality(template.color);
    else if (this.showCell) drawPicture(graphics, this.cellUrl, 0, 0, this.cellSize, this.cellSize);
  }

  drawItem(): void {
    this.itemView.graphics.clear();
    const template = templateOf(this.item);
    if (template) this.drawContent(AssetsUtil.getItemUrl(template.id));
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
    if (item.isQuestsItem) this.drawTag(graphics, '任務');
    const mark = Math.round(cellSize * 0.3);
    if (this.showLock && isLocked(item)) {
      drawPicture(graphics, skinUrl('lock'), 6, cellSize - mark - 8, mark * 0.88, mark);
    }
    if (this.showHead && wearerOf(item) > 0) this.drawHead(wearerOf(item));
  }

  /** Draws above the foot of the cell, over what `drawName` has written. */
  drawStar(count: number): void {
    this.drawStars(count);
  }

  /** How long the thing will last, if it doesn't for ever. */
  drawTime(): void {
    const { item, timeView } = this;
    timeView.graphics.clear();
    const term = templateOf(item)?.term ?? 0;
    if (!(item instanceof Item) || term <= 0 || !item.createTime) return;
    const rest = item.createTime + term - DateUtil.now();
    this.drawTag(timeView.graphics, rest > 0 ? GameResource.getFormatRemainTime(rest) : '已過期', TIME_Y);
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

  protected override tooltipOf(source: ItemSource): unknown {
    return itemOf(source);
  }

  protected override redraw(): void {
    // A cell that was given a tooltip of its own keeps it.
    if (this.tooltipClass === ItemTooltip || this.tooltipClass === ItemWarriorFormTooltip) {
      this.tooltipClass = templateOf(this.item)?.isOfForm() ? ItemWarriorFormTooltip : ItemTooltip;
    }
    this.onItemUpdate();
  }

  protected override get textSize(): number {
    return this.showNumSize || super.textSize;
  }

  /** Writes a count on the cell. One that is too long for it loses its decimals. */
  protected drawNum(num: number | string): void {
    const fits = (text: string) => measureTextWidth(text, this.textSize, 'body', true) <= this.cellSize;
    const long = typeof num === 'number' ? GameResource.getLongNumber(num, LONG_COUNT) : num;
    const text = fits(long) ? long : long.replace(/\.\d/, '');
    if (fits(text)) this.drawCorner(text);
  }

  private drawHead(warriorId: number): void {
    const warrior = GameData.warriorData.getWarrior(warriorId);
    if (!warrior) return;
    const size = Math.round(this.cellSize * 0.38);
    const x = this.cellSize - size - 5;
    drawPicture(this.textView.graphics, AssetsUtil.getRoleHeadUrl(warrior.getHeadId()), x, 5, size, size);
  }
}
