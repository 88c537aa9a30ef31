import { ActivityHead, type Gift, GiftCard, GiftGrid, ListEntrance, limitText, type Price } from '@/component';
import type { Named } from '@/component/layout';
import { GameData } from '@/model/meta/GameData';
import type { Shop } from '@/model/meta/shop/Shop';
import type { ShopItem } from '@/model/meta/shop/ShopItem';
import { follow } from '@/model/meta/Updater';
import { MONSTER_DART } from '@/model/service/activity/MonsterService';
import { AbstractFullPopup } from '@/view';
import type layout from './MonsterGiftView.layout';

const ACTIVITY = 3035;
const PACKS = 161;

export const priceOf = (good: ShopItem): Price =>
  good.getTemplate().getPayItemTemplate() ?? good.getTemplate().consumeItem;

/** Raises "E_BUY" with the good of the shop. */
export class MonsterGiftViewItem extends GiftCard<ShopItem> {
  protected describe(good: ShopItem): Gift {
    const { desc: title, otherAwards: awards, limitBuy, limitType } = good.getTemplate();
    return {
      ...{ title, awards, price: priceOf(good), soldOut: !good.checkLimitBuy() },
      limit: limitText(limitType, limitBuy - good.realBought, limitBuy),
    };
  }
}

export interface MonsterGiftView extends Named<typeof layout> {}

/** Packs against the beasts. Those that can be bought come first. */
export class MonsterGiftView extends AbstractFullPopup {
  private readonly grid = new GiftGrid(MonsterGiftViewItem);
  private shop: Shop | null = null;

  override createChildren(): void {
    super.createChildren();
    const look = { picture: 'ui/bg/festival/raid_gifts.jpg', title: '討妖禮包', mark: '妖', currency: MONSTER_DART };
    const activity = GameData.activityData.getActivity(ACTIVITY);
    this.headBox.addChild(new ActivityHead(look)).setTime(activity?.isRunning() ? activity.stopTime : 0);
    this.itemList.addChild(this.grid);
    new ListEntrance(this.grid, 'slide');
  }

  setData(shop: Shop | null): void {
    this.shop = shop;
    follow(this, shop, this.draw);
    this.draw();
  }

  private draw(): void {
    const { todayVipLevel, todayLoginlLevel, todayOpenDay } = GameData.profile.activityData;
    const goods =
      this.shop
        ?.getShowItemListBySubType(todayVipLevel, todayLoginlLevel, todayOpenDay, PACKS)
        .sort(
          (a, b) =>
            Number(b.checkLimitBuy()) - Number(a.checkLimitBuy()) ||
            a.getTemplate().order - b.getTemplate().order ||
            a.templateId - b.templateId,
        ) ?? [];
    this.grid.array = goods;
    this.nothingView.visible = !goods.length;
  }
}
