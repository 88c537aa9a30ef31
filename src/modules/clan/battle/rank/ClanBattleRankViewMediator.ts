import { AbstractFullTabPopupMediator } from '@/view';
import type { ClanBattleRankCmd } from '../../commands';
import { goWithBattle } from '../goWithBattle';
import type { ClanBattleRankView } from './ClanBattleRankView';

export class ClanBattleRankViewMediator extends AbstractFullTabPopupMediator<ClanBattleRankView, ClanBattleRankCmd> {
  override onRegister(): void {
    this.view.layout();
    super.onRegister();
  }

  override listNotify(): void {
    super.listNotify();
    goWithBattle(this);
  }
}
