import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { GuMotherService } from '@/model/service/common/gu/GuMotherService';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { GuMuBornSendView } from './GuMuBornSendView';

/** Between two publications. */
const PAUSE = 10_800_000;

export class GuMuBornSendViewMediator extends AbstractPopupMediator<GuMuBornSendView> {
  override onRegister(): void {
    super.onRegister();
    this.view.sendBtn.on('click', this, this.send);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GU_MU_MATCH_SUCC', this.closeHandler);
  }

  private send(): void {
    const { lastSendTime, matchLevel, nextBornTime } = GameData.guData.guMu;
    const rest = lastSendTime + PAUSE - DateUtil.now();
    if (this.removed) return;
    if (lastSendTime && rest > 0) {
      const text = GameResource.fill('已發佈過培育資訊，{0}後可重新發佈', GameResource.getFormatRemainTime(rest));
      TipsView.showAlert(text);
      return;
    }
    if (matchLevel > 0 || nextBornTime > DateUtil.now()) return;
    this.getService(GuMotherService).sendGuMuInfo(this.view.select);
    this.closeHandler();
  }
}
