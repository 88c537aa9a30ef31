import { notBuilt, Service } from '@/core/mvc';

/** Activities that come back again and again. */
export class CircleActivityService extends Service {
  getFavorLevelTemp(): void {
    notBuilt('CircleActivityService.getFavorLevelTemp');
  }

  getFavorAwardTemp(): void {
    notBuilt('CircleActivityService.getFavorAwardTemp');
  }
}
