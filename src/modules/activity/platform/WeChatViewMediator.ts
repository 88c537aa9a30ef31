/*
 * Copies the account's name to the clipboard. The template is looked up at the click, and if there
 * is none the button does nothing.
 */
import { GameData } from '@/model/meta/GameData';
import { DataUtil } from '@/utils/DataUtil';
import { AbstractPopupMediator } from '@/view';
import type { WeChatView } from './WeChatView';

export class WeChatViewMediator extends AbstractPopupMediator<WeChatView> {
  override onRegister(): void {
    super.onRegister();
    this.view.copyBtn.on('click', this, this.copy);
  }

  private copy(): void {
    const template = GameData.commonActivityData.weChatTemplate;
    if (template) void DataUtil.setClipboard(template.account, '複製公眾號到剪切版');
  }
}
