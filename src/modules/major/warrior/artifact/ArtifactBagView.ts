import { BagGrid, CurrencyView } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { ARTIFACT_MATERIAL } from '@/model/service/common/artifact/ArtifactService';
import { AbstractFullPopup } from '@/view';
import type layout from './ArtifactBagView.layout';

const BAG = 14;

export interface ArtifactBagView extends Named<typeof layout> {}

/** The artifacts that the protagonist doesn't wear. */
export class ArtifactBagView extends AbstractFullPopup {
  private readonly grid = new BagGrid<Item>({ names: true, emptyText: '仙器囊空空如也，去討伐妖王吧' });
  private readonly pack = GameData.itemData.getItemPack(BAG);

  override createChildren(): void {
    super.createChildren();
    this.gridBox.addChild(this.grid);
    this.goodsBox.addChild(new CurrencyView()).itemId = ARTIFACT_MATERIAL;
    this.pack.onUpdate(this, () => this.callLater(this, this.fill));
    this.fill(true);
  }

  private fill(anew = false): void {
    this.grid.setData(
      this.pack.getItemList().sort((a, b) => b.getFc() - a.getFc()),
      anew,
    );
  }
}
