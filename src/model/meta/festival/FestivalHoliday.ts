import { Updater } from '@/model/meta/Updater';
import { DateUtil } from '@/utils/DateUtil';
import type { LightenTemplate } from './LightenTemplate';

/** The relaxed holiday: today's offer, and when the player last took one. */
export class FestivalHoliday extends Updater {
  lightenTemplate: LightenTemplate | null = null;
  lightenTime = 0;
  lightenFeatures: number[] = [];

  isLightenReceived(): boolean {
    return DateUtil.isToday(this.lightenTime);
  }
}
