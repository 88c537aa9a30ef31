import { FightConstants } from '@/conf/FightConstants';
import type { FightAction } from '@/model/meta/fight/FightAction';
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

/** By the number of the action's kind. */
export const translators: Readonly<Record<FightAction['op'], Translator | undefined>> = {
  0: groups.translateBatch,
  1: groups.translateSerial,
  2: blows.translateAttack,
  3: blows.translateHp,
  5: blows.translateDead,
  6: buffs.translateBuffAdd,
  7: buffs.translateBuffRemove,
  9: moves.translateMove,
  10: moves.translateMoveBack,
  11: buffs.translateMorale,
  12: buffs.translateQi,
  13: team.translateHeji,
  14: moves.translateWarriorDisappear,
  17: moves.translateWarriorAdd,
  20: course.translateRound,
  21: course.translateResult,
  22: course.translateWave,
  23: team.translateHejiEnd,
  24: course.translateWaveResult,
  25: course.translateSummon,
  26: course.translateTransform,
  27: moves.translateElfJoin,
  28: moves.translateElfExit,
  29: blows.translateSwallow,
  30: course.translateSplit,
  31: course.translateTalk,
  32: course.translateLearnSkill,
  33: moves.translateDefendMove,
  34: moves.translateDefendMoveBack,
  35: blows.translateDefend,
  36: blows.translateRevive,
  37: blows.translatePuppet,
  38: blows.translatePuppetBack,
  39: blows.translateRevive,
  [FightConstants.OP_DESERIALIZE]: groups.translateWrapped,
  [FightConstants.OP_MAJOR_WAIT]: course.translateMajorWait,
};
