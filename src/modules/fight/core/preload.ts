/*
 * Walks through the actions of a fight and gathers the addresses of the pictures they will show:
 * figures in their motions, clips of skills and buffs, names of skills, results. `visit` goes into
 * the inner actions of each action and puts what it finds into one shared set. Nothing is played
 * here, so fighters are looked up in the course as it stands, and those who join later are built
 * by `newcomer` from the data of their action.
 */
import { GameConfig } from '@/conf/GameConfig';
import { AssetsUtil } from '@/media/AssetsUtil';
import { type FightAction, FightOp, innerActions } from '@/model/meta/fight/FightAction';
import type { FightRecord } from '@/model/meta/fight/FightRecord';
import { FightWarrior, type FightWarriorRecord } from '@/model/meta/fight/FightWarrior';
import { resultPictures } from '../resultPictures';
import { FightTeamSkillEffect } from './FightTeamSkillEffect';
import { FightWaveResultEffect } from './FightWaveResultEffect';
import { MISSILE } from './translate/blows';

const READY = 'prepare';

/** Clips that no sheet names, by the kind of action that plays them. */
const CLIPS: Record<number, string | undefined> = {
  [FightOp.BUFF_REMOVE]: 'buff_qingxing',
  [FightOp.SUMMON]: 'buff_add_2',
  [FightOp.TRANSFORM]: 'buff_add_2',
  [FightOp.SWALLOW]: 'sword_train_progress',
  [FightOp.SPLIT]: 'buff_add_2',
  [FightOp.REVIVE]: 'skill_common_fuhuo',
  [FightOp.PUPPET_BACK]: 'buff_add_2',
  [FightOp.UNDEAD_RECOVER]: 'skill_common_fuhuo',
};

/** How fighters may move, by the kind of action; in an attack the skill says it. Then they are ready again. */
const MOTIONS: Record<number, string[] | undefined> = {
  [FightOp.HP]: ['hurt', 'defend', READY],
  [FightOp.DEAD]: ['dead'],
  [FightOp.MOVE]: ['run', READY],
  [FightOp.MOVE_BACK]: ['run', READY],
  [FightOp.TEAM_SKILL_END]: ['run', READY],
  [FightOp.SPLIT]: ['skill', READY],
  [FightOp.GUARD_MOVE]: ['run', READY],
  [FightOp.GUARD_MOVE_BACK]: ['run', READY],
  [FightOp.GUARD]: ['defend', READY],
  [FightOp.PUPPET]: ['skill', READY],
};

/** The pictures that actions will show, in their order. */
export function picturesOf(record: FightRecord, actions: readonly FightAction[]): string[] {
  // A set keeps the order of first insertion, so a picture that many actions share is listed once,
  // where it is first needed.
  const urls = new Set<string>();
  // A missing or empty key adds nothing, which lets the callers pass optional fields and ''
  // unchecked.
  const clip = (key?: string) => key && urls.add(AssetsUtil.getEffectUrl(key));

  const figure = (fighter: FightWarrior | null, motions: string[]) => {
    if (!fighter) return;
    for (const url of AssetsUtil.getFigureUrls(fighter.bodyAssets, motions, fighter.side)) urls.add(url);
  };

  const visit = (action: FightAction) => {
    // Inner actions go first, so their pictures stand before those of the action around them.
    innerActions(action).forEach(visit);
    clip(CLIPS[action.op]);
    const skill = action.skillId ? GameConfig.getSkillTemplate(action.skillId) : null;
    // Has to choose the motion as `translateAttack` does, with the same fallback to 'attack';
    // otherwise the figure would be fetched in one motion and played in another.
    const motions = action.op === FightOp.ATTACK ? [skill?.skillAct || 'attack', READY] : (MOTIONS[action.op] ?? []);
    // An action that names no fighter asks for id 0, and `figure` passes over whoever isn't found.
    for (const id of action.warriorIdList ?? [action.warriorId ?? 0]) figure(record.course.getWarriorById(id), motions);
    if (skill) {
      for (const key of [skill.actionEff, skill.hurtEff, skill.remote ? MISSILE : '']) clip(key);
      urls.add(AssetsUtil.getSkillNameUrl(skill.icon));
    }
    const buff = action.buff ? GameConfig.getBuffTemplate(action.buff.buffId) : null;
    const type = buff && GameConfig.getBuffTypeTemplate(buff.type);
    // A buff's own clip replaces the one its type has for adding; the type's clip for removing
    // comes in either case.
    for (const key of [buff?.effect || type?.addEffect, type?.removeEffect]) clip(key);
    if (action.op === FightOp.RESULT)
      for (const url of resultPictures(record.isWin() ? 'won' : 'lost', record)) urls.add(url);
    if (action.op === FightOp.WAVE_RESULT) urls.add(FightWaveResultEffect.getUrl((action.result ?? 0) > 0));
    if (action.op === FightOp.TEAM_SKILL) {
      // Casters who aren't found drop out, as `flatMap` takes an empty list for them.
      const casters = (action.warriorIdList ?? []).flatMap((id) => record.course.getWarriorById(id) ?? []);
      for (const url of FightTeamSkillEffect.getResources(action.skillId ?? 0, casters)) urls.add(url);
    }
    const { warrior, warriorList } = action;
    // A list of fighters goes before a single one, and the single one counts only if it carries
    // the data of a newcomer.
    for (const data of warriorList ?? (isNewcomer(warrior) ? [warrior] : [])) figure(newcomer(data), [READY]);
  };

  actions.forEach(visit);
  return [...urls];
}

/**
 * `warrior` can also be a bare id, as in the action that `translateSwallow` takes; only an object
 * with a template id describes somebody new.
 */
const isNewcomer = (warrior: FightAction['warrior']): warrior is FightWarriorRecord =>
  typeof warrior === 'object' && !!warrior?.templateId;

/** All that he may do comes on its way with him. */
function newcomer(data: FightWarriorRecord): FightWarrior {
  const warrior = new FightWarrior();
  // Must come before the next step, which reads the side from the filled fighter.
  warrior.setData(data);
  AssetsUtil.preLoadFightFormation({ warriorList: [warrior] }, warrior.side);
  return warrior;
}
