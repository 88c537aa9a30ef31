import { DateUtil } from '@/utils/DateUtil';

export const [MINUTE, HOUR] = [60_000, 3_600_000];

/** A time of hawking in its largest unit. */
export function yaoheTimeText(ms: number): string {
  return DateUtil.formatTime(ms, ms >= HOUR ? '{h}小時' : ms >= MINUTE ? '{m}分鐘' : '{s}秒');
}
