import { gold, lacquer, onPaper } from '@/component/layout/tokens';
import { AwardItem } from '@/conf/item/AwardItem';
import { drawPicture, measureTextWidth } from '@/engine';
import { AssetsUtil } from '@/media/AssetsUtil';
import { WarriorEquip } from '@/model/meta/gear/WarriorEquip';
import { GameResource } from '@/utils/GameResource';
import { ItemView } from './ItemView';
import { bareName, templateOf } from './shown';

const NAME_SIZE = 20;
const SMALL_NAME_SIZE = 18;
const LINE = 28;

/** An item with lines of text below its cell, which stand on paper. */
abstract class CaptionedItemView extends ItemView {
  /** How many lines there is room for. */
  protected static readonly lines: number = 1;

  constructor(cellSize?: number, contentSize?: number) {
    super(cellSize, contentSize);
    this.height = this.cellSize + LINE * (this.constructor as typeof CaptionedItemView).lines;
  }

  /** A line that is too long for the cell's column gets smaller, then loses the kind before a name, and then its end. */
  protected drawLine(text: string, line: number, color: string): void {
    const room = this.cellSize + 12;
    let size = this.cellSize < 80 ? SMALL_NAME_SIZE : NAME_SIZE;
    if (measureTextWidth(text, size, 'body', true) > room) size = SMALL_NAME_SIZE;
    if (measureTextWidth(text, size, 'body', true) > room) text = bareName(text);
    const short = GameResource.getShortStr(text, Math.floor(room / size));
    const fitting = measureTextWidth(text, size, 'body', true) > room ? short : text;
    this.textView.graphics.fillText(fitting, this.cellSize / 2, this.cellSize + LINE * (line + 0.5) + 2, {
      font: 'body',
      size,
      bold: true,
      color,
      align: 'center',
      valign: 'middle',
    });
  }

  protected drawItemName(): void {
    const template = templateOf(this.item);
    if (template) this.drawLine(template.name, 0, template.getHexColorInBright());
  }
}

/** With the name below the cell. */
export class ItemViewWithNameV_88_80 extends CaptionedItemView {
  override drawName(): void {
    super.drawName();
    this.drawItemName();
  }
}

export class ItemViewWithNameV_104_96 extends ItemViewWithNameV_88_80 {
  constructor(cellSize = 104, contentSize = 96) {
    super(cellSize, contentSize);
  }
}

/** With name and count below the cell. */
export class ItemViewWithNameNumV_88_80 extends CaptionedItemView {
  protected static override readonly lines: number = 2;

  override drawName(): void {
    super.drawName();
    this.drawItemName();
  }

  protected override drawNum(num: number | string): void {
    const text = typeof num === 'number' ? `x${GameResource.getLongNumber(num)}` : num;
    this.drawLine(text, 1, onPaper.soft);
  }
}

/** With the chance to get it, where one is told. */
export class ItemViewWithRateV_88_80 extends CaptionedItemView {
  override drawName(): void {
    super.drawName();
    const { item } = this;
    if (item instanceof AwardItem && item.rate > 0) this.drawLine(`${item.rate}%`, 0, onPaper.number);
  }
}

export class ItemViewWithRateV_70_64 extends ItemViewWithRateV_88_80 {
  constructor(cellSize = 70, contentSize = 64) {
    super(cellSize, contentSize);
  }
}

/** Gear with the hole for a devil stone, which a worn piece has: with its stone, or open and empty. */
export class ItemViewWithHole_88_80 extends ItemView {
  override drawName(): void {
    super.drawName();
    const { dataSource: slot, cellSize } = this;
    if (!(slot instanceof WarriorEquip) || !slot.item) return;
    const hole = slot.warrior.gear.devilStoneList[slot.warrior.gear.equipList.indexOf(slot)];
    if (!hole?.isOpen()) return;
    const radius = Math.round(cellSize * (hole.item ? 0.16 : 0.1));
    const [x, y] = [8 + radius, cellSize - 9 - radius];
    const { graphics } = this.textView;
    graphics.drawCircle(x, y, radius, lacquer[500], gold[300], 2.5);
    if (!hole.item) graphics.drawCircle(x, y, radius * 0.4, gold[500]);
    else
      drawPicture(
        graphics,
        AssetsUtil.getItemUrl(hole.item.templateId),
        x - radius,
        y - radius,
        2 * radius,
        2 * radius,
      );
  }
}

export class ItemViewWithHole_104_96 extends ItemViewWithHole_88_80 {
  constructor(cellSize = 104, contentSize = 96) {
    super(cellSize, contentSize);
  }
}
