import { BagGrid, writeIn } from '@/component';
import type { BagOptions } from '@/component/grid/BagGrid';
import type { Named } from '@/component/layout';
import type { Item } from '@/model/meta/item/Item';
import type { ItemPack } from '@/model/meta/item/ItemPack';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './FishPopupBagView.layout';
import { BASKET } from './fisher';

export interface FishPopupBagView extends Named<typeof layout> {}

/** The basket as it stands beside the fisher. */
export class FishPopupBagView extends AbstractPopup {
  readonly packIndexes: readonly number[] = [BASKET];
  protected packs: readonly ItemPack[] = [];
  private readonly grid: BagGrid;

  constructor(options: BagOptions<Item> = {}) {
    super(true);
    this.grid = new BagGrid({ emptyText: '魚簍還是空的', ...options });
  }

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.grid);
  }

  setData(packs: readonly ItemPack[]): void {
    this.packs = packs;
    for (const pack of packs) pack.onUpdate(this, this.refresh);
    this.refresh(true);
  }

  /** `tween`: the fish come in as a wave. */
  refresh(tween = false): void {
    const { packs } = this;
    this.grid.setData(
      packs.flatMap((pack) => pack.getItemList()),
      tween === true,
    );
    const count = packs.reduce((sum, pack) => sum + pack.itemCount, 0);
    writeIn(this.countBox, GameResource.fill('當前數量：{0}條', count), { size: 22 });
  }
}
