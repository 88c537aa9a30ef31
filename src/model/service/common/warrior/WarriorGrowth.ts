import { notBuilt, Service } from '@/core/mvc';
import type { WarriorFormState } from '@/model/meta/warrior/WarriorFormState';

declare module '@/core/mvc' {
  interface Notifications {
    AWAKEN_UPGRADE_VIEW_CLOSE: WarriorFormState;
  }
}

/** What makes heroes stronger beside their level: awakening, the five energies, cultivation and resonance. */
export abstract class WarriorGrowth extends Service {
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

  checkWarriorFoster(): void {
    notBuilt('WarriorService.checkWarriorFoster');
  }

  checkResonateTip(): void {
    notBuilt('WarriorService.checkResonateTip');
  }

  checkResonateLevelTip(): void {
    notBuilt('WarriorService.checkResonateLevelTip');
  }

  checkResonateFormationTip(): void {
    notBuilt('WarriorService.checkResonateFormationTip');
  }

  checkResonateTroughTip(): void {
    notBuilt('WarriorService.checkResonateTroughTip');
  }
}
