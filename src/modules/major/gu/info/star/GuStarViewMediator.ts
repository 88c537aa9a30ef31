import { TipsView } from '@/core/ui';
import { GameUtil } from '@/model/meta/GameUtil';
import { GuService } from '@/model/service/common/gu/GuService';
import { ProfileService } from '@/model/service/common/profile/ProfileService';
import { GuPageMediator } from '../GuPageMediator';
import { type GuStarView, STAR_GUIDE } from './GuStarView';

export class GuStarViewMediator extends GuPageMediator<GuStarView> {
  override onRegister(): void {
    super.onRegister();
    this.view.starBtn.on('click', this, this.onStar);
  }

  private onStar(): void {
    const { gu } = this.view;
    if (!gu.getNextStarTemp() || !GameUtil.checkItemConsumeList(gu.getStarTemp().consumeList, true, true)) return;
    if (!gu.canUpgradeStar()) {
      TipsView.showAlert('已鎖定的靈蠱不能用於升星消耗');
      return;
    }
    this.getService(ProfileService).finishGuide(STAR_GUIDE);
    this.getService(GuService).upgradeStar(gu);
  }
}
