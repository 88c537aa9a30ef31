import { flag, int } from '../../game/args';
import type { Player } from '../../game/Player';
import { remote, takes } from '../../game/remote';
import type { Errand } from '../../game/today';
import { row, rowsOf } from '../../sheets';
import { PROTAGONIST } from './heroes';
import { ACTIVE, kindOf, majorSkills, PASSIVE, STAR_SKILL, STUDIED } from './majorSkills';
import {
  isOpenPosition,
  type Learnt,
  majorSkillRow,
  practise,
  setStarSkill,
  skillIn,
  skillsOf,
  WORN,
  wornSkills,
} from './skills';
import { pushWarrior, warriorOf } from './warriors';

const LEARNT = 2501;
const RAISED = 2502;
const TAKEN_OFF = 2504;
const TEAM_RAISED = 2701;
const TEAM_LEARNT = 2702;

const isFirstActive = ({ skillId, pos }: Learnt) => kindOf(skillId) === ACTIVE && pos === 1;

const learntSkill = (player: Player, id: number) =>
  skillsOf(player).major.find(({ skillId }) => skillId === id) ?? player.refuse('技能尚未學會');

/** Passive skills count among his attributes. */
function weigh(player: Player, id: number) {
  if (kindOf(id) === PASSIVE) pushWarrior(player, PROTAGONIST);
}

function raise(player: Player, skill: Learnt): Learnt {
  const { skillId, level, exp } = skill;
  const next = majorSkillRow(player, skillId, level + 1) ?? player.refuse('技能已滿級');
  const { forms, formId } = warriorOf(player, PROTAGONIST);
  if (exp < (majorSkillRow(player, skillId, level)?.exp ?? 0)) player.refuse('熟練度不足');
  if (player.profile.level < (next.levelLimit ?? 0)) player.refuse('主角等級不足');
  if (forms[formId].star < (next.starLimit ?? 0)) player.refuse('主角星級不足');
  player.bag.take(next.consume ?? []);
  return Object.assign(skill, { level: level + 1, exp: 0 });
}

function raiseTeam(player: Player, skill: Learnt, group: number): Learnt {
  const { skillId, level, exp } = skill;
  const next = row('teamSkill', skillId, level + 1) ?? player.refuse('合擊技已滿級');
  const { groups = [], majorStarLimit = 0, warriorStarLimit = 0, dramaLimit, consume = [] } = next;
  if (exp < (row('teamSkill', skillId, level)?.exp ?? 0)) player.refuse('熟練度不足');
  for (const id of groups[group - 1] ?? player.refuse('組合不存在')) {
    const star = Math.max(...Object.values(warriorOf(player, id).forms).map((form) => form.star));
    if (star < (id === PROTAGONIST ? majorStarLimit : warriorStarLimit)) player.refuse('星級不足');
  }
  if (dramaLimit && !player.profile.simpleData.finishDrama?.includes(dramaLimit)) player.refuse('任務尚未完成');
  player.bag.take(consume);
  return Object.assign(skill, { level: level + 1, exp: 0 });
}

/** Whatever he has learnt stands where a place is free. */
function fillPlaces(player: Player) {
  for (const skill of skillsOf(player).major) {
    const kind = kindOf(skill.skillId);
    const taken = wornSkills(player, kind).map(({ pos }) => pos);
    const free = rowsOf('majorSkillOpen').find(
      ({ type, pos = 0 }) => type === kind && !taken.includes(pos) && isOpenPosition(player, kind, pos),
    );
    if (free && skill.level && !skill.pos) skill.pos = free.pos!;
  }
}

/** The skills of the protagonist and of his team. */
export default remote({
  today: [
    ...majorSkills.flatMap(({ id }): Errand[] => [
      ['learnSkill', id],
      ['upgradeSkill', id, false],
    ]),
    fillPlaces,
  ],

  methods: {
    learnSkill: takes([int], (player, id) => {
      const skill = skillIn(skillsOf(player).major, id);
      if (skill.level || majorSkillRow(player, id, 1)?.category !== STUDIED) player.refuse('無法學習該技能');
      player.push(LEARNT, raise(player, skill));
    }),

    /** A new star may bring the first level of his strongest skill, too. */
    upgradeSkill: takes([int, flag], (player, id) => {
      const skill = id === STAR_SKILL ? skillIn(skillsOf(player).major, id) : learntSkill(player, id);
      player.push(RAISED, raise(player, skill));
      weigh(player, id);
    }),

    /** Who stood there is taken off, unless the first active position would be left empty: then the two change places. */
    equipSkill: takes([int, int], (player, id, pos) => {
      const skill = learntSkill(player, id);
      if (!isOpenPosition(player, kindOf(id), pos)) player.refuse('技能位尚未開啟');
      const other = wornSkills(player, kindOf(id)).find((one) => one.pos === pos && one !== skill);
      if (isFirstActive(skill) && !other) player.refuse('第一個主動技能不能卸下');
      if (other) other.pos = isFirstActive(skill) ? 1 : 0;
      skill.pos = pos;
      player.push(WORN, other ? [skill, other] : [skill]);
      weigh(player, id);
    }),

    unequipSkill: takes([int], (player, id) => {
      const skill = learntSkill(player, id);
      if (isFirstActive(skill)) player.refuse('第一個主動技能不能卸下');
      skill.pos = 0;
      player.push(TAKEN_OFF, { skillId: id });
      weigh(player, id);
    }),

    learnTeamSkill: takes([int, int], (player, id, group) => {
      const skill = skillIn(skillsOf(player).team, id);
      if (skill.level) player.refuse('合擊技已啟動');
      player.push(TEAM_LEARNT, raiseTeam(player, skill, group));
    }),

    upgradeTeamSkill: takes([int, int], (player, id, group) => {
      const skill = skillIn(skillsOf(player).team, id);
      if (!skill.level) player.refuse('合擊技尚未啟動');
      player.push(TEAM_RAISED, raiseTeam(player, skill, group));
    }),
  },

  areas: (player) => ({
    majorSkillData: { skillList: skillsOf(player).major },
    teamSkillData: { skillList: skillsOf(player).team },
  }),

  attributes(add, player, { templateId }) {
    if (templateId !== PROTAGONIST) return;
    for (const { skillId, level } of wornSkills(player, PASSIVE)) {
      add(majorSkills.find(({ id }) => id === skillId)?.gain, level);
    }
  },

  switches: {
    '傳授技能 (110003 120002 210004)': (player, value) => {
      const skill = skillIn(skillsOf(player).major, Number(value) || 120002);
      if (skill.level || !majorSkillRow(player, skill.skillId, 1)) player.refuse('無法傳授該技能');
      skill.level = 1;
      player.push(LEARNT, { ...skill, notify: true });
    },
    熟練度全滿: (player) => practise(player, skillsOf(player).major, skillsOf(player).team, Number.POSITIVE_INFINITY),
    '專屬絕技 (等級)': (player, level) => setStarSkill(player, Number(level) || 2),
  },
});
