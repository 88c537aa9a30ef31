import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';
import type { SkillRecord } from './Skill';
import { TeamSkill } from './TeamSkill';

/** Skills that a team of heroes unlocks. */
export class TeamSkillData extends Updater {
  /** Every one of the game, unlocked or not. */
  skillMap: Record<number, TeamSkill> = {};

  /** In the order of their ids. */
  get skillList(): TeamSkill[] {
    return Object.values(this.skillMap);
  }

  /** All that are unlocked, as they come with the profile. */
  override setData({ skillList = [] }: { skillList: SkillRecord[] }): void {
    for (const { id } of GameConfig.getSheetList('teamSkill', 'id')) this.skillMap[id] ??= new TeamSkill(id);
    const learnt = (id: number) => skillList.find(({ skillId }) => skillId === id);
    this.setSkills(this.skillList.map(({ skillId }) => ({ skillId, level: 0, exp: 0, ...learnt(skillId) })));
  }

  /** Some of them have changed. */
  setSkills(records: readonly SkillRecord[]): void {
    for (const record of records) {
      const skill = this.skillMap[record.skillId];
      skill?.change(record);
    }
    this.update();
  }
}
