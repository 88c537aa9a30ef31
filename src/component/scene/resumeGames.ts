import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FishContestService } from '@/model/service/activity/contest/FishContestService';
import { HunterService } from '@/model/service/common/career/HunterService';

/** A team's contest and a hunt outlive the connection: the first scene after it asks whether they still go on. */
export function resumeGames(): void {
  const { contestData, careerData } = GameData;
  if (contestData.checkLock) {
    const contests = Facade.getService(FishContestService);
    contests.resetContestLocker();
    contests.checkTeamExist();
  }
  if (careerData.hunterInfo.checkLock) {
    const hunter = Facade.getService(HunterService);
    hunter.resetHunterCheck();
    hunter.checkHunterOnline();
  }
}
