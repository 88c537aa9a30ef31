import { CounterId } from '@/conf/profile/CounterId';
import { GameData } from '@/model/meta/GameData';
import type { Cd } from '@/model/meta/profile/Cd';
import { Updater } from '@/model/meta/Updater';
import type { ArenaPlayer } from './ArenaPlayer';
import type { ArenaRankAward } from './ArenaRankAward';

/** A fight that the player has had on a ladder. */
export interface ArenaRecord {
  /** 0: he has attacked; 1: he was attacked. */
  type: number;
  /** 1: he has won. */
  result: number;
  targetName: string;
  /** By so many places his rank has moved. */
  changeValue: number;
  time: number;
}

/** The arena of the player's server. */
export class ArenaData extends Updater {
  static readonly NO_ATTACK = 0;
  static readonly ATTACK = 1;
  static readonly FAST_ATTACK = 2;

  bestRank = 0;
  arenaRank = 0;
  /** 0 until the player holds a rank. */
  arenaCount = 0;
  rankAwardList: ArenaRankAward[] = [];
  playerList: ArenaPlayer[] = [];
  top3: ArenaPlayer[] = [];

  /** The attack that waits while challenges are bought. */
  currentTarget: ArenaPlayer | null = null;
  currentAttackType = ArenaData.NO_ATTACK;
  currentFightType = 0;

  /** The day's challenges, which both arenas share. */
  get cd(): Cd {
    return GameData.profile.getCd(CounterId.ARENA);
  }

  get isRanked(): boolean {
    return this.arenaCount > 0;
  }

  /** The opponents, and perhaps the player among them. */
  getPlayerList(): ArenaPlayer[] {
    return this.playerList;
  }

  /** As they stand: left, middle, right. The best is in the middle. */
  getPlayerListTop3(): (ArenaPlayer | null)[] {
    return [2, 1, 3].map((place) => this.top3.find(({ rank }) => rank === place) ?? null);
  }

  getPriceByBuyCount(count: number): number {
    return this.cd.getPriceByBuyCount(count);
  }

  setPending(target: ArenaPlayer | null, attackType = ArenaData.NO_ATTACK, fightType = 0): void {
    this.currentTarget = target;
    this.currentAttackType = attackType;
    this.currentFightType = fightType;
  }
}
