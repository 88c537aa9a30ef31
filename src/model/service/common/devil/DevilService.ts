import { notBuilt, Service } from '@/core/mvc';

/** Devil stones and their mirage. */
export class DevilService extends Service {
  checkFeatureOpen(): void {
    notBuilt('DevilService.checkFeatureOpen');
  }

  checkDevilMirageTipNum(): void {
    notBuilt('DevilService.checkDevilMirageTipNum');
  }

  checkDevilStoneForgeTip(): void {
    notBuilt('DevilService.checkDevilStoneForgeTip');
  }
}
