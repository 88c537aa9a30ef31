import { notBuilt } from '@/core/mvc';
import { InnFurniture } from './InnFurniture';

/** Dishes, the inn's stars, and the lucky draw. */
export abstract class InnGrowth extends InnFurniture {
  checkRecipeTip(): void {
    notBuilt('InnService.checkRecipeTip');
  }

  checkGradeTip(): void {
    notBuilt('InnService.checkGradeTip');
  }

  checkInnDrawTip(): void {
    notBuilt('InnService.checkInnDrawTip');
  }
}
