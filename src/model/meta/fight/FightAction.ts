import type { Goods } from '@/core/ui';

/** One thing that happens in a fight; `op` names its kind, the other fields depend on that. */
export interface FightAction {
  op: number;
  [field: string]: any;
}

/** Ends every fight. */
export const OP_RESULT = 21;

/** The last action of a fight, with what it has brought. */
export interface FightResultAction extends FightAction {
  op: typeof OP_RESULT;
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
