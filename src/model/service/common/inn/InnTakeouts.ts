import { notBuilt } from '@/core/mvc';
import { InnGrowth } from './InnGrowth';

/** Orders that the inn delivers. */
export abstract class InnTakeouts extends InnGrowth {
  checkTakeoutTip(): void {
    notBuilt('InnService.checkTakeoutTip');
  }
}
