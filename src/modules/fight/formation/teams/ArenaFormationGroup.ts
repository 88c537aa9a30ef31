import { Flagable } from '@/model/meta/Flagable';
import type { FightFormation } from '@/model/meta/fight/FightFormation';

/** One of the teams that fight one after another. */
export class ArenaFormationGroup extends Flagable {
  /** It is being arranged. */
  static readonly FLAG_SELECTED = 1;

  constructor(
    /** Its place as it shows now, from 1. */
    public num: number,
    readonly formation: FightFormation,
  ) {
    super();
  }

  static listOf(formations: readonly FightFormation[]): ArenaFormationGroup[] {
    return formations.map((formation, i) => new ArenaFormationGroup(i + 1, formation));
  }

  /** Marks one of them. False when there is none at that place. */
  static select(groups: readonly ArenaFormationGroup[], index: number): boolean {
    if (!groups[index]) return false;
    for (const [i, group] of groups.entries()) group.setFlag(ArenaFormationGroup.FLAG_SELECTED, i === index);
    return true;
  }
}

export const teamName = (num: number) => `隊伍${num}`;
