import { finalSkillOf, forms, PROTAGONIST } from './heroes';

export const [ACTIVE, PASSIVE] = [1, 2];
/** He is born with it, the server teaches it, or he studies it. */
export const [INBORN, TAUGHT, STUDIED] = [1, 2, 3];

export const BASE_SKILL = 110001;
/** His strongest one. It is another in each of his forms, and rises with his stars. */
export const STAR_SKILL = 160001;

export const SKILL_PAGE = 34000351;
export const TEAM_SCORE = 34000352;

export const majorForms = forms.filter(({ warriorId }) => warriorId === PROTAGONIST);

/** A skill of the protagonist. The first two digits of its id are its type among the skills. */
export interface MajorSkill {
  id: number;
  category: number;
  /** The player's level from which it can be learnt. */
  from: number;
  star?: number;
  hide?: boolean;
  /** What each of its levels adds while it is worn. */
  gain?: Record<string, number>;
}

export const majorSkills: MajorSkill[] = [
  { id: BASE_SKILL, category: INBORN, from: 1 },
  { id: 110002, category: STUDIED, from: 12 },
  { id: 110003, category: TAUGHT, from: 1 },
  { id: 120001, category: STUDIED, from: 18 },
  { id: 120002, category: TAUGHT, from: 1 },
  { id: STAR_SKILL, category: INBORN, from: 1 },
  { id: 160002, category: STUDIED, from: 65 },
  { id: 160003, category: STUDIED, from: 30, star: 5, hide: true },
  { id: 210001, category: INBORN, from: 1, gain: { hp: 200 } },
  { id: 210002, category: STUDIED, from: 12, gain: { phyAtt: 30 } },
  { id: 210003, category: STUDIED, from: 25, star: 4, gain: { phyDef: 20, magDef: 20 } },
  { id: 210004, category: TAUGHT, from: 1, gain: { agi: 10 } },
];

export const skillTypeOf = (id: number) => Math.floor(id / 10_000);
export const kindOf = (id: number) => (skillTypeOf(id) > 20 ? PASSIVE : ACTIVE);

/** The row among the skills that he fights with. */
export const fightingSkillOf = (id: number, formId: number) => (id === STAR_SKILL ? finalSkillOf(formId) : id);
