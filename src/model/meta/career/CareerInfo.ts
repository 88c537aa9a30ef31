import type { AwardItem } from '@/conf/item/AwardItem';
import { Flagable } from '@/model/meta/Flagable';

/** What a level of a career brings. */
export interface LevelAward {
  level: number;
  awards: AwardItem[];
  available: boolean;
  received: boolean;
}

/** Somebody on this server has taken the largest of a kind. What is measured has a name of its own in each career. */
export interface RecordLog {
  /** ms. */
  logTime: number;
  /** The kind. */
  templateId: number;
  profileId: number;
  profileName: string;
  /** Who held the record before; nobody at first. */
  lastProfileId?: number;
  lastProfileName?: string;
}

/** What the careers keep alike: awards of levels, an album of kinds, and the server's records. */
export abstract class CareerInfo extends Flagable {
  /** The store is so full that something should be sold. */
  static readonly FLAG_FULL = 1;

  levelAwardList: LevelAward[] = [];
  levelAwardReceiveds: number[] = [];
  /** One of them can be taken. */
  hasLevelAward = false;
  /** As the game has last shown them: what a catch has brought comes on top. */
  currentLevel = 0;
  currentExp = 0;

  /** The kinds whose page of the album is activated, and how many of each the player has taken. */
  abstract readonly activated: readonly number[];
  abstract readonly counts: Readonly<Record<number, number>>;
  /** The oldest first. */
  abstract readonly recordLogs: readonly RecordLog[];
  /** A record is newer than the player's last look at them. */
  abstract recordLogTip: boolean;
}
