import { notBuilt, Service } from '@/core/mvc';

/** The gu mother and the rumours. */
export abstract class GuMother extends Service {
  checkGuRumorTip(): void {
    notBuilt('GuService.checkGuRumorTip');
  }

  /** The player has come upon a hidden rumour. */
  findGuRumor(id: number): void {
    this.rpc('guRO', 'findGuRumor', [id]);
  }
}
