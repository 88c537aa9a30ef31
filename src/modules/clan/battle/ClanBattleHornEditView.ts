import type { Named } from '@/component/layout';
import { onPaper } from '@/component/layout/tokens';
import { Dispatcher } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { DataUtil } from '@/utils/DataUtil';
import { AbstractPopup } from '@/view';
import type layout from './ClanBattleHornEditView.layout';
import { planOf } from './planOf';

const WIDTH = 200;

export interface ClanBattleHornEditView extends Named<typeof layout> {}

/** Where the leader writes his plan. The button raises "E_EDIT_BATTLE_HORN". */
export class ClanBattleHornEditView extends AbstractPopup {
  /** The tap that puts the keyboard away must not take the text with it. */
  override closeAnyWhere = false;
  readonly oldHorn = planOf(GameData.clanData.clanBattleInfo);

  override createChildren(): void {
    super.createChildren();
    const { hornTextArea } = this;
    hornTextArea.text = this.oldHorn;
    hornTextArea.on('input', this, this.drawCount);
    this.cancelBtn.on('click', this, this.onClose);
    this.yesBtn.on('click', null, () => Dispatcher.dispatch(this, 'E_EDIT_BATTLE_HORN'));
    this.callLater(this, () => {
      hornTextArea.focus = true;
    });
    this.drawCount();
  }

  private drawCount(): void {
    const width = DataUtil.getStringWidth(this.hornTextArea.text);
    this.countLabel.text = `${width}/${WIDTH}`;
    this.countLabel.color = width > WIDTH ? onPaper.bad : onPaper.soft;
  }
}
