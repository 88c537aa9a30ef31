import { skinUrl } from '@/component/layout/skins';
import { onDark, onPaper } from '@/component/layout/tokens';
import { ConsumeItem } from '@/conf/item/ConsumeItem';
import { drawPicture, drawRichText, measureRichText, type PointerEvt, type TextStyle } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { ForgeMaterial } from '@/model/meta/item/ForgeMaterial';
import type { Item } from '@/model/meta/item/Item';
import { follow } from '@/model/meta/Updater';
import { ItemPathCmd } from '@/modules/common/commands';
import { GameResource } from '@/utils/GameResource';
import { ItemView } from './ItemView';
import type { ItemSource } from './shown';

const SIZE = 20;
const SMALL_SIZE = 18;
const LONG_FROM = 10_000;
/** What the numbers may take beyond the cell's own width. */
const ROOM_BESIDE = 8;
const LINE = 30;
const PLUS_SHARE = 0.4;
/** Where a tap leads to the sources, only so long a press asks what the material is. */
const TOOLTIP_DELAY = 320;

export type Cost = ConsumeItem | ForgeMaterial;

export interface CostOptions {
  /** How many the player has, where the bag doesn't tell. Call `onItemUpdate` when that has changed. */
  held?: (cost: Cost) => number;
  /** The line below, in place of "held/needed". Null leaves it at that. */
  line?: (held: number, need: number, cost: Cost) => string | null;
  /** What the plus does, in place of opening the item's sources. */
  onPlus?: (cost: Cost) => void;
  dark?: boolean;
}

/** A material with how many are there and how many are needed. It follows the bag; while it is short, a tap leads to more. */
export class CostCell extends ItemView {
  constructor(
    cellSize?: number,
    contentSize?: number,
    private readonly options: CostOptions = {},
  ) {
    super(cellSize, contentSize);
    this.height = this.cellSize + LINE;
    this.showNum = false;
  }

  override get dataSource(): ItemSource {
    return super.dataSource;
  }

  override set dataSource(source: ItemSource) {
    follow(this, countedItem(source), this.onItemUpdate);
    super.dataSource = source;
  }

  get cost(): Cost | null {
    const source = this.dataSource;
    return source instanceof ConsumeItem || source instanceof ForgeMaterial ? source : null;
  }

  get isMet(): boolean {
    const { cost } = this;
    return !cost || this.heldOf(cost) >= needOf(cost);
  }

  override onClick(e: PointerEvt): void {
    super.onClick(e);
    if (this.leadsOn) this.seek();
  }

  /** Does what the plus does. */
  seek(): void {
    const { cost } = this;
    if (!cost) return;
    if (this.options.onPlus) this.options.onPlus(cost);
    else ItemPathCmd.start(cost instanceof ConsumeItem ? cost.id : cost.item.templateId);
  }

  override drawName(): void {
    super.drawName();
    const { cost, cellSize } = this;
    this.tooltipDelay = this.leadsOn ? TOOLTIP_DELAY : 0;
    if (!cost) return;
    this.drawLine(cost);
    if (this.isMet) return;
    const { graphics } = this.textView;
    const plus = Math.round(cellSize * PLUS_SHARE);
    drawPicture(graphics, skinUrl('cellCover'), 0, 0, cellSize, cellSize, { alpha: 0.7 });
    drawPicture(graphics, skinUrl('plus'), cellSize - plus - 5, cellSize - plus - 5, plus, plus);
  }

  /** Whether a tap does what the plus does. Else it tells what the material is. */
  protected get leadsOn(): boolean {
    return !this.isMet;
  }

  private heldOf(cost: Cost): number {
    if (this.options.held) return this.options.held(cost);
    return cost instanceof ConsumeItem ? GameData.itemData.getItemNum(cost.id) : cost.item.num;
  }

  private drawLine(cost: Cost): void {
    const { line, dark } = this.options;
    const [held, need] = [this.heldOf(cost), needOf(cost)];
    const colors = dark ? onDark : onPaper;
    const style: TextStyle = { font: 'body', size: SIZE, bold: true, color: colors.text };
    const write = (count: number) => GameResource.getLongNumber(count, LONG_FROM);
    const own = line?.(held, need, cost) ?? null;
    const [judged, rest] = own === null ? [write(held), `/${write(need)}`] : [own, ''];
    const tell = (count: string) => TextUtil.parse(`<${held >= need ? colors.good : colors.bad}>${count}<#n>${rest}`);
    let text = tell(judged);
    if (measureRichText(text, style).width > this.cellSize + ROOM_BESIDE) {
      style.size = SMALL_SIZE;
      // What is there may be told roughly, but not what is taken.
      text = tell(judged.replace(/\.\d(?=[萬億])/g, ''));
    }
    drawRichText(this.textView.graphics, text, this.cellSize / 2, this.cellSize + LINE / 2 + 3, {
      ...style,
      align: 'center',
      valign: 'middle',
    });
  }
}

const needOf = (cost: Cost) => (cost instanceof ConsumeItem ? cost.num : cost.needNum);

function countedItem(source: ItemSource): Item | null {
  if (source instanceof ConsumeItem) return GameData.itemData.getDefaultItem(source.id);
  return source instanceof ForgeMaterial ? source.item : null;
}
