/*
 * Runs the pack shop of the card treasure activity. It draws the packs that are already there,
 * asks the service for them if there are none, and draws again when they arrive. A tap on a pack
 * leads to a dialog and from there to one of two ways of buying.
 */
import { askForPack } from '@/component';
import { ActivityId } from '@/conf/activity/ActivityId';
import type { FestivalGift } from '@/model/meta/festival/FestivalGift';
import { GameData } from '@/model/meta/GameData';
import { CardTreasureService } from '@/model/service/activity/draw/CardTreasureService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { ActivityScreenMediator } from '../../shared/ActivityScreenMediator';
import { priceOf } from '../../shared/FestivalGiftCard';
import type { CardTreasureGiftView } from './CardTreasureGiftView';

export class CardTreasureGiftViewMediator extends ActivityScreenMediator<CardTreasureGiftView> {
  protected override readonly activityId = ActivityId.CARD_TREASURE;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.on('E_BUY_CLICK', this, this.onBuy);
    view.draw();
    // The first opening needs the same check as a later one, so the request is made from one
    // place.
    this.onStartAgain();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CARD_TREASURE_GET_GIFT_TEMPLATE', () => this.view.draw());
  }

  /** The packs may have got lost on their way. */
  override onStartAgain(): void {
    // A list that is already filled is kept and not asked for again.
    if (!GameData.cardTreasureData.giftList.length) this.getService(CardTreasureService).getGiftTemplate();
  }

  private onBuy(gift: FestivalGift): void {
    const shopItem = gift.getTemplate();
    const ways = {
      // A pack without a shop item has nothing to charge for, so this way does nothing.
      pay: () => shopItem && this.getService(PaymentService).recharge(shopItem),
      buy: () => this.getService(CardTreasureService).buyGift(gift),
    };
    // A pack that fails its limit check gets no dialog, and so neither way can be taken.
    if (gift.checkLimitBuy()) askForPack(priceOf(gift), ways, true);
  }
}
