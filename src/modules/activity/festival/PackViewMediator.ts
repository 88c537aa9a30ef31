import { askForPack } from '@/component';
import type { FestivalGift } from '@/model/meta/festival/FestivalGift';
import { FestivalPackService } from '@/model/service/activity/festival/FestivalPackService';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { AbstractPopupMediator } from '@/view';
import { priceOf } from '../shared/FestivalGiftCard';
import type { PackView } from './PackView';

/** Drives a page of packs. Those that cost money are paid for, all others are bought of the festival. */
export class PackViewMediator extends AbstractPopupMediator<PackView> {
  private readonly shop = this.getService(FestivalPackService);

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_BUY_CLICK', this, this.onBuyClick);
    this.shop.checkTips();
    this.showPacks();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('FESTIVAL_PACKS', ({ data }) => data === this.view.packs && this.view.showPacks());
  }

  /** The packs may have got lost on their way. */
  override onStartAgain(): void {
    this.showPacks();
  }

  private showPacks(): void {
    const { view } = this;
    if (view.packs.list.length) view.showPacks();
    else this.shop.getPacks(view.packs);
  }

  private onBuyClick(gift: FestivalGift): void {
    askForPack(priceOf(gift), {
      pay: () => this.getService(PaymentService).recharge(gift.getTemplate()),
      buy: () => this.shop.buyPack(this.view.packs, gift),
    });
  }
}
