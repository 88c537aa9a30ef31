import { askForPack } from '@/component';
import type { NoticeOf } from '@/core/mvc';
import type { FestivalGift } from '@/model/meta/festival/FestivalGift';
import { GameData } from '@/model/meta/GameData';
import { FestivalService } from '@/model/service/activity/FestivalService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { AbstractPopupMediator } from '@/view';
import { priceOf } from '../FestivalGiftCard';
import type { PackView } from './PackView';

/** Drives a page of packs. Those that cost money are paid for, all others are bought of the festival. */
export abstract class PackViewMediator extends AbstractPopupMediator<PackView> {
  /** Raised when the packs have come. */
  protected abstract readonly listNotice: NoticeOf;
  protected readonly festival = this.getService(FestivalService);

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_BUY_CLICK', this, this.onBuyClick);
    this.checkTip();
    this.showPacks();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify(this.listNotice, () => this.view.setData(GameData.profile.festivalData));
  }

  /** The packs may have got lost on their way. */
  override onStartAgain(): void {
    this.showPacks();
  }

  protected abstract get gifts(): FestivalGift[];
  protected abstract checkTip(): void;
  protected abstract askForPacks(): void;
  protected abstract buy(gift: FestivalGift): void;

  private showPacks(): void {
    if (this.gifts.length) this.view.setData(GameData.profile.festivalData);
    else this.askForPacks();
  }

  private onBuyClick(gift: FestivalGift): void {
    askForPack(priceOf(gift), {
      pay: () => this.getService(ProfileService).recharge(gift.getTemplate()),
      buy: () => this.buy(gift),
    });
  }
}
