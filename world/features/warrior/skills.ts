import type { FightSkillRecord } from '@/model/meta/fight/FightSkill';
import { area } from '../../game/area';
import type { Player } from '../../game/Player';
import { needRow, row } from '../../sheets';
import { PROTAGONIST } from './heroes';
import { ACTIVE, BASE_SKILL, fightingSkillOf, kindOf, PASSIVE, STAR_SKILL } from './majorSkills';
import { warriorOf } from './warriors';

export const WORN = 2503;
const STAR_SKILL_CHANGED = 2505;
const ACTIVE_CHANGED = 2506;
const PRACTISED = 2507;
const PASSIVE_CHANGED = 2508;

/** The proficiency that a victory brings. */
const PRACTICE = 10;
/** A fight has so many buttons for team skills. */
const TEAM_BUTTONS = 3;

export interface Learnt {
  skillId: number;
  level: number;
  exp: number;
  /** Team skills aren't worn. */
  pos: number;
}

const learnt = (skillId: number, level = 1, exp = 0, pos = 0): Learnt => ({ skillId, level, exp, pos });

/** What the protagonist has learnt, alone and with his partners. */
export const skillsOf = area('skills', ({ practised }) => ({
  major: practised
    ? [
        ...[learnt(BASE_SKILL, 3, 40, 1), learnt(STAR_SKILL, 1, 0, 2), learnt(110002, 2, 60), learnt(110003, 1, 10)],
        ...[learnt(210001, 2, 20, 1), learnt(210002, 1, 0)],
      ]
    : [learnt(BASE_SKILL, 1, 0, 1)],
  team: practised ? [learnt(100001, 1, 40)] : [],
}));

/** The skill as he has it; one that he lacks joins the list at level 0. */
export function skillIn(list: Learnt[], id: number): Learnt {
  if (!list.some(({ skillId }) => skillId === id)) list.push(learnt(id, 0));
  return list.find(({ skillId }) => skillId === id)!;
}

export const majorSkillRow = (player: Player, id: number, level: number) =>
  row('majorSkill', id, warriorOf(player, PROTAGONIST).formId, level) ?? row('majorSkill', id, 0, level);

export const wornSkills = (player: Player, kind: number): Learnt[] =>
  skillsOf(player)
    .major.filter(({ skillId, pos }) => pos && kindOf(skillId) === kind)
    .sort((a, b) => a.pos - b.pos);

export const isOpenPosition = ({ profile }: Player, kind: number, pos: number) =>
  profile.level >= (row('majorSkillOpen', kind, pos)?.levelLimit ?? Number.POSITIVE_INFINITY);

/** The first group of the team skill that stands whole on the field. */
const groupOn = (field: number[], { skillId, level }: Learnt) =>
  needRow('teamSkill', skillId, level).groups!.find((group) => group.every((id) => field.includes(id)));

/** The protagonist's buttons in a fight beside these heroes. */
export function fightingSkills(player: Player, field: number[]): FightSkillRecord[] {
  const { formId } = warriorOf(player, PROTAGONIST);
  const own = wornSkills(player, ACTIVE).map(({ skillId, level }) => ({
    skillId: fightingSkillOf(skillId, formId),
    level,
  }));
  const shared = skillsOf(player).team.flatMap((skill) => {
    const partnerList = groupOn(field, skill);
    return partnerList ? [{ skillId: skill.skillId, level: skill.level, partnerList }] : [];
  });
  return [...own, ...shared.slice(0, TEAM_BUTTONS)];
}

/** Adds proficiency, up to what each level needs. */
export function practise(player: Player, majorSkills: Learnt[], teamSkills: Learnt[], exp: number) {
  const add = (skill: Learnt, most = 0) => (skill.exp = Math.min(most, skill.exp + exp));
  for (const skill of majorSkills) add(skill, majorSkillRow(player, skill.skillId, skill.level)?.exp);
  for (const skill of teamSkills) add(skill, row('teamSkill', skill.skillId, skill.level)?.exp);
  player.push(PRACTISED, { majorSkills, teamSkills });
}

/** These heroes have won. The first victory with a second position open brings the protagonist his strongest skill. */
export function learnFromVictory(player: Player, field: number[]) {
  if (!field.includes(PROTAGONIST)) return;
  const { major, team } = skillsOf(player);
  const worn = major.filter(({ pos }) => pos);
  const inUse = team.filter((skill) => groupOn(field, skill));
  practise(player, worn, inUse, PRACTICE);
  if (major.some(({ skillId }) => skillId === STAR_SKILL) || !isOpenPosition(player, ACTIVE, 2)) return;
  setStarSkill(player, 1);
  if (wornSkills(player, ACTIVE).some(({ pos }) => pos === 2)) return;
  skillIn(major, STAR_SKILL).pos = 2;
  player.push(WORN, [{ skillId: STAR_SKILL, pos: 2 }]);
}

export function setStarSkill(player: Player, level: number) {
  if (level < 1 || !majorSkillRow(player, STAR_SKILL, level)) player.refuse('沒有這個等級');
  skillIn(skillsOf(player).major, STAR_SKILL).level = level;
  player.push(STAR_SKILL_CHANGED, level);
}

/** The protagonist has taken another form. */
export function pushSkills(player: Player) {
  const ofKind = (kind: number) => skillsOf(player).major.filter(({ skillId }) => kindOf(skillId) === kind);
  player.push(ACTIVE_CHANGED, ofKind(ACTIVE));
  player.push(PASSIVE_CHANGED, ofKind(PASSIVE));
}
