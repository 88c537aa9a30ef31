import { row } from '../../../sheets';

/** Whom a skill reaches, counted from its target. */
export type Reach = 'one' | 'row' | 'column' | 'all' | 'own';

export interface SkillRule {
  reach: Reach;
  /** Part of its target's life that it takes from an equal enemy; below 0 it heals. */
  power: number;
  remote: boolean;
  moraleCost: number;
  /** Several heroes strike together, for a full bar of qi. */
  team: boolean;
  /** Rounds until it can be used again. */
  rest: number;
  buff?: number;
}

export const STUNNED = 202;
export const SHIELDED = 230;
const BURNING = 205;
const POISONED = 204;
const BREACHED = 103;
const BRAVE = 101;
const FIRM = 102;
const MENDING = 222;
const HIDDEN = 115;
const FURIOUS = 213;
const GIANT = 231;

/** How many rounds each buff lasts, and what it takes or gives each round, in parts of the whole life. */
export const buffRules: Record<number, { rounds: number; life?: number; strength?: number; armour?: number }> = {
  [BRAVE]: { rounds: 2, strength: 1.3 },
  [FIRM]: { rounds: 2, armour: 0.7 },
  [BREACHED]: { rounds: 2, armour: 1.3 },
  [HIDDEN]: { rounds: 1, armour: 0.5 },
  [STUNNED]: { rounds: 1 },
  [POISONED]: { rounds: 2, life: -0.04 },
  [BURNING]: { rounds: 2, life: -0.05 },
  [FURIOUS]: { rounds: 2, strength: 1.5, armour: 1.2 },
  [MENDING]: { rounds: 2, life: 0.06 },
  [SHIELDED]: { rounds: 2, armour: 0.5 },
  [GIANT]: { rounds: 3, strength: 1.2 },
  [209]: { rounds: 1, strength: 0.5 },
};

/** Skills with a way of their own. Any other strikes one enemy, and a hero's strongest one a whole row. */
const special: Record<number, Partial<SkillRule>> = {
  6001: { buff: STUNNED },
  6002: { reach: 'column', buff: BURNING },
  6003: { reach: 'row', buff: POISONED, power: 0.2 },
  6004: { reach: 'own', power: 0, buff: SHIELDED },
  6005: { reach: 'own', power: -0.3, buff: MENDING },
  6101: { reach: 'all', power: 0.5, team: true },
  6102: { reach: 'column', power: 0.7, team: true, buff: BREACHED },
  110003: { reach: 'one', buff: STUNNED },
  120002: { reach: 'own', power: 0, buff: SHIELDED },
};

const HEALING = /療|護身|護帳|渡厄/;
const USUAL_POWER = 0.3;

export function ruleOf(skillId: number): SkillRule {
  const { name = '', attPer = 100, remote = false, moraleCost = 0, heji = false } = row('skill', skillId) ?? {};
  const heals = moraleCost > 0 && HEALING.test(name);
  return {
    reach: moraleCost > 0 ? (heals ? 'own' : 'row') : 'one',
    power: heals ? -USUAL_POWER : (USUAL_POWER * attPer) / (moraleCost > 0 ? 150 : 100),
    remote,
    moraleCost,
    team: false,
    rest: moraleCost > 0 ? 1 : 0,
    ...(heji && { reach: 'all', team: true, moraleCost: 0, rest: 0 }),
    ...special[skillId],
  };
}
