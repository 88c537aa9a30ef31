import { ClanBattleRankTemplate } from '@/conf/clan/clan';
import { Updater } from '@/model/meta/Updater';

/** How the last battle has ended. */
export class ClanBattleLastRecordInfo extends Updater {
  myClanStar = 0;
  targetClanStar = 0;
  /** The own clan was the first to have as many stars as both have. */
  isFirst = false;
  /** The clan's place after it. */
  rank = 0;
  selfWinCount = 0;
  selfAssistCount = 0;

  isMyWin(): boolean {
    const { myClanStar, targetClanStar, isFirst } = this;
    return myClanStar > targetClanStar || (myClanStar === targetClanStar && isFirst);
  }

  getAwardTemplate(): ClanBattleRankTemplate | null {
    return ClanBattleRankTemplate.getTemplateByRank(this.rank);
  }
}
