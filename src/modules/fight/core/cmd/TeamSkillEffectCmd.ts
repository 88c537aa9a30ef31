import { FightTeamSkillEffect } from '../FightTeamSkillEffect';
import { AbstractCmd } from './AbstractCmd';

/** The picture of a team skill passes over the screen. */
export class TeamSkillEffectCmd extends AbstractCmd {
  static override readonly duration = 10;
  static override readonly lockTime = 8;

  teamSkillId = 0;
  warriorIds: number[] = [];

  override run(currentTime: number): void {
    const { view, warriorIds, teamSkillId, regTime, duration } = this;
    const { instance } = FightTeamSkillEffect;
    if (instance) instance.update(currentTime);
    else if (!view.record.quickEndMode) {
      FightTeamSkillEffect.show(warriorIds, view.warriorMap, teamSkillId, regTime, duration);
    }
  }

  /** It covers the whole game, so it must not outlive its command. */
  override recover(): void {
    FightTeamSkillEffect.instance?.animationEnd();
    super.recover();
    this.teamSkillId = 0;
    this.warriorIds = [];
  }
}
