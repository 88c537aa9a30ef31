import { notBuilt, Service } from '@/core/mvc';

/** Spirit gu, the gu mother and the rumours. */
export class GuService extends Service {
  checkGuRumorTip(): void {
    notBuilt('GuService.checkGuRumorTip');
  }

  /** The player has come upon a hidden rumour. */
  findGuRumor(id: number): void {
    this.rpc('guRO', 'findGuRumor', [id]);
  }
}
