import type { MergeGiftTemplate } from '@/conf/activity/activity';
import { GameConfig } from '@/conf/GameConfig';
import { Updater } from '@/model/meta/Updater';

/** After a merge: the packs that were bought, and the batch that is for sale. */
export class MergeGifts extends Updater {
  mergeGiftBought: number[] = [];
  mergeGiftBatch = 1;

  /** The first batch is there before the server has told of any. */
  getCurrMergeGiftList(): MergeGiftTemplate[] {
    return GameConfig.getGroup('mergeGift', 'batch', Math.max(1, this.mergeGiftBatch));
  }
}
