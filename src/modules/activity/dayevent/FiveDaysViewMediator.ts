import { MergeActivityService } from '@/model/service/activity/MergeActivityService';
import { DayEventViewMediator } from './DayEventViewMediator';

const CHANGES = [
  'MERGE_FIVE_DAYS_QUESTS_HAND',
  'MERGE_FIVE_DAYS_LOCAL_CHAGE',
  'MERGE_FIVE_DAYS_BUY_GIFT_SUCC',
] as const;

export class FiveDaysViewMediator extends DayEventViewMediator {
  override listNotify(): void {
    super.listNotify();
    for (const change of CHANGES) this.onNotify(change, () => this.view.refresh());
  }

  protected buy(templateId: number): void {
    this.getService(MergeActivityService).buyFiveDaysGift(templateId);
  }

  protected take(templateId: number): void {
    this.getService(MergeActivityService).receivedFiveDaysAward(templateId);
  }
}
