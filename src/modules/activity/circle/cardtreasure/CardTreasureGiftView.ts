/*
 * Fills the shared gift shop with the packs of the card treasure activity, showing the currency
 * they are about.
 */
import { ActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { FestivalGiftCard } from '../../shared/FestivalGiftCard';
import { GiftShopView } from '../../shared/GiftShopView';

/** The packs with what turns the tower's cards. Raises "E_BUY_CLICK" with the pack. */
export class CardTreasureGiftView extends GiftShopView {
  constructor() {
    super({
      card: FestivalGiftCard,
      picture: 'ui/bg/circle/card_tower.jpg',
      title: '翻樓禮包',
      mark: '時',
      currency: GameData.cardTreasureData.treasureConsume,
    });
  }

  /**
   * Packs go by order, then by id: order 1 with id 9 comes before order 2 with id 3.
   */
  draw(): void {
    this.setActivity(GameData.activityData.getActivity(ActivityId.CARD_TREASURE));
    this.setGifts(GameData.cardTreasureData.giftList, (a, b) => a.order - b.order || a.id - b.id);
  }
}
