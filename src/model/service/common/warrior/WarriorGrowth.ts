import { notBuilt } from '@/core/mvc';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';
import { WarriorResonance } from './WarriorResonance';

declare module '@/core/mvc' {
  interface Notifications {
    AWAKEN_UPGRADE_VIEW_CLOSE: WarriorFormState;
  }
}

/** What makes heroes stronger beside their level: awakening and the five energies. */
export abstract class WarriorGrowth extends WarriorResonance {
  override onRegister() {
    super.onRegister();
    this.onNotify('AWAKEN_UPGRADE_VIEW_CLOSE', ({ data }) => this.checkFullAwaken(data));
  }

  /** Celebrates a form that has nothing left to awaken. */
  checkFullAwaken(_form: WarriorFormState): void {
    notBuilt('WarriorService.checkFullAwaken');
  }

  checkWarriorGasTip(): void {
    notBuilt('WarriorService.checkWarriorGasTip');
  }
}
