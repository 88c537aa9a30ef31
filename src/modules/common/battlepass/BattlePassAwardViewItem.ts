import { type PassAwards, type PassLevel, PassLevelRow } from '@/component';
import type { BattlePassLevelTemplate } from '@/conf/achieve/battlePass';
import type { BountyPass } from './BountyPass';

/** A level of one of the passes. */
export interface PassStep {
  pass: BountyPass;
  template: BattlePassLevelTemplate;
}

export const isMilestone = ({ template }: PassStep) => template.level % 10 === 0;

/** A level of the pass. A tap raises "E_RECEIVE" with its number. */
export class BattlePassAwardViewItem extends PassLevelRow<PassStep> {
  protected describe(step: PassStep): PassLevel {
    const { level, baseAward, highAward } = step.template;
    const { maxLevel } = step.pass.getData();
    const state = step.pass.getState();
    const reached = level <= state.level;
    const stateIn = (received: readonly number[]): PassAwards['state'] =>
      received.includes(level) ? 'received' : reached ? 'due' : 'waiting';
    return {
      level: level > maxLevel ? `${maxLevel}+` : level,
      reached,
      bought: state.isBought,
      milestone: isMilestone(step),
      free: { awards: baseAward, state: stateIn(state.baseReceives) },
      paid: { awards: highAward, state: stateIn(state.highReceives) },
    };
  }

  protected override alsoFollows({ pass }: PassStep) {
    return [pass.getData()];
  }

  protected override payloadOf({ template }: PassStep): number {
    return template.level;
  }
}
