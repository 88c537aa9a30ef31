import { FeatureId } from '@/conf/feature/FeatureId';
import { GameConfig } from '@/conf/GameConfig';
import type { Answers } from '@/core/mvc';
import { AwardResultView } from '@/core/ui';
import { GIFTS } from '@/model/meta/activity/mergeEvents';
import { GameData } from '@/model/meta/GameData';
import { DailyService } from '../DailyService';
import { REMOTE, showTip } from './mergeActivity';

/** The page was opened on this day. */
export const MERGE_GIFTS_SEEN = 'LOCAL_MERGE_GIFT_TIP';

declare module '@/core/mvc' {
  interface Answers {
    44441: null; // something may wait among the packs
    44442: number; // the pack that was bought, for money or for nothing
    44443: { mergeGiftBought?: number[]; mergeGiftBatch?: number };
  }
  interface Notifications {
    MERGE_GIFT_BATCH_UPDATE: undefined;
  }
}

/** Packs after a merge, one batch after the other. */
export class MergeGiftService extends DailyService {
  private readonly record = GameData.profile.activityData.mergeGifts;

  override onRegister() {
    super.onRegister();
    this.onRpc(44441, this.checkTip);
    this.onRpc(44442, this.setMergeGiftBuySucc);
    this.onRpc(44443, this.setMergeGiftUpdate);
    this.onActivity(GIFTS, { start: this.reset, stop: this.reset });
    this.onFeatureOpen(FeatureId.MERGE_GIFTS, this.checkTip);
  }

  /** One that is free. */
  buyMergeGift(templateId: number): void {
    this.rpcOnce(REMOTE, 'buyMergeGift', [templateId]);
  }

  private reset() {
    this.record.setData({ mergeGiftBought: [], mergeGiftBatch: 1 });
    this.record.update();
    this.checkTip();
  }

  protected countTip() {
    if (!GameData.activityData.isActivityRunning(GIFTS)) return;
    const isLeft = this.record.getCurrMergeGiftList().some(({ id }) => !this.record.mergeGiftBought.includes(id));
    showTip(FeatureId.MERGE_GIFTS, () => isLeft && GameData.checkLocalTipTime(MERGE_GIFTS_SEEN));
  }

  private setMergeGiftBuySucc(templateId: number) {
    this.answered('buyMergeGift', templateId);
    this.record.mergeGiftBought = [...this.record.mergeGiftBought, templateId];
    this.record.update();
    this.checkTip();
    AwardResultView.alert({ awardList: GameConfig.getMergeGiftTemplate(templateId)?.award ?? [] });
  }

  /** A list alone redraws nothing. The first batch is there from the beginning, and no batch comes back. */
  private setMergeGiftUpdate({ mergeGiftBought, mergeGiftBatch: batch = 0 }: Answers[44443]) {
    if (!GameData.activityData.isActivityRunning(GIFTS)) return;
    if (mergeGiftBought) this.record.mergeGiftBought = mergeGiftBought;
    if (batch <= 1 || batch <= this.record.mergeGiftBatch) return;
    this.record.mergeGiftBatch = batch;
    this.record.update();
    this.notify('MERGE_GIFT_BATCH_UPDATE');
    this.checkTip();
  }
}
