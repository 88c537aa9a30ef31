import type { TeamSkill } from './TeamSkill';

/** Opens a team skill on one of its groups; with 0 on the first that is fit for it. */
export class TeamSkillContext {
  constructor(
    readonly teamSkill: TeamSkill,
    readonly selectGroup = 0,
  ) {}
}
