import { notBuilt, Service } from '@/core/mvc';

/** Activities of the first weeks of a server. */
export class OpenActivityService extends Service {
  checkRevelTip(): void {
    notBuilt('OpenActivityService.checkRevelTip');
  }
}
