import { FiveDaysService } from '@/model/service/activity/merge/FiveDaysService';
import { DayEventViewMediator } from './DayEventViewMediator';

export class FiveDaysViewMediator extends DayEventViewMediator {
  protected override readonly service = this.getService(FiveDaysService);

  override listNotify(): void {
    super.listNotify();
    this.onNotify('MERGE_FIVE_DAYS_QUESTS_HAND', () => this.view.refresh());
  }
}
