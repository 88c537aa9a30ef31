import { type FightAction, FightOp } from '@/model/meta/fight/FightAction';
import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import type { FightInit } from '@/model/meta/fight/FightRecord';
import { row } from '../../../sheets';
import { PROTAGONIST } from '../../warrior/heroes';
import type { FightTypeRow } from '../sheets/fightType';
import { elfStrikes } from './arts';
import { ATTACKER, Battle, DEFENDER, type Fighter, recordOf } from './Battle';
import { fightScripts } from './scripts';

const USUAL_ROUNDS = 20;
/** How hard the sides strike then. */
const DOOM = { [ATTACKER]: 0.01, [DEFENDER]: 9 };

export interface FightOrder {
  data: FightInit;
  seed: number;
  /** The protagonist waits for the player at each of his turns. */
  byHand: boolean;
  /** The skills that the player has chosen so far; 0 leaves it to the server. */
  choices: readonly number[];
  /** Names a fight whose course is laid down. */
  script?: string;
  bodies?: Battle['bodies'];
  /** The attacker loses, however strong he is. */
  isDoomed?: boolean;
  /**
   * For kinds that pause before each later wave: the cells on which the heroes, by their ids, have gone into each of those so
   * far. Without it nobody is waited for.
   */
  pauses?: readonly Cells[];
}

export type Cells = Record<number, number>;

/**
 * The whole fight as the client plays it, up to its result, the player's next choice or the next pause. The same order always gives the
 * same fight, so one more choice only adds to it.
 * `skips`: the server makes all further choices.
 */
export const simulateFight = (order: FightOrder, skips = false): FightAction[] => playFight(order, skips).actions;

/** The field as it stands after those actions. */
export function playFight(order: FightOrder, skips = false): Battle {
  const { data, seed, byHand, choices, script = '', isDoomed, pauses, bodies = {} } = order;
  const battle = new Battle(data, seed);
  battle.bodies = bodies;
  const course = fightScripts[script];
  if (!course) battle.armour = row<FightTypeRow>('fightType', data.type)?.armour ?? 1;
  // One line-up meets all waves, and keeps its wounds.
  const holdsOut = !!row('fightType', data.type)?.pauseFormation;
  const waves = wavesOf(data, holdsOut);
  const open = [...choices];
  let won = 0;

  for (const [wave, sides] of waves.entries()) {
    if (wave > 0 && !holdsOut) clearField(battle);
    if (waves.length > 1) battle.note(FightOp.WAVE, { wave: wave + 1, first: battle.formationId(ATTACKER) });
    if (wave > 0) lineUp(battle, holdsOut ? [undefined, sides[1]] : sides);
    if (wave > 0 && holdsOut) {
      for (const one of battle.fighters) one.buffs.clear();
      if (pauses && pauses.length < wave && !skips) return battle;
      regroup(battle, pauses?.[wave - 1] ?? {});
    }
    battle.round = 0;
    for (let round = 1; round <= (data.maxRound || USUAL_ROUNDS) && isUndecided(battle); round++) {
      battle.beginRound();
      course?.tide?.(battle, round, wave);
      if (isDoomed) Object.assign(battle.edge, DOOM);
      course?.rounds?.[wave * 10 + round]?.(battle);
      battle.bury();
      if (!course) callSpirit(battle, sides[0], round);
      for (const fighter of turns(battle)) {
        if (!isUndecided(battle)) break;
        if (!battle.canAct(fighter) || !battle.fighters.includes(fighter)) continue;
        let choice = 0;
        // With nothing but skills that he can't pay he strikes a plain blow, and the player isn't asked.
        const hasChoice = fighter.skillList?.some(({ skillId }) => battle.canUse(fighter, skillId));
        if (byHand && hasChoice && fighter.templateId === PROTAGONIST && fighter.side === ATTACKER) {
          battle.tellRest(fighter);
          battle.note(FightOp.MAJOR_WAIT, { warriorId: fighter.id });
          if (!open.length && !skips) return battle;
          choice = open.shift() ?? 0;
        }
        battle.use(fighter, battle.canUse(fighter, choice) ? choice : battle.choose(fighter));
      }
      battle.endRound();
    }
    const result = isWon(battle) ? 1 : 0;
    won += result;
    if (waves.length > 1) battle.note(FightOp.WAVE_RESULT, { result, wave: wave + 1 });
    if (row('fightType', data.type)?.multiple) battle.dropQi();
    if (holdsOut && !result) break;
  }
  const isVictory = holdsOut ? won === waves.length : won * 2 > waves.length;
  battle.note(FightOp.RESULT, { fightId: data.id, score: isVictory ? 1 : 0, ...(holdsOut && { winWave: won }) });
  return battle;
}

type Sides = [attacker: FightFormationRecord | undefined, defender: FightFormationRecord | undefined];

/** Teams fight one formation after another. An empty one loses its wave. */
function wavesOf({ attacker, defender, attackerTeam, defenderTeam }: FightInit, holdsOut: boolean): Sides[] {
  const others = defenderTeam?.formationList ?? [defender];
  const own = holdsOut ? others.map(() => attacker) : (attackerTeam?.formationList ?? [attacker]);
  return own.map((formation, i): Sides => [formation, others[i]]);
}

/** Whoever still stands after a wave leaves. */
function clearField(battle: Battle) {
  battle.together(() => {
    for (const one of battle.fighters) battle.note(FightOp.DISAPPEAR, { warriorId: one.id });
  });
  battle.fighters = [];
}

function lineUp(battle: Battle, [attacker, defender]: Sides) {
  battle.together(() => {
    for (const record of attacker?.warriorList ?? [])
      battle.note(FightOp.WARRIOR, { warrior: battle.join(record, ATTACKER) });
    for (const record of defender?.warriorList ?? [])
      battle.note(FightOp.WARRIOR, { warrior: battle.join(record, DEFENDER) });
  });
  battle.weigh();
}

/** Who watches the fight later has to see the moves, too. */
function regroup(battle: Battle, cells: Cells) {
  battle.together(() => {
    for (const one of battle.of(ATTACKER)) {
      if ((cells[one.id] ?? one.pos) === one.pos) continue;
      one.pos = cells[one.id];
      battle.note(FightOp.WARRIOR, { warrior: recordOf(one) });
    }
  });
}

/** The attacker's spirit on the position of this round strikes before anybody else. */
function callSpirit(battle: Battle, formation: FightFormationRecord | undefined, round: number) {
  const spirit = formation?.elfList?.find(({ pos }) => pos === round);
  if (spirit) elfStrikes(battle, spirit.id!, false, row('elfStar', spirit.templateId, spirit.star ?? 1)?.skill);
}

/** The sides act by turns, each from its front to its back. */
function turns(battle: Battle): Fighter[] {
  const byPlace = (a: Fighter, b: Fighter) => a.pos - b.pos;
  const own = battle.of(ATTACKER).sort(byPlace);
  const others = battle.of(DEFENDER).sort(byPlace);
  const count = Math.max(own.length, others.length);
  return Array.from({ length: count }, (_, i) => [own[i], others[i]])
    .flat()
    .filter((one) => one !== undefined);
}

const isUndecided = (battle: Battle) => battle.of(ATTACKER).length > 0 && battle.of(DEFENDER).length > 0;
const isWon = (battle: Battle) => battle.of(DEFENDER).length === 0 && battle.of(ATTACKER).length > 0;
