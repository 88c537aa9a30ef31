import { GameUtil } from '@/model/meta/GameUtil';
import { FarmerService } from '@/model/service/common/career/FarmerService';
import { AbstractPopupMediator } from '@/view';
import type { FarmerUnlockView } from './FarmerUnlockView';

export class FarmerUnlockViewMediator extends AbstractPopupMediator<FarmerUnlockView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    const { view } = this;
    super.onRegister();
    view.unlockBtn.clickHandler = () => {
      if (!GameUtil.checkItemConsumeList(view.land.getTemplate().consume, true, true)) return;
      this.getService(FarmerService).unLockLand(view.land.pos);
      this.closeHandler();
    };
  }
}
