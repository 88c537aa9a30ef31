import { Flagable } from '@/model/meta/Flagable';
import type { FestivalFortuneAward, FestivalFortuneLog, FestivalFortuneQuest } from './FestivalFortune';

/** The fortune draw: its pools, its quests, and what past draws have brought. */
export class FortuneDraw extends Flagable {
  /** A quest can be handed in. */
  static readonly FLAG_QUEST = 1;

  /** The first is the grand one. */
  fortuneAwardList: FestivalFortuneAward[] = [];
  fortuneAwardMap: Record<number, FestivalFortuneAward> = {};
  fortuneQuestList: FestivalFortuneQuest[] = [];
  fortuneLogList: FestivalFortuneLog[] = [];
  /** When the player last took a result, and last joined a pool. */
  festivalFortuneLastTime = 0;
  festivalFortuneLastSelectTime = 0;
  /** When each quest was handed in last. */
  festivalFortuneQuestsReceived: Record<number, number> = {};
}
