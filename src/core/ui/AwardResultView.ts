import { gateway } from './gateway';
import type { Callback, Goods } from './types';

export interface AwardResult {
  awardList: Goods[];
  content?: string;
  notMerge?: boolean;
  sortMethod?: ((a: Goods, b: Goods) => number) | null;
  /** An id of the sound sheet instead of the usual one. 0: none. */
  sound?: number;
  /** Where the awards fly when the popup closes, and what runs when they are there. */
  proxy?: object | null;
  flyEnd?: Callback;
  /** Seconds until the popup closes by itself. */
  countDown?: number;
  showShare?: boolean;
  shareHandler?: Callback;
  yes?: Callback;
}

export class AwardResultContext implements AwardResult {
  content = '';
  yes: Callback = null;
  sortMethod: ((a: Goods, b: Goods) => number) | null = null;
  notMerge = false;

  constructor(public awardList: Goods[]) {}
}

interface AwardResultEntries {
  /** `closed` runs once, when the popup has gone. */
  alert(result: AwardResult, closed?: Callback): void;
  confirm(result: AwardResult): void;
  /** Something else that celebrates waits until it has closed. */
  isShown(): boolean;
}

/** Shows what the player has just got. */
export const AwardResultView = gateway<AwardResultEntries>('AwardResultView', { isShown: () => false });

/** Nothing for an empty list. */
export function showAwards(awards: readonly Goods[] | undefined): void {
  if (awards?.length) AwardResultView.alert(new AwardResultContext([...awards]));
}

/** As `AwardResultView`, in the order of the list. */
export const AwardResultOrderView = gateway<{ alert(awards: Goods[], closed?: Callback): void }>(
  'AwardResultOrderView',
);
