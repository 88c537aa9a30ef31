import type { PvePointTemplate } from '@/conf/pve/pve';
import { Updater } from '@/model/meta/Updater';
import { DebugFightFormation } from './DebugFightFormation';

/** The fight that the developer's console puts together. */
export class DebugFightData extends Updater {
  readonly attacker = new DebugFightFormation();
  readonly defender = new DebugFightFormation();
  /** Who can be fought, in the order in which the console steps through them. */
  allPointList: PvePointTemplate[] = [];
  fightBg = '';

  /** Sides that stood here before, as they were edited, by their point or player. */
  attackFormationMap = new Map<number, DebugFightFormation>();
  defendFormationMap = new Map<number, DebugFightFormation>();

  /** Keeps both sides as they are now. */
  updateFormationMap(): void {
    keep(this.attacker, this.attackFormationMap);
    keep(this.defender, this.defendFormationMap);
  }
}

function keep(side: DebugFightFormation, kept: Map<number, DebugFightFormation>) {
  if (!side.playerId) return;
  const copy = new DebugFightFormation();
  copy.setData(side);
  kept.set(side.playerId, copy);
}
