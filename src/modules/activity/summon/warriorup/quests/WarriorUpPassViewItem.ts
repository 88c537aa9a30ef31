import { type PassAwards, type PassLevel, PassLevelRow } from '@/component';
import type { WarriorUpPassLevelTemplate } from '@/conf/summon/summon';
import { GameData } from '@/model/meta/GameData';

/** A level of a theme's pass. A tap raises "E_RECEIVE" with its number. */
export class WarriorUpPassViewItem extends PassLevelRow<WarriorUpPassLevelTemplate> {
  protected describe(template: WarriorUpPassLevelTemplate): PassLevel {
    const { level, baseAward, highAward } = template;
    const theme = GameData.upData.typeDic[template.type];
    const column = (awards: PassAwards['awards'], high: boolean): PassAwards => {
      const state = theme.getPassState(level, high);
      return { awards, state: state === 'unreached' ? 'waiting' : state };
    };
    return {
      level,
      reached: level <= theme.passLevel,
      bought: theme.buyHighPass,
      milestone: theme.isMilestone(template),
      free: column(baseAward, false),
      paid: column(highAward, true),
    };
  }

  protected override payloadOf({ level }: WarriorUpPassLevelTemplate): number {
    return level;
  }
}
