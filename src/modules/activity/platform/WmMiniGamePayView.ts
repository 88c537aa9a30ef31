/*
 * Shows the code without a save button, and shortens the popup by 110 accordingly.
 */
import { PayCodeView } from './PayCodeView';

export class WmMiniGamePayView extends PayCodeView {
  override createChildren(): void {
    super.createChildren();
    this.text.text = '長按或截圖識別二維碼付款，付款後本頁會自動關閉';
    this.okBtn.visible = false;
    this.height -= 110;
  }
}
