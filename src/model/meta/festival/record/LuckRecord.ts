import { BeastRecord } from './BeastRecord';

/** The fortune draw's quests. */
export abstract class LuckRecord extends BeastRecord {
  /** When each was handed in last. */
  festivalFortuneQuestsReceived: Record<number, number> = {};
}
