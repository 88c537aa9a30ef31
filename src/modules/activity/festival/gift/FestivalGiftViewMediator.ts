/*
 * Supplies PackViewMediator with the parts that belong to the festival's gifts: the list, the
 * notice that goes with it, and the service calls to ask, to buy and to check the tip.
 */
import type { FestivalGift } from '@/model/meta/festival/FestivalGift';
import { GameData } from '@/model/meta/GameData';
import { PackViewMediator } from '../PackViewMediator';

export class FestivalGiftViewMediator extends PackViewMediator {
  protected readonly listNotice = 'FESTIVAL_GET_GIFT_TEMPLATE';

  protected get gifts() {
    return GameData.profile.festivalData.giftList;
  }

  protected checkTip() {
    this.festival.checkFestivalGift();
  }

  protected askForPacks() {
    this.festival.getGiftTemplate();
  }

  protected buy(gift: FestivalGift) {
    this.festival.buyGift(gift);
  }
}
