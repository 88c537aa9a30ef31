/*
 * Tells the player which app can scan the code: WeChat if `isWmWxGame()` holds, otherwise Alipay.
 */
import { ClientConfig } from '@/conf/ClientConfig';
import { PayCodeView } from './PayCodeView';

export class AlipayQrCodeView extends PayCodeView {
  override createChildren(): void {
    super.createChildren();
    this.text.text = ClientConfig.isWmWxGame()
      ? '請槎友截圖保存二維碼圖片，使用微信掃碼支付'
      : '請槎友截圖保存二維碼圖片，使用支付寶掃碼支付';
  }
}
