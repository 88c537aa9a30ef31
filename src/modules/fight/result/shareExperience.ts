import { GameConfig } from '@/conf/GameConfig';
import type { FightFormation } from '@/model/meta/fight/FightFormation';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';

/** Tells each hero what he can take of a fight's experience: nobody rises above `cap`, no partner above the protagonist. */
export function shareExperience(side: FightFormation, awardExp: number, cap: number): void {
  const major = side.getMajorWarrior();
  const reached = major ? gain(major, awardExp, cap) : cap;
  for (const warrior of side.warriorList) if (warrior !== major) gain(warrior, awardExp, reached);
}

/** Gives the level that he reaches. */
function gain(warrior: FightWarrior, awardExp: number, cap: number): number {
  const isMajor = warrior.isMajor();
  let { level, exp } = warrior;
  let taken = 0;
  while (level < cap && taken < awardExp) {
    const template = GameConfig.getWarriorLevelTemplate(level);
    if (!template?.getNextTemplate()) break;
    taken += template.getRealExp(isMajor) - exp;
    level++;
    exp = 0;
  }
  // A partner may have more waiting than fills his level.
  warrior.awardExp = Math.max(0, Math.min(awardExp, taken));
  return level;
}
