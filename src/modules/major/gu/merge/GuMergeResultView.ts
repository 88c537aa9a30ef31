/*
 * Stacks one item for each quality in a result popup, in the order of the results.
 */
import { FANFARE, ResultPopup } from '@/component';
import type { GuMergeResult } from '@/model/meta/gu/GuMerge';
import { GuMergeResultViewItem } from './GuMergeResultViewItem';

const PRECIOUS = 5;

/** What merging everything has made, quality by quality. */
export class GuMergeResultView extends ResultPopup {
  constructor(private readonly results: readonly GuMergeResult[]) {
    // One result of quality 5 or more is enough for the fanfare. The parameter is read here
    // because this.results is not set until super returns.
    super({ title: '融煉成功', sound: results.some(({ color }) => color >= PRECIOUS) ? FANFARE : 0 });
  }

  override createChildren(): void {
    super.createChildren();
    this.stack(...this.results.map((result) => new GuMergeResultViewItem(result)));
  }
}
