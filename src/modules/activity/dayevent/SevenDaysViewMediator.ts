import { OpenActivityService } from '@/model/service/activity/OpenActivityService';
import type { SevenDaysCmd } from '../commands';
import { DayEventViewMediator } from './DayEventViewMediator';

export class SevenDaysViewMediator extends DayEventViewMediator<SevenDaysCmd> {
  override hideRes = true;

  override listNotify(): void {
    super.listNotify();
    this.onNotify('SEVEN_DAYS_QUESTS_HAND', () => this.view.refresh());
  }

  override onReconnected(): void {
    this.view.refresh();
  }

  protected buy(templateId: number): void {
    this.getService(OpenActivityService).buySevenDaysGift(templateId);
  }

  protected take(templateId: number): void {
    this.getService(OpenActivityService).receivedSevenDaysAward(templateId);
  }
}
