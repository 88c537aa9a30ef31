/*
 * Changes the qi of a formation in the model, then has it shown: by the view, or in quick mode by
 * an event on the attacker's major warrior. The display is refreshed even if the formation isn't
 * found.
 */
import { AbstractCmd } from './AbstractCmd';

/** A side's qi changes. */
export class QiCmd extends AbstractCmd {
  static override readonly duration = 8;
  static override readonly lockTime = 10;

  formationId = 0;
  delta = 0;

  override run(): void {
    const { view } = this;
    const { record } = view;
    const formation = record.getFormation(this.formationId);
    if (formation) {
      formation.qi += this.delta;
      formation.refreshFormation(false);
    }
    if (record.quickEndMode) record.attacker.getMajorWarrior()?.event('QI_UPDATE');
    else view.updateQi();
  }

  override recover(): void {
    super.recover();
    this.formationId = this.delta = 0;
  }
}
