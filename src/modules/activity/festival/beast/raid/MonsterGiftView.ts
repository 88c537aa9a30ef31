import { GameData } from '@/model/meta/GameData';
import type { Shop } from '@/model/meta/shop/Shop';
import { follow } from '@/model/meta/Updater';
import { MONSTER_CHARM } from '@/model/service/activity/MonsterService';
import { GiftShopView } from '../../../GiftShopView';
import { ShopGiftCard } from '../../../ShopGiftCard';

const ACTIVITY = 3035;
const PACKS = 161;

export class MonsterGiftViewItem extends ShopGiftCard {}

/** Packs against the beasts. Raises "E_BUY" with the good of the shop. */
export class MonsterGiftView extends GiftShopView {
  private shop: Shop | null = null;

  constructor() {
    const picture = 'ui/bg/festival/raid_gifts.jpg';
    super({ card: MonsterGiftViewItem, picture, title: '討妖禮包', mark: '妖', currency: MONSTER_CHARM });
  }

  setData(shop: Shop | null): void {
    this.shop = shop;
    follow(this, shop, this.draw);
    this.draw();
  }

  private draw(): void {
    const { todayVipLevel, todayLoginlLevel, todayOpenDay } = GameData.profile.activityData;
    const goods = this.shop?.getShowItemListBySubType(todayVipLevel, todayLoginlLevel, todayOpenDay, PACKS) ?? [];
    this.setActivity(GameData.activityData.getActivity(ACTIVITY));
    this.setGifts(goods, (a, b) => a.getTemplate().order - b.getTemplate().order || a.templateId - b.templateId);
  }
}
