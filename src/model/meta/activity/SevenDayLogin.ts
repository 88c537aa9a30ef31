import { Updater } from '@/model/meta/Updater';

/** The seven days of logging in: how many were counted, when the last one was, and whose gifts were taken. */
export class SevenDayLogin extends Updater {
  sevenDayLoginTotalDay = 0;
  sevenDayLoginLastTime = 0;
  sevenDayLoginReceived: number[] = [];
}
