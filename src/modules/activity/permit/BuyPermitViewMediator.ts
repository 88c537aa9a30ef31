import { AlertContext } from '@/core/ui';
import { PaymentService } from '@/model/service/common/shop/PaymentService';
import { SDKManager } from '@/platform/SDKManager';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopupMediator } from '@/view';
import type { BuyPermitView } from './BuyPermitView';

const QUESTION = '尚未購買之前階段的<#c>{0}<#n><br>是否確認購買第{1}階<#c>{0}<#n>？';

export class BuyPermitViewMediator extends AbstractPopupMediator<BuyPermitView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    SDKManager.trackSdkActivity();
    super.onRegister();
    this.view.buyBtn.on('click', this, this.onBuyPermit);
  }

  private onBuyPermit(): void {
    const { permitType: permit } = this.view;
    const last = permit.getLastPermit();
    if (!last || last.isBuy()) {
      this.onBuyPermitSure();
      return;
    }
    const { name, subType } = permit.getTemplate();
    const text = GameResource.fill(QUESTION, name, subType);
    const question = new AlertContext(text, () => this.onBuyPermitSure(), null, 'center');
    this.askHere(Object.assign(question, { title: '購買', leading: 8, contentFontSize: 26, closeYes: false }));
  }

  /** It may have been bought while the question was open. */
  private onBuyPermitSure(): void {
    const { permitType: permit } = this.view;
    this.closeHandler();
    if (!permit.isBuy()) this.getService(PaymentService).recharge(permit.getTemplate().getShopItemTemplate());
  }
}
