import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import { FightWarrior, type FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { Updater } from '@/model/meta/Updater';

/** A fighter whose strength a developer can change. */
export class DebugFightWarrior extends FightWarrior {
  /** What is added to each attribute, by its name. */
  extraAttr: Record<string, number> = {};
  /** Multiplies his own attributes. */
  attrRate = 1;
}

/** One side of the fight that the developer's console puts together. */
export class DebugFightFormation extends Updater {
  id = 0;
  /** The point or the player whose line-up it is; 0: none is chosen yet. */
  playerId = 0;
  fc = 0;
  qi = 0;
  /** Multiplies the attributes of all. */
  attrRate = 1;
  warriorList: DebugFightWarrior[] = [];
  candidateList: DebugFightWarrior[] = [];

  /** Takes a line-up of the server, or another side with its edits. The fighters become its own. */
  override setData(source: FightFormationRecord | DebugFightFormation, side = 0): void {
    const copy = (one: FightWarriorRecord | DebugFightWarrior, usualPos: number) => {
      const warrior = new DebugFightWarrior();
      warrior.setData({ ...one, pos: one.pos ?? usualPos });
      return Object.assign(warrior, { side, extraAttr: { ...warrior.extraAttr } });
    };
    const { warriorList = [], candidateList = [] } = source;
    super.setData({ qi: 0, attrRate: 1, ...source });
    this.warriorList = warriorList.map((one) => copy(one, 0));
    this.candidateList = candidateList.map((one) => copy(one, -1));
  }
}
