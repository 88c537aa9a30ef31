import { AbstractPopupMediator } from '@/view';
import type { ClanBossRankAwardView } from './ClanBossRankAwardView';

export class ClanBossRankAwardViewMediator extends AbstractPopupMediator<ClanBossRankAwardView> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }
}
