import { AbstractPopupMediator } from '@/view';
import type { ClanBattleRankInfoView } from './ClanBattleRankInfoView';

export class ClanBattleRankInfoViewMediator extends AbstractPopupMediator<ClanBattleRankInfoView> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }
}
