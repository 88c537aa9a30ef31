import { GameData } from '@/model/meta/GameData';
import { DUMPLING_KIND, DUMPLING_PACK } from '@/model/service/activity/festival/FestivalDumplingService';
import { AbstractPopupMediator } from '@/view';
import { cookedIn, FoodBoxView } from '../kitchen/FoodBoxView';
import { goServe } from './goServe';

export class FestivalDumplingBagView extends FoodBoxView {
  constructor() {
    super(cookedIn(DUMPLING_PACK, DUMPLING_KIND), '食盒裡還沒有餃子');
  }

  protected get isAwaited(): boolean {
    return GameData.festivalData.dumplings.hasFestivalDumplingNpc();
  }
}

export class FestivalDumplingBagViewMediator extends AbstractPopupMediator<FestivalDumplingBagView> {
  override onRegister(): void {
    super.onRegister();
    this.view.sendBtn.on('click', this, () => {
      this.removeMediator(this);
      goServe();
    });
  }
}
