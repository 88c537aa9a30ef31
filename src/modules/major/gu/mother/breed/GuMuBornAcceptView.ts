import { writeIn } from '@/component';
import type { Named } from '@/component/layout';
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import type { GuMuInfo } from '@/model/meta/gu/GuMuInfo';
import { GameResource } from '@/utils/GameResource';
import { AbstractPopup } from '@/view';
import type layout from './GuMuBornAcceptView.layout';

export interface GuMuBornAcceptView extends Named<typeof layout> {}

/** The two who would breed, and what it can bring. */
export class GuMuBornAcceptView extends AbstractPopup {
  constructor(readonly guInfo: GuMuInfo) {
    super(true);
  }

  override createChildren(): void {
    super.createChildren();
    const { guInfo, ownView, otherView } = this;
    const { guMu } = GameData.guData;
    const { fill } = GameResource;
    const level = Math.max(guMu.getLevel(), guInfo.level);
    const result = GameConfig.getGuMuLevelTemplate(level);
    const best = GameConfig.getColorTemplate(result?.sureColor ?? 0);
    ownView.skin = AssetsUtil.getGuMuSoulUrl(guMu.getGuMuAssetsId());
    otherView.skin = AssetsUtil.getGuMuSoulUrl(GameConfig.getGuMuSoulStageTemplate(0, 1)!.assetsId);
    writeIn(this.ownBox, fill('我的蠱母 <#o>{0}級<#n>', guMu.getLevel()), { align: 'center', size: 23 });
    const other = fill('{0} <#o>{1}級<#n>', TextUtil.escape(guInfo.name), guInfo.level);
    writeIn(this.otherBox, other, { align: 'center', size: 23 });
    const lines = [
      '培育結果按2人中<#f16000>等級更高的<#n>結算',
      fill(
        '最高品質<{0}>{1}色<#n>，可獲得<#g>{2}-{3}<#n>隻靈蠱',
        ...[best?.brightHexColor, best?.name, result?.floorGuCount, result?.ceilGuCount],
      ),
      ...(guInfo.limit > 1 ? [fill('對方要求蠱母達到<#o>{0}<#n>級', guInfo.limit)] : []),
    ];
    writeIn(this.textBox, lines.join('<br>'), { align: 'center', size: 22 });
  }
}
