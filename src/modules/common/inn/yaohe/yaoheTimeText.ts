import { DateUtil } from '@/utils/DateUtil';
import { HOUR, MINUTE } from '@/utils/spans';

/** A time of hawking in its largest unit. */
export function yaoheTimeText(ms: number): string {
  return DateUtil.formatTime(ms, ms >= HOUR ? '{h}小時' : ms >= MINUTE ? '{m}分鐘' : '{s}秒');
}
