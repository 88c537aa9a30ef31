import { notBuilt, Service } from '@/core/mvc';

/** Meals that give vitality. */
export class FeastService extends Service {
  checkFeastItemList(): void {
    notBuilt('FeastService.checkFeastItemList');
  }
}
