import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { TextUtil } from '@/media/TextUtil';
import { StyleUtil } from '@/utils/StyleUtil';
import { AbstractPopup } from '@/view';
import { LAST_MAJOR } from '../commands';
import type layout from './QuestsLastMajorView.layout';

export interface QuestsLastMajorView extends Named<typeof layout> {}

/** The story ends here for now. */
export class QuestsLastMajorView extends AbstractPopup {
  private readonly text = TextUtil.createHtmlDivElement(24, true, '#5a3b2c');

  override createChildren(): void {
    super.createChildren();
    const { infoPanel, okBtn, text } = this;
    Object.assign(text.style, { width: infoPanel.width, leading: 8 });
    infoPanel.addChild(text);
    okBtn.on('click', this, this.onClose);
    StyleUtil.setUpPanelVerticalScrollBar(infoPanel);
  }

  override layout(): void {
    super.layout();
    const { infoPanel, text } = this;
    text.innerHTML = TextUtil.parse(
      GameConfig.getQuestsTemplate(LAST_MAJOR)?.intro ?? '',
      null,
      TextUtil.colorBrightMap,
    );
    text.height = text.contextHeight;
    infoPanel.refresh();
  }
}
