import { BeastRecord } from './BeastRecord';

/** The fortune draw's quests. */
export abstract class LuckRecord extends BeastRecord {}
