/*
 * Asks the server for the goals of a rank type and for the award of a single goal, and writes the
 * answers into the shared GameData.rankData and profile. The request methods return nothing;
 * results come in later through the handlers set in onRegister. Tip numbers flow one way: a rank
 * type recounts its own, then a deferred check sums them onto the RANK_GOALS feature.
 */
import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import { Service } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import type { RankGoalRecord } from '@/model/meta/rank/RankGoalData';
import { CallLater } from '@/utils/CallLater';

interface GoalsAnswer {
  rankType: number;
  rankGoalVOList: RankGoalRecord[];
}

declare module '@/core/mvc' {
  interface Answers {
    3701: GoalsAnswer;
    3702: number; // the goal whose award was taken
    3703: GoalsAnswer;
  }
}

/** Goals that the best players reach for the whole server, and their awards. */
export class RankGoalService extends Service {
  override onRegister(): void {
    super.onRegister();
    this.onRpc(3701, this.setRankGoal);
    this.onRpc(3702, this.setRankGoalReceived);
    this.onRpc(3703, this.setRankGoalUpdate);
  }

  override onInitialize(): void {
    super.onInitialize();
    GameData.featureData.on('FEATURE_UPDATE', this, this.checkRankGoal);
  }

  getRankGoalListByType(type: number): void {
    this.rpc('rankGoalRO', 'getRankGoalListByType', [type]);
  }

  /**
   * A second tap on the same goal sends nothing while the first waits; setRankGoalReceived ends
   * the wait with the same name and id.
   */
  receiveRankGoal(templateId: number): void {
    this.rpcOnce('rankGoalRO', 'receiveRankGoal', [templateId]);
  }

  checkRankGoal(): void {
    CallLater.add(this, this.doCheckRankGoal);
  }

  private doCheckRankGoal(): void {
    const { rankData, featureData } = GameData;
    const listed = rankData.rankTypeList.filter(({ isListed }) => isListed);
    // Unlisted types add nothing to the sum. Two listed types with 3 and 4 tips give 7, and an
    // empty list gives 0.
    featureData
      .getFeature(FeatureId.RANK_GOALS)
      .setTipNum(listed.reduce((sum, { rankGoalTipNum }) => sum + rankGoalTipNum, 0));
  }

  private setRankGoal({ rankType, rankGoalVOList }: GoalsAnswer): void {
    const type = GameData.rankData.rankTypeMap[rankType];
    type?.setRankGoal(rankGoalVOList);
    type?.checkTipNum();
  }

  private setRankGoalReceived(templateId: number): void {
    const { rankData, profile } = GameData;
    this.answered('receiveRankGoal', templateId);
    const { rankGoalReceived } = profile.simpleData;
    // The check keeps an id from being entered twice if the same answer comes again.
    if (!rankGoalReceived.includes(templateId)) rankGoalReceived.push(templateId);
    // The answer holds only the goal's id, so its template leads to the rank type. Where neither
    // is found, the recount is skipped.
    rankData.rankTypeMap[GameConfig.getRankGoalTemplate(templateId)?.rankId ?? 0]?.checkTipNum();
    rankData.update();
    this.checkRankGoal();
  }

  private setRankGoalUpdate(answer: GoalsAnswer): void {
    this.setRankGoal(answer);
    GameData.rankData.update();
    this.checkRankGoal();
  }
}
