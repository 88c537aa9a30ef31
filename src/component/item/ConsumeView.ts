import type { ConsumeItem } from '@/conf/item/ConsumeItem';
import { HBox } from '@/engine';
import type { ColorMap } from '@/media/TextUtil';
import { ItemContext } from './ItemContext';
import { ItemViewWithTex } from './ItemViewWithTex';

const GAP = 20;

/** What something costs, in a line: each cost in red that the player can't pay. */
export class ConsumeView extends HBox {
  private readonly context: ItemContext;

  /** `color`: of the costs that can be paid. `showNeed`: each beside what the player holds. */
  constructor(colorMap: ColorMap | null = null, color = '', showNeed = false) {
    super();
    this.context = new ItemContext({ colorMap, enoughColor: color, showNeed });
    this.space = GAP;
    this.align = 'middle';
  }

  setData(costs: readonly ConsumeItem[] | null): void {
    for (const child of [...this.children]) child.destroy();
    for (const cost of costs ?? []) this.addChild(new ItemViewWithTex(this.context)).dataSource = cost;
    this.refresh();
  }
}
