import { type PassAwards, type PassLevel, PassLevelRow } from '@/component';
import type { BattlePassLevelTemplate } from '@/conf/achieve/battlePass';
import { GameData } from '@/model/meta/GameData';

export const isMilestone = ({ level }: BattlePassLevelTemplate) => level % 10 === 0;

/** A level of the pass. A tap raises "E_RECEIVE" with its number. */
export class BattlePassAwardViewItem extends PassLevelRow<BattlePassLevelTemplate> {
  protected describe(template: BattlePassLevelTemplate): PassLevel {
    const { battlePassLevel, buyHigh, baseReceives, highReceives } = GameData.battlePassData;
    const { level, baseAward, highAward } = template;
    const reached = level <= battlePassLevel;
    const stateIn = (received: number[]): PassAwards['state'] =>
      received.includes(level) ? 'received' : reached ? 'due' : 'waiting';
    return {
      level,
      reached,
      bought: buyHigh,
      milestone: isMilestone(template),
      free: { awards: baseAward, state: stateIn(baseReceives) },
      paid: { awards: highAward, state: stateIn(highReceives) },
    };
  }

  protected override alsoFollows() {
    return [GameData.battlePassData];
  }

  protected override payloadOf({ level }: BattlePassLevelTemplate): number {
    return level;
  }
}
