import type { FightFormationRecord } from '@/model/meta/fight/FightFormation';
import type { FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { row, rowsOf } from '../../sheets';
import { wornBy } from '../artifact/worn';
import { spiritsOf } from '../elf/spirits';
import { PROTAGONIST } from '../warrior/heroes';
import { fightingSkills } from '../warrior/skills';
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
export const GENERAL = 1;
/** Who must be protected stands where he stands. */
const ALLIES = [3, 4];

export const powerOf = (warriors: readonly FightWarriorRecord[] = []) =>
  warriors.reduce((sum, { fc = 0 }) => sum + fc, 0);

export const isAlly = ({ type = 0 }: FightWarriorRecord) => ALLIES.includes(type);

/** What a fight allows: its kind's formation, and the point that is fought. */
export interface Ground {
  type: number;
  point: number;
}

/** A hero's template → his cell. */
export type Cells = Record<number, number>;

/** The cells on which the heroes of the line-up have last stood. */
const cellsOf = area('formation', (): Cells => ({}));
/** The defaults that were saved for other types of formations. Until then each follows the line-up. */
const defaultsOf = area('defaultFormations', (): Record<number, Cells> => ({}));

export const formationTypeOf = (type: number) => row('formationType', row('fightType', type)?.formationType ?? 0);

/** The cells that a type of formation has for the player, how many heroes it takes, and which. A point may allow less. */
export function roomOf({ profile }: Player, formationType: number, point = 0) {
  const { warriorNum = 0, levelLimit = 0 } = row('formationType', formationType) ?? {};
  const { limitPosList = [], formationLimit = 0 } = row('pvePoint', point) ?? {};
  const most = warriorNum || (rowsOf('formationNum').findLast(({ level = 0 }) => level <= profile.level)?.num ?? 0);
  return {
    open: rowsOf('formationPos').flatMap(({ pos = 0, levelReq = 0 }) =>
      levelReq <= profile.level && !limitPosList.includes(pos) ? [pos] : [],
    ),
    most: formationLimit > 0 ? Math.min(most, formationLimit) : most,
    mayJoin: ({ templateId, level = 0 }: { templateId: number; level?: number }) =>
      templateId === PROTAGONIST || level >= levelLimit,
  };
}

export type Room = ReturnType<typeof roomOf>;

export const roomOn = (player: Player, { type, point }: Ground): Room =>
  roomOf(player, formationTypeOf(type)?.id ?? GENERAL, point);

/** Puts heroes where they want to stand, as far as there is room; who finds his cell closed takes a free one. */
export function fitInto(
  { open, most, mayJoin }: Room,
  heroes: { templateId: number; level?: number }[],
  wished: Cells,
) {
  const free = [...open];
  const joining = heroes.filter(mayJoin).slice(0, Math.min(free.length, most));
  const cells: Cells = {};
  const take = (templateId: number, cell: number) => {
    if (!(templateId in cells) && free.includes(cell)) [cells[templateId]] = free.splice(free.indexOf(cell), 1);
  };
  for (const { templateId } of joining) take(templateId, wished[templateId]);
  for (const { templateId } of joining) take(templateId, free[0]);
  return cells;
}

/** How fights with that type of formation begin. */
export function defaultCells(player: Player, formationType: number, point = 0): Cells {
  const saved = defaultsOf(player)[formationType];
  const chosen = saved ? Object.keys(saved).map(Number) : lineupOf(player);
  const heroes = ownWarriors(player).filter(({ templateId }) => chosen.includes(templateId));
  return fitInto(roomOf(player, formationType, point), heroes, saved ?? cellsOf(player));
}

export function saveDefault(player: Player, formationType: number, cells: Cells) {
  if (formationType !== GENERAL) {
    defaultsOf(player)[formationType] = cells;
    return;
  }
  Object.assign(cellsOf(player), cells);
  setLineup(player, Object.keys(cells).map(Number));
  updateFc(player);
}

/** The player's side: his default for that kind of fight, as far as the point allows it, and the others ready to join. */
export function lineUp(player: Player, ground: Ground): FightFormationRecord {
  const cells = defaultCells(player, formationTypeOf(ground.type)?.id ?? GENERAL, ground.point);
  const heroes = ownWarriors(player).map((warrior) => fighterOf(player, warrior));
  for (const hero of heroes) hero.pos = cells[hero.templateId] ?? OFF_FIELD;
  const warriorList = heroes.filter(({ pos }) => pos !== OFF_FIELD);
  const candidateList = heroes.filter(({ pos }) => pos === OFF_FIELD);
  armProtagonist(player, warriorList);
  return { warriorList, candidateList, elfList: row('fightType', ground.type)?.posElf ? spiritsOf(player) : [] };
}

/** His team skills depend on who stands beside him. */
export function armProtagonist(player: Player, field: FightWarriorRecord[]) {
  const own = field.filter((one) => !isAlly(one));
  const protagonist = own.find(({ templateId }) => templateId === PROTAGONIST);
  if (protagonist) protagonist.skillList = fightingSkills(player, heroesOn(field));
}

export const heroesOn = (field: FightWarriorRecord[] = []) =>
  field.flatMap((one) => (isAlly(one) ? [] : one.templateId));

/**
 * The next fight finds the heroes as they go into this one, unless its own rules have made them stand so. True when they
 * are kept.
 */
export function keepLineup(player: Player, { type, point }: Ground, { warriorList = [] }: FightFormationRecord) {
  const { formationLimit = 0, limitPosList = [] } = row('pvePoint', point) ?? {};
  if (formationTypeOf(type)?.id !== GENERAL || formationLimit > 0 || limitPosList.length) return false;
  const heroes = warriorList.filter((one) => !isAlly(one));
  saveDefault(player, GENERAL, Object.fromEntries(heroes.map(({ templateId, pos }) => [templateId, pos!])));
  return true;
}

function fighterOf(player: Player, warrior: Warrior): FightWarriorRecord {
  const { templateId, formId, level, exp } = warrior;
  const { star = 1, awakenStage = 0 } = warrior.forms[formId];
  const attributes = attributesOf(player, warrior);
  const skills = row('warriorStar', formId, star);
  return {
    id: templateId,
    templateId,
    formId,
    profileId: player.profile.id,
    level,
    exp,
    star,
    awakenStage,
    ...(templateId === PROTAGONIST && wornBy(player.profile)),
    pos: OFF_FIELD,
    fc: fightingCapacity(attributes),
    hp: attributes.hp,
    maxHp: attributes.hp,
    morale: 2,
    skillList: [skills?.commonSkillId, skills?.finalSkillId].flatMap((skillId) =>
      skillId ? [{ skillId, level }] : [],
    ),
  };
}
