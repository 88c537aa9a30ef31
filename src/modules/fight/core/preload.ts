import { GameConfig } from '@/conf/GameConfig';
import { type FightAction, innerActions } from '@/model/meta/fight/FightAction';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { FightWarrior, type FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { FightTeamSkillEffect } from './FightTeamSkillEffect';
import { FightWaveResultEffect } from './FightWaveResultEffect';
import { MISSILE } from './translate/blows';

const READY = 'prepare';
const ATTACK = 2;
const TEAM_SKILL = 13;
const WAVE_RESULT = 24;

/** Clips that no sheet names, by the kind of action that plays them. */
const CLIPS: Record<number, string | undefined> = {
  7: 'buff_qingxing',
  25: 'buff_add_2',
  26: 'buff_add_2',
  29: 'sword_train_progress',
  30: 'buff_add_2',
  36: 'skill_common_fuhuo',
  38: 'buff_add_2',
  39: 'skill_common_fuhuo',
};

/** How fighters may move, by the kind of action; in an attack the skill says it. Then they are ready again. */
const MOTIONS: Record<number, string[] | undefined> = {
  3: ['hurt', 'defend', READY],
  5: ['dead'],
  9: ['run', READY],
  10: ['run', READY],
  23: ['run', READY],
  30: ['skill', READY],
  33: ['run', READY],
  34: ['run', READY],
  35: ['defend', READY],
  37: ['skill', READY],
};

/** The pictures that actions will show, in their order. */
export function picturesOf(record: FightRecord, actions: readonly FightAction[]): string[] {
  const urls = new Set<string>();
  const clip = (key?: string) => key && urls.add(AssetsUtil.getEffectUrl(key));

  const figure = (fighter: FightWarrior | null, motions: string[]) => {
    if (!fighter) return;
    for (const url of AssetsUtil.getFigureUrls(fighter.bodyAssets, motions, fighter.side)) urls.add(url);
  };

  const visit = (action: FightAction) => {
    innerActions(action).forEach(visit);
    clip(CLIPS[action.op]);
    const skill = action.skillId ? GameConfig.getSkillTemplate(action.skillId) : null;
    const motions = action.op === ATTACK ? [skill?.skillAct || 'attack', READY] : (MOTIONS[action.op] ?? []);
    for (const id of action.warriorIdList ?? [action.warriorId ?? 0]) figure(record.course.getWarriorById(id), motions);
    if (skill) {
      for (const key of [skill.actionEff, skill.hurtEff, skill.remote ? MISSILE : '']) clip(key);
      urls.add(AssetsUtil.getSkillNameUrl(skill.icon));
    }
    const buff = action.buff ? GameConfig.getBuffTemplate(action.buff.buffId) : null;
    const type = buff && GameConfig.getBuffTypeTemplate(buff.type);
    for (const key of [buff?.effect || type?.addEffect, type?.removeEffect]) clip(key);
    if (action.op === WAVE_RESULT) urls.add(FightWaveResultEffect.getUrl((action.result ?? 0) > 0));
    if (action.op === TEAM_SKILL) {
      const casters = (action.warriorIdList ?? []).flatMap((id) => record.course.getWarriorById(id) ?? []);
      for (const url of FightTeamSkillEffect.getResources(action.skillId ?? 0, casters)) urls.add(url);
    }
    const { warrior, warriorList } = action;
    for (const data of warriorList ?? (isNewcomer(warrior) ? [warrior] : [])) figure(newcomer(data), [READY]);
  };

  actions.forEach(visit);
  return [...urls];
}

const isNewcomer = (warrior: FightAction['warrior']): warrior is FightWarriorRecord =>
  typeof warrior === 'object' && !!warrior?.templateId;

/** All that he may do comes on its way with him. */
function newcomer(data: FightWarriorRecord): FightWarrior {
  const warrior = new FightWarrior();
  warrior.setData(data);
  AssetsUtil.preLoadFightFormation({ warriorList: [warrior] }, warrior.side);
  return warrior;
}
