import { BagGrid, ItemView } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { AbstractPopup } from '@/view';
import type layout from './DevilStoneSelectView.layout';

/** A stone with the head of whoever wears it. */
class DevilStoneSelectViewItem extends ItemView {
  override showHead = true;

  constructor() {
    super(104, 96);
  }
}

const levelOf = (item: Item) => item.getDevilStoneTemplate()?.level ?? 0;

export interface DevilStoneSelectView extends Named<typeof layout> {}

/** All stones that the forge can make into better ones, also those that somebody wears. */
export class DevilStoneSelectView extends AbstractPopup {
  private readonly grid = new BagGrid<Item>({
    cell: DevilStoneSelectViewItem,
    names: true,
    emptyText: '沒有可以合成的魄晶',
    redDot: (item) => item.devilStoneForge,
  });

  constructor() {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.grid);
    const stones = GameData.itemData
      .getDevilStoneList()
      .filter(({ templateId }) => GameConfig.getDevilStoneForgeTemplate(templateId));
    stones.sort(
      (a, b) =>
        Number(b.devilStoneForge) - Number(a.devilStoneForge) ||
        Number(b.pos > 0) - Number(a.pos > 0) ||
        levelOf(b) - levelOf(a) ||
        a.template.category - b.template.category,
    );
    this.grid.setData(stones, true);
  }
}
