import { AbstractCmd } from './AbstractCmd';

/** The picture of a team skill passes over the screen. */
export class TeamSkillEffectCmd extends AbstractCmd {
  static override readonly duration = 10;
  static override readonly lockTime = 8;

  teamSkillId = 0;
  warriorIds: number[] = [];

  override recover(): void {
    super.recover();
    this.teamSkillId = 0;
    this.warriorIds = [];
  }
}
