import { GameData } from '@/model/meta/GameData';
import { AbstractPopupMediator } from '@/view';
import { cookedIn, FoodBoxView } from '../kitchen/FoodBoxView';
import { goServe } from './goServe';

export class FestivalDumplingBagView extends FoodBoxView {
  constructor() {
    super(cookedIn(24, 2301), '食盒裡還沒有餃子');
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
