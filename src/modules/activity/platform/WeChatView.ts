/*
 * Writes out how to find the official account by search or by its code, both taken from the same
 * template.
 */
import { lightPoster, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './WeChatView.layout';

export interface WeChatView extends Named<typeof layout> {}

/** The two ways to the game's official account. */
export class WeChatView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    lightPoster(this, 470, 176);
    const template = GameData.commonActivityData.weChatTemplate;
    // Without a template the popup still opens, with its poster but no account or code.
    if (!template) return;
    // The account is escaped because the line is read as markup, where its characters could
    // otherwise pass for tags.
    const search = GameResource.fill('方法一：微信搜索【<#ca1919>{0}<#n>】', TextUtil.escape(template.account));
    writeIn(this.searchBox, search, { size: 28 });
    writeIn(this.scanBox, '方法二：截圖保存圖片，微信識別二維碼', { size: 28 });
    this.code.skin = AssetsUtil.getWxUrl(template.code);
  }
}
