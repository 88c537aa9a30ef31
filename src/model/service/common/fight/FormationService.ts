import { notBuilt, Service } from '@/core/mvc';

/** The formations that the player keeps. */
export class FormationService extends Service {
  updateDefaultFormation(_type: number, _warriorMap: Record<number, unknown>): void {
    notBuilt('FormationService.updateDefaultFormation');
  }
}
