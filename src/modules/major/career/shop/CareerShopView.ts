import { ButtonTabData, ButtonTabDataList, ShelfShopView } from '@/component';
import type { Shop } from '@/model/meta/shop/Shop';
import type { ShopGroup } from '@/model/meta/shop/ShopGroup';
import type { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { follow } from '@/model/meta/Updater';
import { CareerShopViewItem } from './CareerShopViewItem';

/** A trader of fishers, hunters or farmers, with a tab for each of his shops. */
export class CareerShopView extends ShelfShopView {
  readonly shopGroup: ShopGroup;
  readonly tabListData: ButtonTabDataList<Shop>;
  shop: Shop;

  constructor({ group, shop }: ShopGroupContext) {
    super({ title: group.getTemplate().name, card: CareerShopViewItem });
    const shops = group.getShowShopList();
    this.shopGroup = group;
    this.tabListData = new ButtonTabDataList(
      shops.map((one) => new ButtonTabData(one.getShopTypeTemplate().name, one)),
    );
    this.shop = shop ?? shops[0];
  }

  /** What the shown shop is paid with. */
  get resId(): number {
    const { resId } = this.shop.getShopTypeTemplate();
    return resId > 0 ? resId : this.shopGroup.getTemplate().resId;
  }

  override createChildren(): void {
    super.createChildren();
    this.setTabs(this.tabListData);
    this.shopGroup.onUpdate(this, this.drawDots);
    this.drawDots();
    this.setShop(this.shop);
  }

  setShop(shop: Shop): void {
    this.shop = shop;
    this.tabListData.selectByData(shop);
    this.setCurrency(this.resId);
    follow(this, shop, this.draw);
    this.setGoods(shop.getShowItemList(), true);
  }

  private draw(): void {
    this.setGoods(this.shop.getShowItemList());
  }

  private drawDots(): void {
    for (const tab of this.tabListData.itemList) tab.setTipNum(tab.data.selfTipNum);
  }
}
