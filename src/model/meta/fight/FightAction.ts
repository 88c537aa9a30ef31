import { FightConstants } from '@/conf/FightConstants';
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

/** Kinds of actions, by their numbers on the wire. */
export const FightOp = {
  /** Actions side by side. */
  BATCH: 0,
  /** Actions one after another. */
  SERIES: 1,
  ATTACK: 2,
  /** A change of health. */
  HP: 3,
  DEAD: 5,
  BUFF_ADD: 6,
  BUFF_REMOVE: 7,
  /** A run to somebody, and back. */
  MOVE: 9,
  MOVE_BACK: 10,
  MORALE: 11,
  QI: 12,
  TEAM_SKILL: 13,
  DISAPPEAR: 14,
  /** Somebody joins, or there is news of a fighter. */
  WARRIOR: 17,
  ROUND: 20,
  /** Ends every fight. */
  RESULT: 21,
  WAVE: 22,
  TEAM_SKILL_END: 23,
  WAVE_RESULT: 24,
  SUMMON: 25,
  /** A new form takes somebody's place. */
  TRANSFORM: 26,
  /** Elves are the spirits that fight beside a player's heroes. */
  ELF_JOIN: 27,
  ELF_EXIT: 28,
  SWALLOW: 29,
  SPLIT: 30,
  TALK: 31,
  /** The player's hero learns a skill. */
  LEARN_SKILL: 32,
  /** A step in front of somebody who is protected, and back. */
  GUARD_MOVE: 33,
  GUARD_MOVE_BACK: 34,
  GUARD: 35,
  REVIVE: 36,
  PUPPET: 37,
  PUPPET_BACK: 38,
  UNDEAD_RECOVER: 39,
  /** Only wraps another action. */
  WRAPPED: FightConstants.OP_DESERIALIZE,
  /** The fight waits until the player has chosen a skill. */
  MAJOR_WAIT: FightConstants.OP_MAJOR_WAIT,
} as const;

/** One thing that happens in a fight. */
export interface FightAction extends Partial<ActionFields> {
  /** Its kind, a `FightOp`, which decides what other fields it has. */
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
  /** Above 0: the attacker has won. */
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
