import { dressTitle, type PickEntry, PickGrid, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './CareerSellView.layout';

/** What a career sells, and to whom. */
export interface CareerSale {
  title: string;
  /** The trader's picture and what he says. */
  picture: string;
  words: string;
  pack: number;
  coin: number;
  priceOf(item: Item): number;
  /** What lies in the same pack and isn't for sale. */
  keeps?(item: Item): boolean;
  /** For who has nothing to sell. */
  nothing: string;
  /** Leads to where more of it is to be had. */
  path: { label: string; feature: number };
}

export interface CareerSellView extends Named<typeof layout> {}

/** The player picks what goes to the trader, and sees what it brings. What a quest asks for stays with him. */
export class CareerSellView extends AbstractPopup {
  private readonly grid = new PickGrid({ notes: true, emptyText: '這裡沒有可以賣的' });

  constructor(readonly sale: CareerSale) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { sale, grid } = this;
    dressTitle(this, sale.title);
    this.traderImg.skin = AssetsUtil.getUIBgUrl(sale.picture);
    writeIn(this.wordsBox, sale.words, { size: 25, bold: true });
    this.pathBtn.label = sale.path.label;
    this.gridBox.addChild(grid);
    grid.on('PICK_CHANGE', this, this.draw);
    this.allBox.clickHandler = () => this.selectAll(this.allBox.selected);
    GameData.itemData.getItemPack(sale.pack).onUpdate(this, this.refill);
    this.refill(true);
  }

  get sellItemList(): Item[] {
    return this.grid.pickedItems;
  }

  selectAll(on: boolean): void {
    if (!this.goods.length) TipsView.showAlert(this.sale.nothing);
    this.grid.pickAll(undefined, on);
    this.draw();
  }

  private get goods(): Item[] {
    const { pack, keeps } = this.sale;
    return GameData.itemData
      .getItemPack(pack)
      .getItemList()
      .filter((item) => !keeps?.(item));
  }

  private refill(anew = false): void {
    const { sale, grid, goods } = this;
    const entries = goods.map((item): PickEntry => {
      return { key: item.id, item, note: `${sale.priceOf(item)}`, barred: item.isQuestsItem };
    });
    grid.setData(entries, anew === true);
    this.draw();
  }

  private draw(): void {
    const { sale, sellItemList: items, grid } = this;
    const sum = items.reduce((coins, item) => coins + sale.priceOf(item), 0);
    this.allBox.selected = grid.areAllPicked();
    this.countLabel.text = GameResource.fill('已選{0}', items.length);
    const price = `${TextUtil.createItemImageText(sale.coin)}<#o>${sum}<#n>`;
    writeIn(this.sumBox, GameResource.fill('可獲得：{0}', price), { size: 26, align: 'center' });
  }
}
