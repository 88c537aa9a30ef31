/*
 * Saves the shown payment code to the album, and stays open alongside other popups.
 */
import { AbstractPopupMediator } from '@/view';
import type { AlipayQrCodeCmd } from '../commands';
import type { AlipayQrCodeView } from './AlipayQrCodeView';
import { saveToAlbum } from './saveToAlbum';

export class AlipayQrCodeViewMediator extends AbstractPopupMediator<AlipayQrCodeView, AlipayQrCodeCmd> {
  override closeOtherPopup = false;
  override closeWhenPopup = false;

  override onRegister(): void {
    super.onRegister();
    // The url is read at the click, so a code replaced by `onStartAgain` is the one saved.
    this.view.okBtn.on('click', null, () => saveToAlbum(this.view.url));
  }

  /** The code of an older order must not be paid. */
  override onStartAgain(url: string): void {
    this.view.setUrl(url);
  }
}
