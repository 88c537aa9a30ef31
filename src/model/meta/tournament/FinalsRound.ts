import {
  FightFormation,
  type FightFormationRecord,
  SIDE_ATTACKER,
  SIDE_DEFENDER,
} from '@/model/meta/fight/FightFormation';
import type { FightInit } from '@/model/meta/fight/FightRecord';
import { Updater } from '@/model/meta/Updater';
import { SECOND } from '@/utils/spans';
import type { Finalist } from './TournamentData';

/** The phases before a game: one side arranges its line-up after the other, then both are fixed. */
export const [DEFENDER_ARRANGES, ATTACKER_ARRANGES, BOTH_ARRANGE, LOCKED] = [1, 2, 3, 4];

/** After the start of a game's phases: the first side is done, and the second; then the game is fought. */
const FIRST_SIDE = 120 * SECOND;
const TIMES = { first: [240 * SECOND, 250 * SECOND], later: [210 * SECOND, 220 * SECOND] };

export interface FinalsSideRecord extends Omit<Finalist, 'count'> {
  isAttacker: boolean;
  /** So many cheer for it. */
  totalSupportNum: number;
  /** How often it is inspired for each round of the bracket. */
  finalsBuffList?: number[];
  formation: FightFormationRecord;
}

export interface FinalsRoundRecord {
  /** The node of the bracket. */
  index: number;
  type: number;
  /** The game within the match, from 1. */
  round: number;
  status: number;
  startTime: number;
  /** 0 until the match is decided. */
  winnerId: number;
  /** For who takes part, his own side. */
  left: FinalsSideRecord;
  right?: FinalsSideRecord | null;
  /** For whom the player cheers, or 0. */
  supportPlayerId: number;
  /** The player wants to see it. */
  openView?: boolean;
}

/** A finalist may go on without an opponent. */
const NOBODY: FinalsSideRecord = {
  id: 0,
  name: '',
  sid: 0,
  fc: 0,
  bodyAssets: 0,
  avatar: 0,
  avatarBox: 0,
  isAttacker: false,
  totalSupportNum: 0,
  formation: {},
};

/** One side of the match on which the player looks on. */
export class FinalsSide {
  readonly formation = new FightFormation();
  data = NOBODY;

  constructor(
    record: FinalsSideRecord | null | undefined,
    private readonly side: number,
  ) {
    this.take(record);
  }

  get isEmpty(): boolean {
    return !this.data.id;
  }

  take(record: FinalsSideRecord | null | undefined): void {
    this.data = { ...NOBODY, ...record };
    this.formation.setData(this.data.formation, this.side);
    FightFormation.giveTurns(this.formation.warriorList);
  }
}

/** The match on which the player looks on, before its next game. */
export class FinalsRound extends Updater {
  readonly left: FinalsSide;
  readonly right: FinalsSide;
  /** The game that has just been fought, until it shows. */
  fightRecord: FightInit | null = null;

  constructor(public data: FinalsRoundRecord) {
    super();
    this.left = new FinalsSide(data.left, SIDE_ATTACKER);
    this.right = new FinalsSide(data.right, SIDE_DEFENDER);
  }

  take(data: FinalsRoundRecord): void {
    this.data = data;
    this.left.take(data.left);
    this.right.take(data.right);
    this.update();
  }

  /** The next phase has begun. */
  setStatus(status: number): void {
    this.data.status = status;
    this.update();
  }

  /** The bracket knows who goes on. */
  decide(winnerId: number): void {
    this.data.winnerId = winnerId;
    this.update();
  }

  /** A side has changed its line-up. */
  arrange(formation: FightFormationRecord): void {
    const side = [this.left, this.right].find(({ data }) => data.id === formation.id);
    side?.take({ ...side.data, formation });
    this.update();
  }

  /** How often the left side is inspired for the present round of the bracket. */
  get inspireCount(): number {
    return this.left.data.finalsBuffList?.[this.data.type - 1] ?? 0;
  }

  setInspireCount(type: number, count: number): void {
    const { data } = this.left;
    data.finalsBuffList = [...(data.finalsBuffList ?? [])];
    data.finalsBuffList[type - 1] = count;
    this.update();
  }

  get isDecided(): boolean {
    return this.data.winnerId > 0;
  }

  /** Whether that side may arrange its line-up now. */
  isOpen({ data: { isAttacker } }: FinalsSide): boolean {
    const { status } = this.data;
    return status === BOTH_ARRANGE || status === (isAttacker ? ATTACKER_ARRANGES : DEFENDER_ARRANGES);
  }

  /** Who arranges his line-up hides it, and the attacker before the first game, too. */
  isHidden({ data: { isAttacker } }: FinalsSide): boolean {
    const { status, round } = this.data;
    if (status === LOCKED || this.isDecided) return false;
    if (status === BOTH_ARRANGE) return true;
    return status === DEFENDER_ARRANGES ? !isAttacker || round === 1 : isAttacker;
  }

  /** When the present phase ends. */
  get phaseEnd(): number {
    const { status, startTime } = this.data;
    if (status === DEFENDER_ARRANGES) return startTime + FIRST_SIDE;
    return startTime + (status === BOTH_ARRANGE ? TIMES.later : this.times)[0];
  }

  get fightTime(): number {
    return this.data.startTime + this.times[1];
  }

  private get times(): number[] {
    return this.data.round === 1 ? TIMES.first : TIMES.later;
  }
}
