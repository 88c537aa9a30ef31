import { FeatureId } from '@/conf/feature/FeatureId';
import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AbstractPopupMediator } from '@/view';
import { cookedIn, FoodBoxView } from '../kitchen/FoodBoxView';

/** All dishes, in the order of food boxes. */
export const dishes = () => cookedIn(23, 2203);

export class FestivalSupplementBagView extends FoodBoxView {
  constructor() {
    super(dishes(), '食盒裡還沒有菜肴');
  }

  protected get isAwaited(): boolean {
    return dishes().length > 0 && GameData.profile.getCd(CounterId.KITCHEN_GIFTS).getValue() > 0;
  }
}

export class FestivalSupplementBagViewMediator extends AbstractPopupMediator<FestivalSupplementBagView> {
  override onRegister(): void {
    super.onRegister();
    this.view.sendBtn.on('click', this, () => this.getService(FeatureService).openFeature(FeatureId.FAVOR));
  }
}
