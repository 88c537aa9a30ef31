import type { Notice } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { GameData } from '@/model/meta/GameData';
import { SDKManager } from '@/platform/SDKManager';
import { md5 } from '@/utils/md5';
import { AbstractPopupMediator } from '@/view';
import { DebugPayView } from './DebugPayView';

const PAID = 1;

export class DebugPayViewMediator extends AbstractPopupMediator<DebugPayView> {
  override closeOtherPopup = false;
  /** Whatever opens meanwhile, a payment goes on. */
  override closeWhenPopup = false;
  override closeWhenFullPopup = false;
  override closeWhenScene = false;
  override closeWhenClean = false;

  override onRegister(): void {
    const { view } = this;
    view.confirmBtn.on('click', this, this.onPay);
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('TOVA_PAY_RESULT', this.onResult);
  }

  private onPay(): void {
    const { payInfo, cardInput, pwdInput } = this.view;
    if (!payInfo) return;
    if (!cardInput.text) {
      TipsView.showAlert('请输入卡号');
      return;
    }
    const password = md5([...pwdInput.text].reverse().join(''));
    SDKManager.pay({ payInfo, accountName: cardInput.text, password });
  }

  private onResult({ data: { code } }: Notice<'TOVA_PAY_RESULT'>): void {
    if (code !== PAID) return;
    GameData.setLocalValue(DebugPayView.CARD, this.view.cardInput.text);
    this.removeMediator(this);
  }
}
