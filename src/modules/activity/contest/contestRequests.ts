import { Facade } from '@/core/mvc';
import { FARMING, FISHING, HUNTING } from '@/model/meta/career/contests';
import { GameData } from '@/model/meta/GameData';
import { ContestService } from '@/model/service/activity/contest/ContestService';
import { FishContestService } from '@/model/service/activity/contest/FishContestService';

const requests = {
  [FISHING]: {
    standing: () => Facade.getService(FishContestService).getFishRankData(),
    ranks: () => Facade.getService(FishContestService).getFishRankList(),
  },
  [HUNTING]: {
    standing: () => Facade.getService(ContestService).getHuntRankData(true),
    ranks: () => Facade.getService(ContestService).getHuntRankList(),
  },
  [FARMING]: {
    standing: () => Facade.getService(ContestService).getFarmRankData(true),
    ranks: () => Facade.getService(ContestService).getFarmRankList(),
  },
};

/** Asks where the player stands in the running contest. The answer opens the info screen, with a feature of it. */
export function askStanding(featureId = 0): void {
  GameData.contestData.contestInfoFeature = featureId;
  requests[GameData.globalInfo.contestType]?.standing();
}

/** Asks for the rank of the running contest. The answer opens it. */
export function askRanks(): void {
  requests[GameData.globalInfo.contestType]?.ranks();
}
