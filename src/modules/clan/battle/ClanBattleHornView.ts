import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { drawRichText, measureRichText, type TextStyle } from '@/engine';
import { TextUtil } from '@/media/TextUtil';
import { GameData } from '@/model/meta/GameData';
import { follow } from '@/model/meta/Updater';
import { AbstractPopup } from '@/view';
import type layout from './ClanBattleHornView.layout';
import { planOf } from './planOf';

const WIDTH = 552;

export interface ClanBattleHornView extends Named<typeof layout> {}

/** The leader's whole plan. Only he can change it. */
export class ClanBattleHornView extends AbstractPopup {
  override createChildren(): void {
    super.createChildren();
    follow(this, GameData.clanData.clanBattleInfo, this.draw);
    this.draw();
  }

  draw(): void {
    const info = GameData.clanData.clanBattleInfo;
    const { infoPanel, textView } = this;
    const style: TextStyle = {
      font: 'body',
      size: 22,
      color: onPaper.number,
      leading: 4,
      width: WIDTH,
      wordWrap: true,
    };
    const markup = TextUtil.parse(TextUtil.escape(planOf(info)).replaceAll('\n', '<br>'));
    this.updateBtn.visible = info?.myClan.leaderProfileId === GameData.profile.id;
    textView.graphics.clear();
    drawRichText(textView.graphics, markup, 0, 0, style);
    textView.size(WIDTH, measureRichText(markup, style).height);
    infoPanel.refresh();
  }
}
