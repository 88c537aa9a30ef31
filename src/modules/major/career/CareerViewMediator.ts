import { GameConfig } from '@/conf/GameConfig';
import { TipsView } from '@/core/ui';
import { CareerType } from '@/model/meta/career/CareerData';
import { GameData } from '@/model/meta/GameData';
import { FeatureService } from '@/model/service/common/feature/FeatureService';
import { AbstractFullPopupMediator } from '@/view';
import type { CareerView } from './CareerView';

export class CareerViewMediator extends AbstractFullPopupMediator<CareerView> {
  override closeWhenFullPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.on('E_CLICK', this, this.openCareer);
    GameData.featureData.on('FEATURE_UPDATE', this, () => this.view.setData(GameData.careerData));
  }

  /** Farms lie on all servers. */
  private openCareer(careerId: number): void {
    const { type, feature } = GameConfig.getCareerTemplate(careerId)!;
    if (type === CareerType.FARMER && !GameData.globalInfo.areaOnline) {
      TipsView.showAlert('跨服伺服器維護中，請稍後再試！');
    } else this.getService(FeatureService).openFeature(feature);
  }
}
