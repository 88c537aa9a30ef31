import { type RowOf, sheet } from '../../../game/sheet';
import { finalSkillOf, forms, PROTAGONIST } from '../../warrior/heroes';
import { STAR_SKILL, skillTypeOf } from '../../warrior/majorSkills';

const ACTIVE = 1;
const PASSIVE = 2;

const passive = (id: number, name: string, desc: string): RowOf<'skill'> => ({
  id,
  name,
  icon: String(id),
  type: PASSIVE,
  level: 1,
  desc,
});

type Look = Pick<RowOf<'skill'>, 'skillAct' | 'actionEff' | 'hurtEff' | 'hurtSound' | 'preHurtSound'>;

/** How strong skills look, by the element of who uses them. */
const looks: Record<number, Look> = {
  1: { actionEff: 'skill_slash', hurtEff: 'hurt_blades', hurtSound: 'blade_heavy' },
  2: { actionEff: 'skill_poison', hurtEff: 'hurt_poison', hurtSound: 'hit_wood' },
  3: { actionEff: 'skill_ice', hurtEff: 'hurt_ice', hurtSound: 'hit_ice' },
  4: { actionEff: 'skill_fire', hurtEff: 'hurt_fire', hurtSound: 'hit_fire' },
  5: { actionEff: 'skill_thunder', hurtEff: 'hurt_boom', hurtSound: 'drum_heavy' },
};
const blow: Look = { skillAct: 'attack', hurtEff: 'hurt_slash', hurtSound: 'blade_hit' };
const bolt: Look = { skillAct: 'skill', hurtEff: 'hurt_bolt', hurtSound: 'hit_ice' };
const team: Look = { actionEff: 'skill_team', hurtEff: 'hurt_team', hurtSound: 'drum_heavy' };
const help: Look = { skillAct: 'skill', actionEff: 'skill_heal', preHurtSound: 'bell_soft' };

/** It is never learnt: fights bring it. */
const art = (id: number, name: string, desc: string, look: Look, more: RowOf<'skill'> = {}): RowOf<'skill'> => ({
  id,
  name,
  icon: String(id),
  type: ACTIVE,
  level: 4,
  attPer: 100,
  desc,
  ...look,
  ...more,
});

