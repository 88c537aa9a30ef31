import { ClanBossFrameMediator } from './ClanBossFrameMediator';

export class ClanBossAwardViewMediator extends ClanBossFrameMediator {
  protected ask(): void {
    this.service.getClanMemberBossScoreRankList();
  }
}
