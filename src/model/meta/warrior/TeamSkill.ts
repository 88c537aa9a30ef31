import type { SkillTemplate } from '@/conf/fight/SkillTemplate';
import { GameConfig } from '@/conf/GameConfig';
import { PROPS } from '@/conf/goods';
import type { TeamSkillTemplate } from '@/conf/warrior/warrior';
import { GameData } from '@/model/meta/GameData';
import { Skill } from './Skill';
import { Warrior } from './Warrior';

/** Heroes who can strike a team skill together, the protagonist among them. */
export interface TeamSkillGroup {
  /** From 1. */
  num: number;
  warriorList: readonly number[];
  /** They have the stars for the next level. */
  isEnough: boolean;
}

/** A blow that the protagonist strikes together with partners. Level 0: it is locked. */
export class TeamSkill extends Skill {
  get needExp(): number | null {
    return this.getNextLevelTemplate() && this.getTeamSkillTemplate().exp;
  }

  get groupList(): TeamSkillGroup[] {
    const next = this.getNextLevelTemplate();
    return this.getTeamSkillTemplate().groups.map((warriorList, i) => ({
      num: i + 1,
      warriorList,
      isEnough: !!next && this.isEnough(warriorList, next),
    }));
  }

  getTemplate(): SkillTemplate {
    return GameConfig.getSkillTemplate(this.skillId)!;
  }

  getTeamSkillTemplate(): TeamSkillTemplate {
    return GameConfig.getTeamSkillTemplate(this.skillId, this.level)!;
  }

  /** Null at the top level. */
  getNextLevelTemplate(): TeamSkillTemplate | null {
    return GameConfig.getTeamSkillTemplate(this.skillId, this.level + 1);
  }

  /** It goes into the next fight: it is unlocked, and one of its groups stands whole in the line-up. */
  isUse(): boolean {
    const isDeployed = (id: number) => GameData.warriorData.getWarrior(id)?.hasFlag(Warrior.FLAG_DEPLOYED);
    return this.isLearn() && this.getTeamSkillTemplate().groups.some((group) => group.every(isDeployed));
  }

  /** The player has all of these heroes, each with the stars that the level asks. */
  isEnough(warriorList: readonly number[], { majorStarLimit, warriorStarLimit }: TeamSkillTemplate): boolean {
    return warriorList.every((id) => {
      const warrior = GameData.warriorData.getWarrior(id);
      if (!warrior?.recruited) return false;
      return warrior.getMaxStarInForms() >= (warrior.isMajor() ? majorStarLimit : warriorStarLimit);
    });
  }

  /** Every condition of the next level is met, by any one of its groups. */
  checkEnough(): boolean {
    const next = this.getNextLevelTemplate();
    if (!next || this.exp < this.getTeamSkillTemplate().exp) return false;
    if (next.dramaLimit > 0 && !GameData.dramaData.finished[next.dramaLimit]) return false;
    return this.groupList.some(({ isEnough }) => isEnough) && next.consume.every(({ id, num }) => heldOf(id) >= num);
  }
}

/** How much the player has of what a team skill costs. */
export const heldOf = (itemId: number): number => GameData.itemData.getItemCountFromPacks([PROPS], itemId);