/** What heroes can do. Numbers as "{10+5}" grow by 5 with each level. */
export default sheet<RowOf<'skill'>>([
  {
    id: 1001,
    name: '揮刃',
    icon: '1001',
    type: ACTIVE,
    level: 1,
    attPer: 100,
    desc: '攻擊一名敵人，造成100%傷害。',
    ...blow,
  },
  {
    id: 1002,
    name: '靈彈',
    icon: '1002',
    type: ACTIVE,
    level: 1,
    attPer: 100,
    remote: true,
    desc: '攻擊一名敵人，造成100%仙術傷害。',
    ...bolt,
  },
  // 戰鬥
  art(6001, '斷筋', '攻擊一名敵人，造成100%傷害並使其暈眩。', blow, { buffDelay: 4 }),
  art(
    6002,
    '燎原',
    '烈火燒過一列敵人，造成100%仙術傷害並使其灼燒。',
    { skillAct: 'skill', ...looks[4] },
    { moraleCost: 2, remote: true, flag: 2 },
  ),
  art(
    6003,
    '瘴霧',
    '毒霧籠罩一排敵人，造成少量仙術傷害並使其中毒。',
    { skillAct: 'skill', ...looks[2] },
    { moraleCost: 2, remote: true },
  ),
  art(6004, '金鐘', '為己方全體罩上護盾。', help, { attPer: 0 }),
  art(6005, '回春', '治療己方全體，並持續恢復生命。', help, { attPer: 0, moraleCost: 2 }),
  art(6006, '援護', '同伴遇襲時，挺身替他擋下。', blow),
  art(6007, '化形', '化作另一種模樣作戰。', help),
  art(6008, '分影', '分出一個影子並肩作戰。', help),
  art(6009, '吞噬', '吞下一名敵人，使其暫時離場。', { hurtEff: 'hurt_boom', preHurtSound: 'drum_heavy' }),
  art(6010, '還魂', '使倒下的同伴重新站起。', help),
  art(6011, '提線', '牽動一名敵人，令其為己方出手。', { ...help, hurtEff: 'skill_common_chongshengmishu' }),
  art(6012, '不滅', '受到致命一擊時不會倒下。', help),
  art(6013, '疊影', '以數道影子接連攻擊一名敵人。', { ...blow, hurtEff: 'hurt_blades' }),
  // 合擊
  art(
    6101,
    '江山一筆',
    '與夥伴合力一擊，對全體敵人造成傷害。',
    { ...team, skillAct: 'attack' },
    { heji: true, attPer: 250, remote: true },
  ),
  art(
    6102,
    '寒火同爐',
    '與夥伴合力攻擊一列敵人，並削弱其防禦。',
    { ...team, skillAct: 'skill' },
    { heji: true, attPer: 250, remote: true },
  ),
  // 升星
  passive(2001, '固本', '生命提升5%。'),
  passive(2002, '凝神', '攻擊提升5%。'),
  passive(2003, '護體', '受到的傷害減少5%。'),
  passive(2004, '破魔', '對首領造成的傷害提升10%。'),
  // 天賦：攻
  passive(3011, '銳氣', '攻擊提升{2+1}%。'),
  passive(3012, '疾風', '身法提升{2+1}%。'),
  passive(3013, '斷嶽', '暴擊率提升{1+0.5}%。'),
  passive(3014, '乘勝', '擊敗敵人後攻擊提升{3+1}%。'),
  // 天賦：守
  passive(3021, '厚土', '生命提升{3+1}%。'),
  passive(3022, '鐵壁', '防禦提升{3+1}%。'),
  passive(3023, '不退', '生命低於一半時受到的傷害減少{3+1}%。'),
  passive(3024, '援手', '替鄰近的夥伴承受{5+1}%傷害。'),
  // 天賦：輔
  passive(3031, '清心', '氣運提升{2+1}%。'),
  passive(3032, '春風', '治療效果提升{3+1}%。'),
  passive(3033, '同舟', '全隊生命提升{1+0.5}%。'),
  passive(3034, '長歌', '每回合多恢復{1+0.5}點神。'),
  // 啟靈
  passive(4011, '鋒芒', '攻擊提升8%。'),
  passive(4012, '堅壁', '防禦提升8%。'),
  passive(4013, '養元', '生命提升8%。'),
  passive(4021, '破軍', '攻擊提升15%。'),
  passive(4022, '磐石', '防禦提升15%。'),
  passive(4023, '長春', '生命提升15%。'),
  // 神鑄
  passive(5001, '業火', '攻擊時有10%機率多造成20%傷害。'),
  passive(5002, '護魄', '開戰時獲得生命8%的護盾。'),
  passive(5003, '生息', '每回合恢復2%生命。'),
  // 禦魂套裝
  passive(5011, '焚城烈焰', '每次出手後傷害提升4%，最多疊加5層。'),
  passive(5012, '枯木逢春', '生命首次低於30%時，恢復25%生命。'),
  passive(5013, '逐月追風', '前兩回合身法提升20%。'),
  ...forms.flatMap((form): RowOf<'skill'>[] => {
    const id = finalSkillOf(form.id);
    const strength = 150 + 20 * form.color;
    const target = form.role === 3 ? '治療生命最少的夥伴，並攻擊一名敵人' : '攻擊一排敵人';
    return [
      {
        id,
        name: form.skill,
        icon: String(id),
        type: ACTIVE,
        level: 1,
        attPer: strength,
        moraleCost: 4,
        remote: form.magic,
        ...(form.role === 3 ? help : { skillAct: form.magic ? 'skill' : 'attack', ...looks[form.element] }),
        desc: `${target}，造成${strength}%傷害。`,
        ...(form.warriorId === PROTAGONIST && {
          type: skillTypeOf(STAR_SKILL),
          majorSkillId: STAR_SKILL,
          trend: 1,
          morale: true,
          desc: `${target}，造成<#o>{${strength}+20}%<#n>傷害。`,
        }),
      },
      ...(form.color > 4
        ? [
            passive(id + 1, `${form.hero}·承`, '覺醒後生命與攻擊提升{5+2}%。'),
            passive(id + 2, `${form.hero}·極`, `【${form.skill}】的傷害提升{10+3}%。`),
          ]
        : []),
    ];
  }),
]);
