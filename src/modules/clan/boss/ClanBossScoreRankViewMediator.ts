import { AbstractPopupMediator } from '@/view';
import type { ClanBossScoreRankView } from './ClanBossScoreRankView';

export class ClanBossScoreRankViewMediator extends AbstractPopupMediator<ClanBossScoreRankView> {
  override onRegister(): void {
    super.onRegister();
    this.view.layout();
  }
}
