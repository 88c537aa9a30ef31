import { notBuilt, Service } from '@/core/mvc';

/** The inn's rooms in which heroes train. */
export class TrainService extends Service {
  checkTrainRed(): void {
    notBuilt('TrainService.checkTrainRed');
  }
}
