import { TipsView } from '@/core/ui';
import { GiftService } from '@/model/service/common/shop/GiftService';
import { StringUtil } from '@/utils/StringUtil';
import { AbstractPopupMediator } from '@/view';
import type { GiftCodeView } from './GiftCodeView';

/** Stays open after a success: players often have several codes. */
export class GiftCodeViewMediator extends AbstractPopupMediator<GiftCodeView> {
  override closeOtherPopup = false;

  override onRegister(): void {
    super.onRegister();
    const { view } = this;
    view.cancelBtn.on('click', this, this.closeHandler);
    view.okBtn.on('click', this, this.useCode);
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('GIFT_CODE_USE_SUCC', () => {
      this.view.txtInput.text = '';
    });
  }

  private useCode(): void {
    const code = StringUtil.trim(this.view.txtInput.text);
    if (code) this.getService(GiftService).useGiftCode(code);
    else TipsView.showAlert('禮包碼不能為空！');
  }
}
