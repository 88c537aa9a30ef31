import { GameConfig } from '@/conf/GameConfig';
import { type FightAction, innerActions } from '@/model/meta/fight/FightAction';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { FightWarrior, type FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { AssetsUtil } from '@/utils/AssetsUtil';
import { MISSILE } from './cmd/MissileCmd';
import { FightTeamSkillEffect } from './FightTeamSkillEffect';
import { FightWaveResultEffect } from './FightWaveResultEffect';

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

/** Loads what actions will show, in their order: a clip that is asked for when its blow lands comes too late to be seen. */
export function preloadActions(record: FightRecord, actions: readonly FightAction[]): void {
  const urls = new Set<string>();
  const clip = (key?: string) => key && urls.add(AssetsUtil.getEffectUrl(key));

  const visit = (action: FightAction) => {
    innerActions(action).forEach(visit);
    clip(CLIPS[action.op]);
    const skill = action.skillId ? GameConfig.getSkillTemplate(action.skillId) : null;
    if (skill) {
      for (const key of [skill.actionEff, skill.hurtEff, skill.remote ? MISSILE : '']) clip(key);
      urls.add(AssetsUtil.getSkillNameUrl(skill.icon));
    }
    const buff = action.buff ? GameConfig.getBuffTemplate(action.buff.buffId) : null;
    const type = buff && GameConfig.getBuffTypeTemplate(buff.type);
    for (const key of [buff?.effect || type?.addEffect, type?.removeEffect]) clip(key);
    if (action.op === WAVE_RESULT) urls.add(FightWaveResultEffect.getUrl((action.result ?? 0) > 0));
    if (action.op === TEAM_SKILL) {
      const casters = (action.warriorIdList ?? []).flatMap((id) => record.getWarriorById(id) ?? []);
      for (const url of FightTeamSkillEffect.getResources(action.skillId ?? 0, casters)) urls.add(url);
    }
    const { warrior, warriorList } = action;
    for (const data of warriorList ?? (isNewcomer(warrior) ? [warrior] : [])) preloadNewcomer(data);
  };

  actions.forEach(visit);
  if (urls.size) AssetsUtil.preLoad([...urls], null, AssetsUtil.fightSkillPool);
}

const isNewcomer = (warrior: FightAction['warrior']): warrior is FightWarriorRecord =>
  typeof warrior === 'object' && !!warrior?.templateId;

function preloadNewcomer(data: FightWarriorRecord) {
  const warrior = new FightWarrior();
  warrior.setData(data);
  AssetsUtil.preLoadFightFormation({ warriorList: [warrior] }, warrior.side);
}
