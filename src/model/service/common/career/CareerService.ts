import { notBuilt, Service } from '@/core/mvc';

/** The careers: fishing, hunting and farming. */
export class CareerService extends Service {
  resetHunterCheck(): void {
    notBuilt('CareerService.resetHunterCheck');
  }

  checkHunterOnline(): void {
    notBuilt('CareerService.checkHunterOnline');
  }
}
