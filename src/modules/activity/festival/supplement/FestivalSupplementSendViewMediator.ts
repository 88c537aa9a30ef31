import { CounterId } from '@/conf/profile/CounterId';
import { AlertContext, TipsView } from '@/core/ui';
import { askUnless, silencedToday } from '@/model/meta/askUnless';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import { FestivalKitchenService } from '@/model/service/activity/festival/FestivalKitchenService';
import { payInTurn } from '@/model/service/common/pay/payInTurn';
import { AbstractPopupMediator } from '@/view';
import { FestivalCmd } from '../../commands';
import type { FestivalSupplementSendView } from './FestivalSupplementSendView';

const KITCHEN = 501809;
const TIP = 'ALERT_TIP_FESTIVAL_SUPPLE_SEND_TIP';

export class FestivalSupplementSendViewMediator extends AbstractPopupMediator<FestivalSupplementSendView> {
  /** The partner who answers stands behind it. */
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    this.view.sendBtn.on('click', this, this.onSend);
    this.view.cookBtn.on('click', this, () => {
      this.removeMediator(this);
      FestivalCmd.start(KITCHEN);
    });
  }

  private onSend(): void {
    const { selectItem, selectNum } = this.view;
    const paid = GameData.profile.getCd(CounterId.KITCHEN_GIFTS).getValue();
    if (!selectItem) TipsView.showAlert('請選擇贈送的菜肴');
    else if (!GameUtil.checkItem(selectItem.templateId, selectNum, true)) return;
    else if (paid > 0 && paid < selectNum) this.ask();
    else this.send();
  }

  private ask(): void {
    const text = '贈送菜肴數量超過今日可獲得獎勵份數，是否繼續贈送？';
    askUnless(silencedToday(TIP), new AlertContext(text, () => this.send(), null, 'center'));
  }

  private send(): void {
    const { selectItem, selectNum, warriorId } = this.view;
    const kitchen = this.getService(FestivalKitchenService);
    if (selectItem) payInTurn(this, () => kitchen.festivalSuppleSendGift(selectItem.templateId, selectNum, warriorId));
    this.removeMediator(this);
  }
}
