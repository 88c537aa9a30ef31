import { type ClanBattleHornCmd, ClanBattleHornEditCmd } from '../commands';
import { BattlePopupMediator } from './BattlePopupMediator';
import type { ClanBattleHornView } from './ClanBattleHornView';

declare module '@/core/mvc' {
  interface Notifications {
    CLAN_BATTLE_HORN_EDIT_OPEN: undefined;
    CLAN_BATTLE_HORN_EDIT_CLOSE: undefined;
  }
}

export class ClanBattleHornViewMediator extends BattlePopupMediator<ClanBattleHornView, ClanBattleHornCmd> {
  override onRegister(): void {
    super.onRegister();
    this.view.updateBtn.on('click', null, () => ClanBattleHornEditCmd.start());
  }

  override listNotify(): void {
    super.listNotify();
    this.onNotify('CLAN_BATTLE_UPDATE_HORN', () => this.view.draw());
    this.onNotify('CLAN_BATTLE_HORN_EDIT_OPEN', () => this.setVisible(false));
    this.onNotify('CLAN_BATTLE_HORN_EDIT_CLOSE', () => this.setVisible(true));
  }
}
