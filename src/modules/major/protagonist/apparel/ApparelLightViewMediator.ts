import { TipsView } from '@/core/ui';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameUtil } from '@/model/meta/GameUtil';
import { ApparelService } from '@/model/service/common/artifact/ApparelService';
import { AbstractPopupMediator } from '@/view';
import type { ApparelLightView } from './ApparelLightView';

const ADVANCED = 'apparel_upgrade_succ';

export class ApparelLightViewMediator extends AbstractPopupMediator<ApparelLightView> {
  override onRegister(): void {
    super.onRegister();
    this.view.activeBtn.on('click', this, this.onActive);
  }

  override preLoadAssets(): void {
    super.preLoadAssets();
    AssetsUtil.preLoad(AssetsUtil.getTextEffectUrl(ADVANCED));
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('APPAREL_WEAPON_UPGRADE', () => {
      TipsView.showTextTweenEffect(ADVANCED);
      this.view.refreshBtn();
    });
  }

  private onActive(): void {
    const { currApparel } = this.view;
    const cost = currApparel.getUpgradeCost();
    const template = currApparel.getTemplate();
    if (template && cost && GameUtil.checkItemConsume(cost, true, true)) {
      this.getService(ApparelService).upgrade(template);
    }
  }
}
