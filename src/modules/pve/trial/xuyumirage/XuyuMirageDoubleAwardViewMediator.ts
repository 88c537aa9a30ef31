import { ConstantTemplate } from '@/conf/ConstantTemplate';
import { AlertView, TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { DOUBLE_PRICE } from '@/model/meta/trial/XuyuMirageData';
import type { XuyuMirageDoubleAward } from '@/model/meta/trial/XuyuMirageDoubleAward';
import { payQuestion } from '@/model/service/common/pay/payQuestion';
import { XuyuMirageService } from '@/model/service/pve/trial/XuyuMirageService';
import { AbstractPopupMediator } from '@/view';
import type { XuyuMirageDoubleAwardView } from './XuyuMirageDoubleAwardView';

export class XuyuMirageDoubleAwardViewMediator extends AbstractPopupMediator<XuyuMirageDoubleAwardView> {
  override hideWhenPopup = true;
  private readonly mirage = this.getService(XuyuMirageService);

  override onRegister(): void {
    const { view } = this;
    view.awardBtn.on('click', this, this.receiveAll);
    view.buyBtn.on('click', this, this.buy);
    view.on('RECEIVE_AWARD', this, this.receive);
    view.setData(GameData.xuyuMirageData);
    super.onRegister();
  }

  override onRemove(): void {
    this.view.setData(null);
    super.onRemove();
  }

  private buy(): void {
    if (!GameData.xuyuMirageData.canBuyDouble()) {
      TipsView.showAlert('當前無已通過關卡，暫不可購買');
      return;
    }
    const price = () => ConstantTemplate.getConsumeItem(DOUBLE_PRICE);
    const text = `是否花費<#o>${price().num}靈玉<#n>購買雙倍獎勵？<br>購買後，已通關的關卡可免費補領雙倍獎勵`;
    AlertView.confirm(payQuestion({ price, text, pay: () => this.mirage.buyDoubleAward() }));
  }

  private receiveAll(): void {
    if (GameData.xuyuMirageData.hasDoubleReceive()) this.mirage.allReceiveAward();
    else TipsView.showAlert('當前無可領取的雙倍獎勵');
  }

  private receive(award: XuyuMirageDoubleAward): void {
    if (award.isPointAward()) this.mirage.receiveDoublePointAward(award.templateId);
    else this.mirage.receiveDoubleStageAward(award.templateId);
  }
}
