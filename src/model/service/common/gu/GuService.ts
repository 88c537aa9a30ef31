import { notBuilt, Service } from '@/core/mvc';

/** Spirit gu, the gu mother and the rumours. */
export class GuService extends Service {
  checkGuRumorTip(): void {
    notBuilt('GuService.checkGuRumorTip');
  }
}
