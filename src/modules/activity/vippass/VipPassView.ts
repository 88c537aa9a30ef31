import { Sparkles, writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { AssetsUtil } from '@/media/AssetsUtil';
import { GameData } from '@/model/meta/GameData';
import { AbstractPopup } from '@/view';
import type layout from './VipPassView.layout';

export interface VipPassView extends Named<typeof layout> {}

/** The current pass: its picture, and the code that brings its owner to his steward. */
export class VipPassView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    this.posterBox.mouseEnabled = false;
    this.posterBox.addChild(Sparkles.shop({ x: 20, y: 50, width: 584, height: 250, number: 24 }));
    const pass = GameData.commonActivityData.vipPassTemplate;
    if (!pass) return;
    this.poster.skin = AssetsUtil.getVipPass(pass.head);
    writeIn(this.hintBox, '截圖儲存圖片，掃碼即可聯絡<#o>貴賓管家<#n>', { size: 28, align: 'center' });
    this.code.skin = AssetsUtil.getVipPass(pass.code);
  }
}
