import { BagGrid, CurrencyView } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { AbstractFullPopup } from '@/view';
import type layout from './DevilStoneBagView.layout';

const STONE_AURA = 10100071;
/** Fragments of stones lie among the props. */
const [STONES, PROPS, FRAGMENT] = [9, 2, 709];

export interface DevilStoneBagView extends Named<typeof layout> {}

/** The stones that nobody wears, and the fragments of others. */
export class DevilStoneBagView extends AbstractFullPopup {
  private readonly grid = new BagGrid<Item>({
    names: true,
    emptyText: '魄晶囊空空如也，去幻境裡找找吧',
    redDot: (item) => item.isShowTip(),
  });

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.grid);
    this.goodsBox.addChild(new CurrencyView()).itemId = STONE_AURA;
    for (const pack of GameData.itemData.getItemPacks([STONES, PROPS])) {
      pack.onUpdate(this, () => this.callLater(this, this.fill));
    }
    this.fill(true);
  }

  private fill(anew = false): void {
    const { itemData } = GameData;
    const fragments = itemData
      .getItemPack(PROPS)
      .getItemList()
      .filter(({ template }) => template.category === FRAGMENT);
    const stones = itemData.getItemPack(STONES).getItemList();
    this.grid.setData([...fragments, ...stones.sort((a, b) => b.getFc() - a.getFc())], anew);
  }
}
