import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import type { GuRumor } from '@/model/meta/gu/GuRumor';
import { AbstractPopup } from '@/view';
import type layout from './GuRumorAlertView.layout';

export interface GuRumorAlertView extends Named<typeof layout> {}

/** The player has met a wild gu mother, who gives him something for a scroll. */
export class GuRumorAlertView extends AbstractPopup {
  constructor(readonly guRumor: GuRumor) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { name, color, assetsId } = this.guRumor.getTemplate();
    this.figureView.skin = AssetsUtil.getGuMuSoulUrl(assetsId);
    const tint = GameConfig.getColorTemplate(color)?.brightHexColor;
    writeIn(this.nameBox, name, { font: 'title', size: 34, align: 'center', color: tint });
    const text = '她取出一枚小小的繭，放進你的手心。<br>領取將消耗<#g>1個<#n>傳聞卷軸';
    writeIn(this.descBox, text, { size: 22, align: 'center', wraps: true });
  }
}
