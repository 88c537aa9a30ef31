import { FightWarriorView } from '@/component/fight/FightWarriorView';
import type { Point } from '@/engine';
import { type FightFormation, SIDE_ATTACKER } from '@/model/meta/fight/FightFormation';
import type { FightWarrior } from '@/model/meta/fight/FightWarrior';
import type { FightView } from '../FightView';

export const sideOf = ({ record }: FightView, { side }: FightWarrior): FightFormation =>
  side === SIDE_ATTACKER ? record.attacker : record.defender;

/** Gives a fighter his figure, ready to fight. One that he still had there makes way. */
export function enterField(view: FightView, warrior: FightWarrior, { x, y }: Point): FightWarriorView {
  view.warriorMap[warrior.id]?.destroy();
  warrior.action = 'prepare';
  const fighter = view.container.addChild(new FightWarriorView()).pos(x, y);
  fighter.setWarrior(warrior);
  if (warrior.isNpcMajor()) fighter.setFlags(FightWarriorView.FLAG_BARS | FightWarriorView.FLAG_NAME);
  view.warriorMap[warrior.id] = fighter;
  return fighter;
}

/** A fighter who has come onto the field belongs to his side's list. */
export function enterSide(view: FightView, warrior: FightWarrior, joinsTeam = false): void {
  const formation = sideOf(view, warrior);
  if (!formation.warriorList.includes(warrior)) {
    formation.warriorList.push(warrior);
    formation.refreshFormation(true);
  }
  if (joinsTeam && warrior.side === SIDE_ATTACKER && view.record.attackerTeam) view.warriorAddRefresh();
}

/** Takes a fighter out of a side's list. Says whether he was there. */
export function leaveSide({ warriorList }: FightFormation, warrior: FightWarrior): boolean {
  const at = warriorList.indexOf(warrior);
  if (at >= 0) warriorList.splice(at, 1);
  return at >= 0;
}
