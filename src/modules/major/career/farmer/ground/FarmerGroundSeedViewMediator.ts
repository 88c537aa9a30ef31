import { GameConfig } from '@/conf/GameConfig';
import { CounterId } from '@/conf/profile/CounterId';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import type { Item } from '@/model/meta/item/Item';
import { FarmerService } from '@/model/service/common/career/FarmerService';
import { AbstractPopupMediator } from '@/view';
import type { FarmerGroundSeedView } from './FarmerGroundSeedView';
import { openSeedShop } from './openSeedShop';

export class FarmerGroundSeedViewMediator extends AbstractPopupMediator<FarmerGroundSeedView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('SEED_CLICK', this, this.onSeed);
    this.view.buyBtn.clickHandler = () => {
      this.closeHandler();
      openSeedShop();
    };
  }

  private onSeed(seed: Item): void {
    const { consumeStrengthen = 0 } = GameConfig.getPlantTemplate(seed.getTemplate().target) ?? {};
    if (GameData.profile.getCd(CounterId.VITALITY).getValue() < consumeStrengthen) {
      TipsView.showAlert('活力不足');
      return;
    }
    this.getService(FarmerService).plant(this.view.land.pos, seed.templateId);
    this.closeHandler();
  }
}
