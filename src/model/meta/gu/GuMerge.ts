import type { Goods } from '@/core/ui';

/** What all melted cards of one quality have become. */
export interface GuMergeResult {
  color: number;
  awardList: Goods[];
}

/** The player chooses the cards for the furnace. */
export interface GuMergeChoice {
  /** Those that lie there by now, by the ids of their items. */
  itemIds: readonly number[];
  choose: (itemIds: number[]) => void;
}
