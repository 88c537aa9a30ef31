import { FightResultInfoWinView } from './FightResultInfoWinView';

/** A boss whom nobody beats alone: what counts is the damage. */
export abstract class FightResultDamageView extends FightResultInfoWinView {
  protected get damage(): number {
    return this.result.defendLoss ?? 0;
  }

  /** Where the boss still stands, the title claims no victory. */
  protected override draw(): void {
    super.draw();
    if (!this.win) this.titleText.skin = 'ui/bg/fight_result_hurt_text.png';
  }

  protected drawDamage(y: number): void {
    this.drawInfo(y, '本次您對<#o>{0}<#n>造成傷害<#g>{1}<#n>', this.record.defender.name, this.damage);
  }
}
