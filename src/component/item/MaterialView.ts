import { onPaper } from '@/component/layout/tokens';
import { drawRichText, measureRichText, type PointerEvt, type TextStyle } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { ConsumeItem } from '@/model/meta/item/ConsumeItem';
import type { Item } from '@/model/meta/item/Item';
import { ItemPathCmd } from '@/modules/common/commands';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from '@/utils/TextUtil';
import { ItemView } from './ItemView';
import type { ItemSource } from './shown';

const SIZE = 20;
const SMALL_SIZE = 18;
const LONG_FROM = 10_000;
/** What the numbers may take beyond the cell's own width. */
const ROOM_BESIDE = 8;
const LINE = 30;
/** So long a press asks what the material is; a tap asks for where it comes from. */
const TOOLTIP_DELAY = 320;

/** A material with how many are there and how many are needed. It follows the bag; a tap leads to its sources. */
export class MaterialView extends ItemView {
  private held: Item | null = null;

  constructor(cellSize?: number, contentSize?: number) {
    super(cellSize, contentSize);
    this.height = this.cellSize + LINE;
    this.tooltipDelay = TOOLTIP_DELAY;
  }

  override get dataSource(): ItemSource {
    return super.dataSource;
  }

  override set dataSource(cost: ItemSource) {
    this.held?.offUpdate(this, this.onItemUpdate);
    this.held = cost instanceof ConsumeItem ? GameData.itemData.getDefaultItem(cost.id) : null;
    this.held?.onUpdate(this, this.onItemUpdate);
    super.dataSource = cost;
  }

  override onClick(e: PointerEvt): void {
    super.onClick(e);
    if (this.item instanceof ConsumeItem) ItemPathCmd.start(this.item.id);
  }

  override destroy(destroyChildren?: boolean): void {
    this.held?.offUpdate(this, this.onItemUpdate);
    super.destroy(destroyChildren);
  }

  protected override drawNum(num: number): void {
    const held = this.item instanceof ConsumeItem ? GameData.itemData.getItemNum(this.item.id) : num;
    const color = held >= num ? onPaper.good : onPaper.bad;
    const style: TextStyle = { font: 'body', size: SIZE, bold: true, color: onPaper.text };
    const write = (count: number) => GameResource.getLongNumber(count, LONG_FROM);
    let text = TextUtil.parse(`<${color}>${write(held)}<#n>/${write(num)}`);
    if (measureRichText(text, style).width > this.cellSize + ROOM_BESIDE) {
      style.size = SMALL_SIZE;
      text = text.replace(/\.\d(?=[萬億])/g, '');
    }
    drawRichText(this.textView.graphics, text, this.cellSize / 2, this.cellSize + LINE / 2 + 1, {
      ...style,
      align: 'center',
      valign: 'middle',
    });
  }
}

export class MaterialView_70_64 extends MaterialView {
  constructor(cellSize = 70, contentSize = 64) {
    super(cellSize, contentSize);
  }
}
