import { AbstractFullTabPopupMediator } from '@/component';
import type { ClanBattleRankCmd } from '../../commands';
import { goWithBattle } from '../goWithBattle';
import type { ClanBattleRankView } from './ClanBattleRankView';

export class ClanBattleRankViewMediator extends AbstractFullTabPopupMediator<ClanBattleRankView, ClanBattleRankCmd> {
  override listNotify(): void {
    super.listNotify();
    goWithBattle(this);
  }
}
