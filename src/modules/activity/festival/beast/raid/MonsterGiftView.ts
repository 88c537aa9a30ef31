import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import type { Shop } from '@/model/meta/shop/Shop';
import { MONSTER_CHARM } from '@/model/service/activity/festival/MonsterService';
import { ShopGiftCard } from '../../../shared/ShopGiftCard';
import { ShopGiftsView } from '../../../shared/ShopGiftsView';

const PACKS = 161;

export class MonsterGiftViewItem extends ShopGiftCard {}

/** Packs against the beasts. Raises "E_BUY" with the good of the shop. */
export class MonsterGiftView extends ShopGiftsView {
  constructor() {
    const picture = 'ui/bg/festival/raid_gifts.jpg';
    super(ActivityId.MONSTER, {
      card: MonsterGiftViewItem,
      picture,
      title: '討妖禮包',
      mark: '妖',
      currency: MONSTER_CHARM,
    });
  }

  protected goodsOf(shop: Shop) {
    const { vip, level, openDay } = GameData.profile.activityData.today;
    return shop.getShowItemListBySubType(vip, level, openDay, PACKS);
  }
}
