import { BagGrid, FilterRow, WeaponItemView_104_96 } from '@/component';
import type { Named } from '@/component/layout';
import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { View } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { BAG_LIMIT, bestFirst, PACK, QUALITIES } from '../weapons';
import type layout from './WarriorWeaponBagView.layout';

export interface WarriorWeaponBagView extends Named<typeof layout> {}

/** All of the player's weapons, the worn ones too. */
export class WarriorWeaponBagView extends View {
  private readonly pack = GameData.itemData.getItemPack(PACK);
  private readonly qualities = FilterRow.ofQualities(QUALITIES);
  private readonly grid = new BagGrid<Item>({
    cell: WeaponItemView_104_96,
    names: true,
    emptyText: '還沒有神兵，去打造一把吧',
    redDot: ({ template }) => template.available,
  });

  override createChildren(): void {
    this.createView('WarriorWeaponBagView');
    this.filterBox.addChild(this.qualities).on('E_SELECT', this, () => this.fill(true));
    this.gridBox.addChild(this.grid);
    this.pack.onUpdate(this, () => this.callLater(this, this.fill));
    this.fill(true);
  }

  /** `anew`: from the top, as a wave. */
  private fill(anew = false): void {
    const items = this.pack.getItemList();
    this.grid.setCapacity(items.length, ConstantTemplate.getIntValue(BAG_LIMIT));
    this.grid.setData(items.filter(({ template }) => this.qualities.passes(template.color)).sort(bestFirst), anew);
  }
}
