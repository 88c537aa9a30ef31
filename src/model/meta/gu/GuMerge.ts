import type { Goods } from '@/core/ui';

/** What all melted cards of one quality have become. */
export interface GuMergeResult {
  color: number;
  awardList: Goods[];
}

/** The player chooses a card for one of the furnace's three places. */
export interface GuMergeChoice {
  /** Those in the furnace by now, by the ids of their items in the order of the places. */
  itemIds: readonly number[];
  /** 1 to 3. */
  pos: number;
  choose: (itemIds: number[]) => void;
}
