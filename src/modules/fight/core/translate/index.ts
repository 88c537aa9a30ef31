import { type FightAction, FightOp } from '@/model/meta/fight/FightAction';
import type { FightTimeline } from '../FightTimeline';
import * as blows from './blows';
import * as buffs from './buffs';
import * as course from './course';
import * as groups from './groups';
import * as moves from './moves';
import * as team from './teamSkill';

/**
 * Shows an action, from the frame `regTime` on, and lets it happen in the fight's course. It has the type of a method, so that
 * each one may ask for the fields which the server sends with its kind.
 */
export type Translator = { translate(fight: FightTimeline, action: FightAction): void }['translate'];

/** By the action's kind. */
export const translators: Readonly<Record<FightAction['op'], Translator | undefined>> = {
  [FightOp.BATCH]: groups.translateBatch,
  [FightOp.SERIES]: groups.translateSerial,
  [FightOp.ATTACK]: blows.translateAttack,
  [FightOp.HP]: blows.translateHp,
  [FightOp.DEAD]: blows.translateDead,
  [FightOp.BUFF_ADD]: buffs.translateBuffAdd,
  [FightOp.BUFF_REMOVE]: buffs.translateBuffRemove,
  [FightOp.MOVE]: moves.translateMove,
  [FightOp.MOVE_BACK]: moves.translateMoveBack,
  [FightOp.MORALE]: buffs.translateMorale,
  [FightOp.QI]: buffs.translateQi,
  [FightOp.TEAM_SKILL]: team.translateHeji,
  [FightOp.DISAPPEAR]: moves.translateWarriorDisappear,
  [FightOp.WARRIOR]: moves.translateWarriorAdd,
  [FightOp.ROUND]: course.translateRound,
  [FightOp.RESULT]: course.translateResult,
  [FightOp.WAVE]: course.translateWave,
  [FightOp.TEAM_SKILL_END]: team.translateHejiEnd,
  [FightOp.WAVE_RESULT]: course.translateWaveResult,
  [FightOp.SUMMON]: course.translateSummon,
  [FightOp.TRANSFORM]: course.translateTransform,
  [FightOp.ELF_JOIN]: moves.translateElfJoin,
  [FightOp.ELF_EXIT]: moves.translateElfExit,
  [FightOp.SWALLOW]: blows.translateSwallow,
  [FightOp.SPLIT]: course.translateSplit,
  [FightOp.TALK]: course.translateTalk,
  [FightOp.LEARN_SKILL]: course.translateLearnSkill,
  [FightOp.GUARD_MOVE]: moves.translateDefendMove,
  [FightOp.GUARD_MOVE_BACK]: moves.translateDefendMoveBack,
  [FightOp.GUARD]: blows.translateDefend,
  [FightOp.REVIVE]: blows.translateRevive,
  [FightOp.PUPPET]: blows.translatePuppet,
  [FightOp.PUPPET_BACK]: blows.translatePuppetBack,
  [FightOp.UNDEAD_RECOVER]: blows.translateRevive,
  [FightOp.WRAPPED]: groups.translateWrapped,
  [FightOp.MAJOR_WAIT]: course.translateMajorWait,
};
