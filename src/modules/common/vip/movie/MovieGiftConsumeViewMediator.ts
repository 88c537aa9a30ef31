import { Service } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameUtil } from '@/model/meta/GameUtil';
import { MovieGiftService } from '@/model/service/activity/packs/MovieGiftService';
import { SDKManager } from '@/platform/SDKManager';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { MovieGiftConsumeView } from './MovieGiftConsumeView';
import { buyInSale, SALE } from './sale';

export class MovieGiftConsumeViewMediator extends AbstractPopupMediator<MovieGiftConsumeView> {
  private readonly service = this.getService(MovieGiftService);

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.yesBtn.on('click', this, this.pay);
    view.movieBtn.on('click', this, this.watch);
  }

  private pay(): void {
    const { id, movieConsumes } = this.view.gift.getTemplate();
    this.removeMediator(this);
    if (GameUtil.checkItemConsumeList(movieConsumes, true, true)) this.service.receiveMovieGift(id, true);
  }

  private watch(): void {
    const { wait, gift } = this.view;
    if (wait) {
      TipsView.showAlert(GameResource.fill('{0}秒後可繼續觀看', Math.floor(wait / 1000)));
      return;
    }
    const { id } = gift.getTemplate();
    this.removeMediator(this);
    SDKManager.showAd({ id }, () => {
      // A sale that has begun meanwhile isn't for him. A server that can't be told so takes its price: he is asked first.
      if (SALE.isOn && !Service.takesMore) buyInSale(gift);
      else this.service.receiveMovieGift(id, false, true);
    });
  }
}
