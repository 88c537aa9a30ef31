import { ButtonTabData, ButtonTabDataList, fillParent, ListEntrance, ShelfShopView, writeIn } from '@/component';
import { onPaper } from '@/component/layout/tokens';
import { GameConfig } from '@/conf/GameConfig';
import type { Shop } from '@/model/meta/shop/Shop';
import type { ShopGroup } from '@/model/meta/shop/ShopGroup';
import type { ShopGroupContext } from '@/model/meta/shop/ShopGroupContext';
import { follow } from '@/model/meta/Updater';
import { GameResource } from '@/utils/GameResource';
import { ShopGroupViewItem } from './ShopGroupViewItem';

/** Room for the market's question mark. */
const GREETING_X = 96;

/** The stall of one group: a tab for each of its shops, and the goods of the chosen one. */
export class ShopGroupView extends ShelfShopView {
  readonly shopGroup: ShopGroup;
  readonly tabListData: ButtonTabDataList<Shop>;
  shop: Shop | null;

  private readonly entrance = new ListEntrance(this.shelves, 'wave');

  constructor({ group, shop }: ShopGroupContext) {
    super({ title: group.getTemplate().name, card: ShopGroupViewItem, perShelf: 4 }, false);
    const shops = group.getShowShopList();
    this.shopGroup = group;
    this.tabListData = new ButtonTabDataList(
      shops.map((one) => new ButtonTabData(one.getShopTypeTemplate().name, one)),
    );
    this.shop = shop?.isOpen() ? shop : (shops.find((one) => one.isOpen()) ?? null);
  }

  /** The item that this shop's goods are paid with. */
  get resId(): number {
    const own = this.shop?.getShopTypeTemplate().resId ?? 0;
    return own > 0 ? own : this.shopGroup.getTemplate().resId;
  }

  override createChildren(): void {
    super.createChildren();
    this.closeBtn.visible = false;
    this.timeBox.size(340, this.timeBox.height).x = GREETING_X;
    fillParent(this);
    this.setTabs(this.tabListData);
    this.shopGroup.onUpdate(this, this.drawDots);
    this.drawDots();
    this.setShop(this.shop);
  }

  /** It stands where the market puts it. */
  override layout(): void {
    this.show();
  }

  setShop(shop: Shop | null): void {
    this.shop = shop;
    if (shop) this.tabListData.selectByData(shop);
    this.setCurrency(this.resId);
    const currency = GameConfig.getItemTemplate(this.resId)?.name ?? '';
    const greeting = GameResource.fill('客官請便，本店收<#c>{0}<#n>', currency);
    writeIn(this.timeBox, greeting, { color: onPaper.soft });
    follow(this, shop, this.drawGoods);
    this.drawGoods();
    this.shelves.scrollTo(0);
    this.entrance.replay();
  }

  private drawGoods(): void {
    this.setGoods(this.shop?.getShowItemList() ?? []);
  }

  private drawDots(): void {
    for (const tab of this.tabListData.itemList) tab.setTipNum(tab.data.showEnterRed() ? 1 : 0);
  }
}
