import { Service } from '@/core/mvc';
import { KVTGameUtil } from '@/utils/KVTGameUtil';

declare module '@/core/mvc' {
  interface Answers {
    90300: number; // the event to report
  }
}

/** Events that the regional edition's publisher wants to hear of. The server says which of them are due. */
export class KVTService extends Service {
  override onRegister() {
    super.onRegister();
    this.onRpc(90300, this.setCheckAddEvent);
  }

  checkAddEvent(templateId: number): void {
    this.rpc('kvtRO', 'checkAddEvent', [templateId]);
  }

  private setCheckAddEvent(templateId: number) {
    KVTGameUtil.sdkAddEvent(templateId);
  }
}
