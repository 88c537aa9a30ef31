import { ClanBossFrameMediator } from './ClanBossFrameMediator';

export class ClanBossRankViewMediator extends ClanBossFrameMediator {
  protected ask(): void {
    this.service.getClanBossScoreRankList();
  }
}
