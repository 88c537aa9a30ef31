import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { View } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { ConsumeView } from './ConsumeView';
import { type Cost, CostCell, type CostOptions } from './CostCell';

const GAP = 32;
const PRICE_GAP = 8;

export interface CostRowOptions extends CostOptions {
  width?: number;
  /** Of a cell: 88 by default. */
  size?: number;
}

/** All that a step costs: materials side by side in the middle, and a price below them. */
export class CostRow extends View {
  readonly cells: CostCell[] = [];
  readonly consumeView: ConsumeView;
  private price: readonly ConsumeItem[] = [];

  constructor(private readonly options: CostRowOptions = {}) {
    super();
    this.consumeView = this.addChild(new ConsumeView(options.dark ? null : TextUtil.colorBrightMap));
    this.consumeView.centerX = 0;
    this.size(options.width ?? 600, 0);
  }

  /** The materials are there, and the price can be paid. */
  get isMet(): boolean {
    return !this.shortCell && this.price.every(({ id, num }) => GameData.itemData.checkItemIsEnough(id, num));
  }

  /** The first material of which too few are held. Its `seek` leads to more. */
  get shortCell(): CostCell | null {
    return this.cells.find(({ isMet }) => !isMet) ?? null;
  }

  setData(costs: readonly Cost[], price: readonly ConsumeItem[] = []): void {
    const { cells, consumeView, options, width } = this;
    const { size = 88 } = options;
    for (const cell of cells.splice(costs.length)) cell.destroy();
    while (cells.length < costs.length) cells.push(this.addChild(new CostCell(size, size - 8, options)));
    const step = Math.min(size + GAP, (width - size) / Math.max(1, costs.length - 1));
    const left = (width - size - step * (costs.length - 1)) / 2;
    cells.forEach((cell, i) => {
      cell.pos(Math.round(left + i * step), 0).dataSource = costs[i];
    });
    const foot = cells[0]?.height ?? 0;
    this.price = price;
    consumeView.setData(price);
    consumeView.y = foot && foot + PRICE_GAP;
    this.height = price.length ? consumeView.y + consumeView.height : foot;
  }
}
