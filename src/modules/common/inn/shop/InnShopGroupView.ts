/*
 * Shows the shelves of one shop at a time out of the inn's group, with a tab for each shop the
 * group lists as shown. setShop does the switching: it sets the shop first, and the currency,
 * goods and countdown that follow are read from it. Updates of the group rebuild the tabs, and
 * those of the shop redraw the goods. Two functions outside the class work out the refresh time
 * and the good a guide points to.
 */
import { ButtonTabData, ButtonTabDataList, cellOf, ShelfShopView } from '@/component';
import { GuideView } from '@/core/ui';
import type { Rect, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import type { Shop } from '@/model/meta/shop/Shop';
import { follow } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import { HOUR } from '@/utils/spans';
import type { GuideClient } from '@/view/GuideClient';
import { InnShopGroupViewItem } from './InnShopGroupViewItem';

const INN_SHOPS = 6;
const MERCHANT_SHOP = 601;

const [GUIDE_TO_MERCHANT, GUIDE_BUY] = [1005001, 1005002];

/** When a shop gets new goods next: the merchant's at 10:00 and 20:00, the others at midnight. */
export function nextRefreshTime(type: number, now: number): number {
  // 34 is 10:00 of the next day: at 21:00 both 10 and 20 have passed, so 34 is found and the
  // result is tomorrow's 10:00.
  const hours = type === MERCHANT_SHOP ? [10, 20, 34] : [24];
  return DateUtil.getDailyZero(now) + hours.find((hour) => hour * HOUR >= DateUtil.getDailyTime(now))! * HOUR;
}

/** The good that the main quest has sent the player here for; 0: none. */
export function guidedGood(): number {
  const quest = GameData.questsData.majorQuests?.getTemplate();
  const isGuided =
    GuideView.pathGuideTemplateId === GUIDE_TO_MERCHANT && quest?.needType.toLowerCase() === 'magicshopnpc';
  return isGuided ? (quest.getNeedIds()[0] ?? 0) : 0;
}

/** The inn's shops, one a tab. Raises "E_REFRESH" when the time of the next goods has come. */
export class InnShopGroupView extends ShelfShopView implements GuideClient {
  readonly group = GameData.shopData.shopGroupMap[INN_SHOPS];
  shop: Shop;
  tabListData = new ButtonTabDataList<Shop>([]);

  /** `type`: the shop to show first; 0: the merchant's. */
  constructor(type: number) {
    super({ title: '客棧商店', card: InnShopGroupViewItem });
    // A type the group doesn't know falls back to its first shop.
    this.shop = this.group.shopMap[type || (GameData.innData.innMagicShop?.type ?? 0)] ?? this.group.shopList[0];
  }

  /** What the shown shop is paid with. */
  get resId(): number {
    const { resId } = this.shop.getShopTypeTemplate();
    // A shop without a currency of its own takes the group's.
    return resId > 0 ? resId : this.group.getTemplate().resId;
  }

  override createChildren(): void {
    super.createChildren();
    this.group.onUpdate(this, this.onShopGroupUpdate);
    this.onShopGroupUpdate();
    this.setShop(this.shop);
  }

  setShop(shop: Shop): void {
    this.shop = shop;
    follow(this, shop, this.draw);
    this.tabListData.selectByData(shop);
    this.setCurrency(this.resId);
    this.setGoods(shop.getShowItemList(0, false), true);
    this.onTime();
  }

  getGuideList(): number[] {
    return [GUIDE_BUY];
  }

  getGuideTarget(): Sprite | null {
    const wanted = guidedGood();
    return cellOf(this.shelves, InnShopGroupViewItem, (good) => good?.templateId === wanted)?.button ?? null;
  }

  getGuideRect(): Rect | null {
    return null;
  }

  private draw(): void {
    this.setGoods(this.shop.getShowItemList(0, false));
  }

  private onShopGroupUpdate(): void {
    const tabs = this.group.getShowShopList().map((shop) => new ButtonTabData(shop.getShopTypeTemplate().name, shop));
    this.tabListData = new ButtonTabDataList(tabs);
    // The list is new, so the shown shop has to be selected again.
    this.tabListData.selectByData(this.shop);
    this.setTabs(this.tabListData);
  }

  private onTime(): void {
    const end = () => {
      // Starts the next countdown itself, so the clock goes on without waiting for an answer to
      // the event.
      this.onTime();
      this.event('E_REFRESH');
    };
    this.setTime(nextRefreshTime(this.shop.type, DateUtil.now()), { end });
  }
}
