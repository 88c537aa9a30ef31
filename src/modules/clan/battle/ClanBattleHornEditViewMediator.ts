import { isSettled } from '@/core/mvc';
import { TipsView } from '@/core/ui';
import { ClanBattleService } from '@/model/service/common/clan/ClanBattleService';
import type { ClanBattleHornEditCmd } from '../commands';
import type { HornEditView } from '../HornEditView';
import { BattlePopupMediator } from './BattlePopupMediator';

const [PREPARATION, SEASON_END] = [1, 3];

export class ClanBattleHornEditViewMediator extends BattlePopupMediator<HornEditView, ClanBattleHornEditCmd> {
  private readonly service = this.getService(ClanBattleService);
  private sent = '';

  override onRegister(): void {
    super.onRegister();
    this.view.okBtn.on('click', this, this.send);
    this.notify('CLAN_BATTLE_HORN_EDIT_OPEN');
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_BATTLE_UPDATE_HORN', () => {
      TipsView.showAlert('修改成功');
      // He may have written on since.
      if (this.view.hornTextArea.text === this.sent) this.removeMediator(this);
    });
  }

  override onRemove(): void {
    super.onRemove();
    this.notify('CLAN_BATTLE_HORN_EDIT_CLOSE');
  }

  private send(): void {
    const { text } = this.view.hornTextArea;
    const fault = this.faultOf(text);
    if (fault) {
      TipsView.showAlert(fault);
      return;
    }
    this.sent = text;
    this.service.updateClanBattleHorn(text);
  }

  private faultOf(text: string): string {
    const { activity } = this.service;
    if (!text) return '仙盟戰公告不能為空';
    if (isSettled(text === this.view.oldHorn)) return '公告內容未修改';
    if (!activity?.isRunning() || activity.stage === SEASON_END) return '仙盟戰賽季已結束，無法修改公告';
    return activity.stage === PREPARATION ? '仙盟戰準備階段，無法修改公告' : '';
  }
}
