import { DateUtil } from '@/utils/DateUtil';

/** The largest unit that a time fills is the one that tells it. */
const UNITS: [from: number, pattern: string][] = [
  [86_400_000, '{D}天'],
  [3_600_000, '{h}小時'],
  [60_000, '{m}分鐘'],
];

/** Whether somebody is online, or since when he isn't. */
export function presenceText(online: boolean, logoutTime?: number): string {
  if (online) return '(線上)';
  if (logoutTime === undefined) return '(離線)';
  const away = DateUtil.now() - logoutTime;
  const [, pattern = '{s}秒'] = UNITS.find(([from]) => away >= from) ?? [];
  return `(離線${DateUtil.formatTime(away, pattern)})`;
}
