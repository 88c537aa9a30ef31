import { askForOne } from '@/component';
import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { MovieGift } from '@/model/meta/shop/MovieGift';
import { MovieGiftService } from '@/model/service/activity/packs/MovieGiftService';

/** The event during which gifts cost goods in place of a video. */
export const SALE = {
  activityId: 3011,
  get isOn(): boolean {
    return GameData.activityData.isActivityRunning(SALE.activityId);
  },
};

export function buyInSale(gift: MovieGift): void {
  const { id, consumes } = gift.getTemplate();
  if (!GameUtil.checkItemConsumeList(consumes, true)) return;
  askForOne(consumes, () => Facade.getService(MovieGiftService).receiveMovieGift(id, false));
}
