import { BattleTargetTemplate } from '@/conf/tournament/BattleTargetTemplate';
import { Updater } from '@/model/meta/Updater';

/** The games of a match of the bracket, as far as they are fought. Teams have no server. */
export interface NodeRecords {
  /** The round of the bracket, from 1. */
  type: number;
  leftName: string;
  leftSid?: number;
  rightName: string;
  rightSid?: number;
  /** Left out before the first one. */
  recordList?: { round: number; winnerName: string; winnerSid?: number; fightRecord: number }[];
}

/** A game of the player's own side. */
export interface OwnGame {
  fightRecordId: number;
  battleType: number;
  round: number;
  /** 1: his side has won. */
  result: number;
  targetName: string;
  targetSid?: number;
}

export interface OwnRecords {
  /** He is among the last 32, or was. */
  inFinal: boolean;
  recordList: OwnGame[];
}

export interface Side {
  name: string;
  sid?: number | string;
}

export interface Game {
  /** Within the match, from 1. */
  round: number;
  isLeftWinner: boolean;
  fightRecordId: number;
}

/** A match with its games, whoever fought it. */
export class MatchRecords {
  constructor(
    /** The round of the bracket, from 1. */
    readonly type: number,
    readonly left: Side,
    readonly right: Side,
    readonly games: Game[],
  ) {}

  static ofNode({ type, leftName, leftSid, rightName, rightSid, recordList = [] }: NodeRecords): MatchRecords {
    const games = recordList.map(({ round, winnerName, winnerSid, fightRecord: fightRecordId }) => {
      return { round, isLeftWinner: winnerName === leftName && winnerSid === leftSid, fightRecordId };
    });
    return new MatchRecords(type, { name: leftName, sid: leftSid }, { name: rightName, sid: rightSid }, games);
  }

  /** The player's matches, the last one first. */
  static ofOwn(list: readonly OwnGame[], own: Side): MatchRecords[] {
    const rounds = [...new Set(list.map(({ battleType }) => battleType))].sort((a, b) => b - a);
    return rounds.map((type) => {
      const games = list.filter(({ battleType }) => battleType === type).sort((a, b) => a.round - b.round);
      const [{ targetName: name, targetSid: sid }] = games;
      const shown = games.map(({ round, result, fightRecordId }) => ({
        round,
        isLeftWinner: result === 1,
        fightRecordId,
      }));
      return new MatchRecords(type, own, { name, sid }, shown);
    });
  }

  /** The games that each side has won. */
  get score(): [left: number, right: number] {
    const left = this.games.filter(({ isLeftWinner }) => isLeftWinner).length;
    return [left, this.games.length - left];
  }

  get isDecided(): boolean {
    return Math.max(...this.score) >= this.winCount;
  }

  get mostGames(): number {
    return 2 * this.winCount - 1;
  }

  private get winCount(): number {
    return BattleTargetTemplate.FINALS_ROUND_WIN_COUNT[this.type - 1];
  }
}

/** How often the player's side is inspired for a round of the bracket. */
export class Inspire extends Updater {
  constructor(
    readonly battleType: number,
    public inspireCount: number,
  ) {
    super();
  }
}
