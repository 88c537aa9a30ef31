/*
 * Shows a fixed notice to minors as rich text and closes on its button. The text is built in code
 * and put into the layout's empty textArea.
 */
import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { TextUtil } from '@/media/TextUtil';
import { AbstractPopup } from '@/view';
import type layout from './FcmTipView.layout';

const RULE =
  '您被驗證為未成年用戶，已納入防沉迷範圍。僅可在<#g>週五、週六、週日及國家法定節假日20點-21點<#n>登入遊戲，請合理安排遊戲時間。';

export interface FcmTipView extends Named<typeof layout> {}

export class FcmTipView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    const text = TextUtil.createHtmlDivElement(24, true, onPaper.text);
    text.style.leading = 10;
    // Bound to the area, so that the long sentence wraps inside the frame.
    text.style.width = this.textArea.width;
    text.innerHTML = TextUtil.parse(RULE, null, TextUtil.colorBrightMap);
    this.textArea.addChild(text);
    this.okBtn.on('click', this, this.onClose);
  }
}
