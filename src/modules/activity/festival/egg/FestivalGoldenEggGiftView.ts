import { ActivityId } from '@/conf/activity/ActivityId';
import { GoldenEggStage } from '@/model/meta/festival/GoldenEgg';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { GiftShopView } from '../../shared/GiftShopView';
import { FestivalGiftItemView } from '../PackView';

/** The packs with hammers. Raises "E_BUY_CLICK" with the pack. */
export class FestivalGoldenEggGiftView extends GiftShopView {
  constructor() {
    super({
      card: FestivalGiftItemView,
      picture: 'ui/bg/festival/gifts.jpg',
      title: '金蛋禮包',
      mark: '蛋',
      currency: GoldenEggStage.HAMMER,
    });
  }

  override createChildren(): void {
    super.createChildren();
    this.setActivity(GameData.activityData.getActivity(ActivityId.FESTIVAL_EGG));
    follow(this, GameData.festivalData.eggGifts, this.draw);
    this.draw();
  }

  private draw(): void {
    this.setGifts(GameData.festivalData.eggGifts.list, (a, b) => a.order - b.order || a.id - b.id);
  }
}
