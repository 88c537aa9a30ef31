import { AreaActivityId } from '@/conf/activity/ActivityId';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import type { FishContestBagView } from './FishContestBagView';

export class FishContestBagViewMediator extends AbstractPopupMediator<FishContestBagView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.setData(GameData.itemData.getItemPacks(view.packIndexes));
  }

  override listNotify(): void {
    super.listNotify();
    // The result of the round tells the whole catch. Whoever loses his team leaves the water.
    for (const over of ['FISH_CONTEST_END', 'FISH_CONTEST_EXIT'] as const) {
      this.onNotify(over, () => this.removeMediator(this));
    }
    this.onNotify(
      'AREA_ACTIVITY_STOP',
      ({ data }) => data.id === AreaActivityId.FISH_CONTEST && this.removeMediator(this),
    );
  }
}
