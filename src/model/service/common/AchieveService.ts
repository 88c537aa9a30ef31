import { notBuilt, Service } from '@/core/mvc';

/** Achievements and their awards. */
export class AchieveService extends Service {
  checkAchieveList(): void {
    notBuilt('AchieveService.checkAchieveList');
  }
}
