import { BagGrid, CurrencyView } from '@/component';
import type { Named } from '@/component/layout';
import { STONE_AURA } from '@/conf/goods';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { AbstractFullPopup } from '@/view';
import type layout from './DevilStoneBagView.layout';

/** Fragments of stones may lie beside them, or among the props. */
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
    const [stones, props] = GameData.itemData.getItemPacks([STONES, PROPS]).map((pack) => pack.getItemList());
    const isFragment = ({ template }: Item) => template.category === FRAGMENT;
    const items = [...stones, ...props.filter(isFragment)];
    const fragmentsFirst = (a: Item, b: Item) => Number(isFragment(b)) - Number(isFragment(a));
    this.grid.setData(
      items.sort((a, b) => fragmentsFirst(a, b) || b.getFc() - a.getFc()),
      anew,
    );
  }
}
