import { GameConfig } from '@/conf/GameConfig';
import type { AwardItem } from '@/conf/item/AwardItem';
import type { NoticeName } from '@/core/mvc';
import type { BattlePassData } from '@/model/meta/achieve/BattlePassData';
import type { OpenWeaponData } from '@/model/meta/activity/OpenWeaponData';
import type { Quests } from '@/model/meta/quests/Quests';

/** Where the player stands in a pass. */
export interface PassState {
  level: number;
  exp: number;
  /** What the next level takes. */
  levelExp: number;
  stopTime: number;
  /** He has the top tier. */
  isBought: boolean;
  /** The levels whose awards were taken, on each track. */
  baseReceives: readonly number[];
  highReceives: readonly number[];
}

/** What tells one bounty pass from another. Their screens are the same. */
export interface BountyPass {
  featureId: number;
  /** The feature whose tab has the quests. */
  questsTab: number;
  rule: number;
  picture: string;
  /** The line with the time that is left, at "{0}". */
  timePattern?: string;
  notices: {
    /** Another level, more experience, or a new season. */
    changed: NoticeName;
    questsChanged: NoticeName;
    levelsBought: NoticeName;
    highBought: NoticeName;
    /** The event around the pass has ended, and its screens go. */
    over?: NoticeName;
  };
  /** The tabs of the quests. A pass with one list has none. */
  questGroups: readonly [name: string, group: number][];

  /** The level before the quest that is being handed in; 0: none is. */
  levelBefore: number;

  getData(): BattlePassData | OpenWeaponData;
  getState(): PassState;
  getQuests(group: number): Quests[];
  /** The shop item that opens the top tier. */
  getHighPass(): number;
  /** What the player can take once he has bought so many levels. */
  getLevelAwards(count: number): AwardItem[];
  /** What the top tier brings at once with so many levels, and on its own track up to there. */
  getHighAwards(count: number): [jump: AwardItem[], track: AwardItem[]];

  receive(level: number): void;
  buyLevels(count: number): void;
  /** Tells the player when there is no level left. */
  checkLevelsLeft(): boolean;
}

/** Of the top tier, in NT$. */
export const priceOf = (pass: BountyPass): number =>
  GameConfig.getShopItemTemplate(pass.getHighPass())?.getPayItemTemplate()?.money ?? 0;
