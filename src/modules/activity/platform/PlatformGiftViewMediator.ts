import { GameData } from '@/model/meta/GameData';
import { GiftService } from '@/model/service/common/shop/GiftService';
import { AbstractPopupMediator } from '@/view';
import type { PlatformGiftView } from './PlatformGiftView';

/** Drives the screen of a gift that the gift service keeps. */
export abstract class PlatformGiftViewMediator extends AbstractPopupMediator<PlatformGiftView> {
  /** After the player's id: he has looked at the gift today. */
  protected abstract readonly tipKey: string;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    const service = this.getService(GiftService);
    view.receiveBtn.on('click', null, () => this.receive(service));
    view.setData(GameData.giftData);
    this.endReminder(GameData.profile.id + this.tipKey, () => this.checkTip(service));
  }

  protected abstract receive(service: GiftService): void;

  protected abstract checkTip(service: GiftService): void;
}
