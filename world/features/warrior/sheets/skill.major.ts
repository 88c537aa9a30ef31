import { type RowOf, sheet } from '../../../game/sheet';
import { skillTypeOf } from '../majorSkills';

type Skill = RowOf<'skill'>;

/** What a skill is good for. */
const [HARM, CONTROL, HELP] = [1, 2, 3];

const blade: Skill = { skillAct: 'attack', hurtEff: 'hurt_slash', hurtSound: 'blade_hit', trend: HARM };
const care: Skill = { skillAct: 'skill', actionEff: 'skill_heal', preHurtSound: 'bell_soft', attPer: 0, trend: HELP };
const spell = (actionEff: string, hurtEff: string, hurtSound: string): Skill => ({
  skillAct: 'skill',
  remote: true,
  trend: HARM,
  actionEff,
  hurtEff,
  hurtSound,
});

const own = (id: number, name: string, desc: string, more: Skill = { trend: HELP }): Skill => ({
  id,
  name,
  desc,
  icon: String(id),
  type: skillTypeOf(id),
  majorSkillId: id,
  level: 4,
  ...more,
});

const team = (id: number, name: string, attPer: number, trend: number, desc: string): Skill => ({
  id,
  name,
  desc,
  attPer,
  icon: String(id),
  type: 1,
  level: 5,
  heji: true,
  moraleCost: 4,
  ...spell('skill_team', 'hurt_team', 'drum_heavy'),
  trend,
});

/** What the protagonist learns, alone and with his partners. His strongest skills stand with those of all forms. */
export default sheet<Skill>([
  own(110001, '揮刃', '攻擊一名敵人，造成<#o>{100+8}%<#n>傷害。', { ...blade, attPer: 100, level: 1 }),
  own(110002, '穿雲劍', '一劍穿雲，對一名敵人造成<#o>{120+10}%<#n>傷害。', {
    ...blade,
    attPer: 120,
    hurtEff: 'hurt_blades',
  }),
  own(110003, '驚雷掌', '掌中藏雷，對一名敵人造成<#o>{80+8}%<#n>傷害，並使其<#o>暈眩<#n>一回合。', {
    ...spell('skill_thunder', 'hurt_boom', 'drum_heavy'),
    attPer: 80,
    moraleCost: 1,
    trend: CONTROL,
  }),
  own(120001, '春風療傷', '春風過處，為夥伴恢復<#o>{30+3}%<#n>生命。', { ...care, moraleCost: 2 }),
  own(120002, '金鐘護體', '罡氣成鐘，為夥伴擋下一半傷害，持續<#o>2<#n>回合。', { ...care, moraleCost: 2 }),
  own(160002, '燎原火', '星火燎原，對一排敵人造成<#o>{200+15}%<#n>傷害。', {
    ...spell('skill_fire', 'hurt_fire', 'hit_fire'),
    attPer: 200,
    moraleCost: 3,
    level: 5,
  }),
  own(160003, '千山暮雪', '暮雪漫天，對一排敵人造成<#o>{280+20}%<#n>傷害。', {
    ...spell('skill_ice', 'hurt_ice', 'hit_ice'),
    attPer: 280,
    moraleCost: 4,
    level: 6,
  }),
  own(210001, '養氣訣', '吐納綿長，生命提升<#o>{200+200}<#n>。'),
  own(210002, '劍心', '心與劍合，物理攻擊提升<#o>{30+30}<#n>。', { trend: HARM }),
  own(210003, '鐵骨', '千錘百鍊，兩種防禦各提升<#o>{20+20}<#n>。'),
  own(210004, '踏風', '身輕如燕，身法提升<#o>{10+10}<#n>。'),

  team(100001, '渡江雙劍', 220, HARM, '與夥伴踏葦而來，劍氣橫江，對全體敵人造成<#o>{220+30}%<#n>傷害。'),
  team(100002, '墨雨霜天', 250, HARM, '潑墨成雨，落地凝霜，對全體敵人造成<#o>{250+30}%<#n>傷害。'),
  team(100003, '百草鎮嶽陣', 260, CONTROL, '三人結陣，藤生石走，對全體敵人造成<#o>{260+35}%<#n>傷害。'),
  team(100004, '霽月長明', 320, HARM, '雪霽月出，長夜如晝，對全體敵人造成<#o>{320+40}%<#n>傷害。'),
]);
