import { MovieGiftCountTemplate } from '@/conf/activity/MovieGiftCountTemplate';
import { GameData } from '@/model/meta/GameData';
import type { MovieGift } from '@/model/meta/shop/MovieGift';
import { MovieGiftService } from '@/model/service/activity/packs/MovieGiftService';
import { AbstractPopupMediator } from '@/view';
import { MovieGiftConsumeCmd } from '../../commands';
import type { MovieGiftView } from './MovieGiftView';
import { buyInSale, SALE } from './sale';

export class MovieGiftViewMediator extends AbstractPopupMediator<MovieGiftView> {
  private readonly service = this.getService(MovieGiftService);

  override onRegister(): void {
    const { view } = this;
    view.on('E_BUY', this, this.onBuy);
    view.setData(GameData.giftData);
    view.countBtn.on('click', this, this.onCount);
    this.endReminder('LOCAL_MOVIE_GIFT_TIP', () => this.service.checkTip());
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    for (const change of ['MOVIE_GIFT_REFRESH', 'PROFILE_LEVEL_UP', 'ACTIVITY_START', 'ACTIVITY_STOP'] as const) {
      this.onNotify(change, this.redraw);
    }
  }

  override onReconnected(): void {
    this.redraw();
  }

  private redraw(): void {
    GameData.giftData.update();
  }

  private onBuy(gift: MovieGift): void {
    if (SALE.isOn) buyInSale(gift);
    else MovieGiftConsumeCmd.start(gift);
  }

  private onCount(): void {
    const award = MovieGiftCountTemplate.getTemplate(GameData.profile.level);
    if (award) this.service.onReceiveCount(award.id);
  }
}
