import { notBuilt, Service } from '@/core/mvc';

/** The score event of the whole server. */
export class SharpPlusService extends Service {
  checkFeatureTip(): void {
    notBuilt('SharpPlusService.checkFeatureTip');
  }
}
