import { BagGrid, showRedDot } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { AbstractPopup } from '@/view';
import type layout from './FoodBoxView.layout';

/** What was cooked, the best first. */
export const cookedIn = (pack: number, category: number): Item[] =>
  GameData.itemData
    .getItemPack(pack)
    .getItemListByCategory(category)
    .sort((a, b) => b.getTemplate().color - a.getTemplate().color || b.templateId - a.templateId);

/** The names of dishes are long. */
const COLUMNS = 4;

export interface FoodBoxView extends Named<typeof layout> {}

/** What the player has cooked, on its way to somebody. */
export abstract class FoodBoxView extends AbstractPopup {
  constructor(
    private readonly items: readonly Item[],
    private readonly emptyText: string,
  ) {
    super();
  }

  protected abstract get isAwaited(): boolean;

  override createChildren(): void {
    super.createChildren();
    const grid = this.gridBox.addChild(
      new BagGrid({ emptyText: this.emptyText, names: true, columns: COLUMNS, tooltips: 'tap' }),
    );
    grid.setData(this.items, true);
    showRedDot(this.sendBtn, this.isAwaited);
  }
}
