import { Facade } from '@/core/mvc';
import { GameData } from '@/model/meta/GameData';
import { FishContestService } from '@/model/service/activity/FishContestService';
import { CareerService } from '@/model/service/common/career/CareerService';

/** A team's contest and a hunt outlive the connection: the first scene after it asks whether they still go on. */
export function resumeGames(): void {
  const { contestData, careerData } = GameData;
  if (contestData.checkLock) {
    const contests = Facade.getService(FishContestService);
    contests.resetContestLocker();
    contests.checkTeamExist();
  }
  if (careerData.hunterInfo.checkLock) {
    const careers = Facade.getService(CareerService);
    careers.resetHunterCheck();
    careers.checkHunterOnline();
  }
}
