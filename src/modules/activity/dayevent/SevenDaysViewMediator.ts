import { SevenDaysService } from '@/model/service/activity/open/SevenDaysService';
import type { SevenDaysCmd } from '../commands';
import { DayEventViewMediator } from './DayEventViewMediator';

export class SevenDaysViewMediator extends DayEventViewMediator<SevenDaysCmd> {
  override hideRes = true;
  protected override readonly service = this.getService(SevenDaysService);

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SEVEN_DAYS_QUESTS_HAND', () => this.view.refresh());
  }
}
