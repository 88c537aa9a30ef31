import type { RevelUpgradeTemplate } from '@/conf/activity/RevelUpgradeTemplate';
import { TipsView } from '@/core/ui';
import { QuestsPathService } from '@/model/service/common/quests/QuestsPathService';
import { AbstractPopupMediator } from '@/view';
import type { RevelUpgradeView } from './RevelUpgradeView';
import { featureOf } from './RevelUpgradeViewItem';

/** It tells the shop which shelf is meant. */
const WITH_TARGET = 'strengthenBuy';

export class RevelUpgradeViewMediator extends AbstractPopupMediator<RevelUpgradeView> {
  override onRegister(): void {
    super.onRegister();
    this.view.on('E_REVEL_PATH', this, this.onPath);
  }

  private onPath(way: RevelUpgradeTemplate): void {
    const feature = featureOf(way);
    if (feature && !feature.open) {
      TipsView.showAlert(feature.getLockDesc());
      return;
    }
    this.getService(QuestsPathService).goTo(way.pathType, way.pathType === WITH_TARGET ? way.id : null);
    this.removeMediator(this);
  }
}
