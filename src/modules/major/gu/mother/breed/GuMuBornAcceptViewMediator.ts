import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import { GuMotherService } from '@/model/service/common/gu/GuMotherService';
import { AbstractPopupMediator } from '@/view';
import type { GuMuBornAcceptView } from './GuMuBornAcceptView';

export class GuMuBornAcceptViewMediator extends AbstractPopupMediator<GuMuBornAcceptView> {
  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.noBtn.on('click', this, this.closeHandler);
    view.yesBtn.on('click', this, this.accept);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GU_MU_MATCH_SUCC', this.closeHandler);
  }

  private accept(): void {
    if (this.removed || GameData.profile.getCd(CounterId.GU_BREEDINGS).getValue() <= 0) return;
    this.getService(GuMotherService).match(this.view.guInfo);
    this.closeHandler();
  }
}
