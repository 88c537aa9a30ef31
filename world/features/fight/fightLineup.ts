import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { row, rowsOf } from '../../sheets';
import { PROTAGONIST } from '../warrior/heroes';
import {
  attributesOf,
  fightingCapacity,
  lineupOf,
  ownWarriors,
  setLineup,
  updateFc,
  type Warrior,
} from '../warrior/warriors';

export const OFF_FIELD = -1;
const GENERAL = 1;
const SPIRIT = 5;
/** Who must be protected stands where he stands. */
const ALLIES = [3, 4];

export const isAlly = ({ type = 0 }: FightWarriorRecord) => ALLIES.includes(type);

/** What a fight allows: its kind's formation, and the point that is fought. */
export interface Ground {
  type: number;
  point: number;
}

/** The cells on which the heroes have last fought, by their templates. */
const cellsOf = area('formation', (): Record<number, number> => ({}));

export const formationTypeOf = (type: number) => row('formationType', row('fightType', type)?.formationType ?? 0);

export function openCells({ profile }: Player, { point }: Ground): number[] {
  const closed = row('pvePoint', point)?.limitPosList ?? [];
  return rowsOf('formationPos').flatMap(({ pos = 0, levelReq = 0 }) =>
    levelReq <= profile.level && !closed.includes(pos) ? [pos] : [],
  );
}

export function mostHeroes({ profile }: Player, { type, point }: Ground): number {
  const byLevel = rowsOf('formationNum').findLast(({ level = 0 }) => level <= profile.level)?.num ?? 0;
  const most = formationTypeOf(type)?.warriorNum || byLevel;
  const limit = row('pvePoint', point)?.formationLimit ?? 0;
  return limit > 0 ? Math.min(most, limit) : most;
}

export const hasLevelFor = ({ type }: Ground, { templateId, level = 0 }: FightWarriorRecord) =>
  templateId === PROTAGONIST || level >= (formationTypeOf(type)?.levelLimit ?? 0);

/** The player's side: his line-up where it stood last, as far as the fight allows it, and the others ready to join. */
export function lineUp(player: Player, ground: Ground): FightFormationRecord {
  const heroes = ownWarriors(player).map((warrior) => fighterOf(player, warrior));
  const lineup = lineupOf(player);
  const free = openCells(player, ground);
  const warriorList = heroes
    .filter((hero) => lineup.includes(hero.templateId) && hasLevelFor(ground, hero))
    .slice(0, Math.min(free.length, mostHeroes(player, ground)));
  const take = (cell: number | undefined) =>
    free.includes(cell!) ? free.splice(free.indexOf(cell!), 1)[0]! : OFF_FIELD;
  for (const hero of warriorList) hero.pos = take(cellsOf(player)[hero.templateId]);
  for (const hero of warriorList) if (hero.pos === OFF_FIELD) hero.pos = take(free[0]);
  const candidateList = heroes.filter((hero) => !warriorList.includes(hero));
  return { warriorList, candidateList, elfList: row('fightType', ground.type)?.posElf ? spiritsOf(player) : [] };
}

/** The next fight finds the heroes as they go into this one, unless its own rules have made them stand so. */
export function keepLineup(player: Player, { type, point }: Ground, { warriorList = [] }: FightFormationRecord) {
  const { formationLimit = 0, limitPosList = [] } = row('pvePoint', point) ?? {};
  if (formationTypeOf(type)?.id !== GENERAL || formationLimit > 0 || limitPosList.length) return;
  const heroes = warriorList.filter((one) => !isAlly(one));
  for (const { templateId, pos } of heroes) cellsOf(player)[templateId] = pos!;
  setLineup(
    player,
    heroes.map(({ templateId }) => templateId),
  );
  updateFc(player);
}

function fighterOf(player: Player, warrior: Warrior): FightWarriorRecord {
  const { templateId, formId, level, exp } = warrior;
  const { star = 1, awakenStage = 0 } = warrior.forms[formId];
  const attributes = attributesOf(player, warrior);
  const skills = row('warriorStar', formId, star);
  return {
    ...{ id: templateId, templateId, formId, profileId: player.profile.id, level, exp, star, awakenStage },
    ...{ pos: OFF_FIELD, fc: fightingCapacity(attributes), hp: attributes.hp, maxHp: attributes.hp, morale: 2 },
    skillList: [skills?.commonSkillId, skills?.finalSkillId].flatMap((skillId) =>
      skillId ? [{ skillId, level }] : [],
    ),
  };
}

/** Who has played for long has a spirit of every kind with him. */
function spiritsOf({ practised, profile }: Player): FightWarriorRecord[] {
  return (practised ? rowsOf('elf') : []).map(({ id = 0 }, i) => ({
    ...{ id: 7001 + i, templateId: id, type: SPIRIT, profileId: profile.id },
    ...{ pos: i + 1, level: 1, star: 1, hp: 1, maxHp: 1 },
  }));
}
