import type { Goods } from '@/core/ui';
import type { FightSkillRecord } from './FightSkill';
import type { FightWarriorRecord } from './FightWarrior';

/** What somebody says in a fight. */
export interface FightTalk {
  delay?: number;
  /** Ids of a dialogue, in place of a bubble. */
  dialogue?: number[];
  talk?: string;
  /** Who speaks; else everybody of the template, where 0 is the protagonist. */
  targetId?: number;
  target?: number;
}

/** All that the server may say of an action. */
interface ActionFields extends FightOutcome {
  /** What a batch or a series consists of. */
  actionList: FightAction[];
  /** In a batch: when each action begins, in frames from its start. In a run: how far beside the target it ends. */
  offset: number[] | number;
  /** The action that this one only wraps. */
  action: FightAction;

  warriorId: number;
  warriorIdList: number[];
  targetId: number;
  targetIdList: number[];
  skillId: number;
  formationId: number;
  /** Above 0: the clone who acts in his place. */
  cloneId: number;
  offsetDis: number;
  /** A blow sweeps a row or a column, at the cell `pos`. */
  range: number;
  pos: number;
  /** How far the field shakes. */
  shake: number;

  /** The change of health, morale or qi; `kind` and `effect` say how it shows. */
  delta: number;
  kind: number;
  effect: number;
  /** Health after a revival. */
  hp: number;
  delatHp: number;
  /** The fallen stays on the field. */
  stay: boolean;
  puppetWarriorId: number;
  puppetHp: number;

  buff: { buffId: number; source?: number };
  buffId: number;
  /** Why a buff leaves. */
  flag: number;
  /** The buff was reflected, by the fighter `fantanId`. */
  fantan: boolean;
  fantanId: number;
  /** Frames for which a buff holds its batch. */
  afterDelay: number;

  /** Who joins the fight, or what is new about a fighter; in a swallow the id of him who eats `target`. */
  warrior: Partial<FightWarriorRecord> | number;
  target: number;
  flags: number;
  warriorList: FightWarriorRecord[];
  /** Whose place a new form takes. */
  parentId: number;

  round: number;
  wave: number;
  /** The formation that begins the wave. */
  first: number;
  /** Above 0: the attacker has won the wave. */
  result: number;
  talkList: FightTalk[];
  /** The skill that the player's hero learns. */
  skill: FightSkillRecord;
}

/** The kinds of actions. What each of them is stands at `op` in `FightAction`. */
export const FightOp = {
  BATCH: 0,
  SERIES: 1,
  ATTACK: 2,
  HP: 3,
  DEAD: 5,
  BUFF_ADD: 6,
  BUFF_REMOVE: 7,
  MOVE: 9,
  MOVE_BACK: 10,
  MORALE: 11,
  QI: 12,
  TEAM_SKILL: 13,
  DISAPPEAR: 14,
  WARRIOR: 17,
  ROUND: 20,
  RESULT: 21,
  WAVE: 22,
  TEAM_SKILL_END: 23,
  WAVE_RESULT: 24,
  SUMMON: 25,
  TRANSFORM: 26,
  ELF_JOIN: 27,
  ELF_EXIT: 28,
  SWALLOW: 29,
  SPLIT: 30,
  TALK: 31,
  LEARN_SKILL: 32,
  GUARD_MOVE: 33,
  GUARD_MOVE_BACK: 34,
  GUARD: 35,
  REVIVE: 36,
  PUPPET: 37,
  PUPPET_BACK: 38,
  UNDEAD_RECOVER: 39,
  WRAPPED: 100,
  MAJOR_WAIT: 101,
} as const;

/** One thing that happens in a fight; `op` names its kind, and that decides which fields it has. */
export interface FightAction extends Partial<ActionFields> {
  /**
   * 0 a batch whose actions begin at `offset`, 1 a series, 2 a blow, 3 a change of health, 5 a death, 6 and 7 a buff comes and
   * goes, 9 and 10 a run to somebody and back, 11 morale, 12 qi, 13 and 23 a team skill begins and ends, 14 somebody disappears,
   * 17 somebody joins or has changed, 20 a round, 21 the result, 22 and 24 a wave and its result, 25 a summons, 26 a new form, 27
   * and 28 a spirit joins and leaves, 29 somebody is eaten, 30 splits, 31 talks, 32 learns a skill, 33 and 34 a step in front of
   * somebody and back, 35 a defence, 36 a revival, 37 to 39 puppets and the undead, 100 wraps another action, 101 the fight waits
   * for the player's skill.
   */
  op: number;
}

/** Those of which a group consists, or the one that is wrapped. */
export const innerActions = ({ actionList, action }: FightAction): FightAction[] => [
  ...(actionList ?? []),
  ...(action ? [action] : []),
];

/** An action of a kind that always has these fields. */
export type ActionWith<Field extends keyof ActionFields> = FightAction & Pick<ActionFields, Field>;

/** An action that brings a fighter onto the field. */
export interface ArrivalAction extends FightAction {
  warrior: FightWarriorRecord & { id: number };
}

/** The last action of a fight. */
export interface FightResultAction extends FightOutcome {
  op: typeof FightOp.RESULT;
}

/** What a fight has brought. */
interface FightOutcome {
  fightId: number;
  /** Above 0: the attacker has won. In the finals of a tournament each side gets its own. */
  score: number;
  reliableList?: Goods[];
  extraAwardList?: Goods[];
  /** Awards of a team fight by the member's profile. */
  teamReliableMap?: Record<number, Goods[]>;

  rank?: number;
  oldRank?: number;
  /** Change of the score in a tournament. */
  winScore?: number;
  winWave?: number;
  /** Damage done to a boss. */
  defendLoss?: number;
  bossScore?: number;
  hurt?: number;
  /** The conditions that were met, from 1. */
  stars?: number[];
  targetId?: number;
}
