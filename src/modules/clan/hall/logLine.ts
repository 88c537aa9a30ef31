import { GameConfig } from '@/conf/GameConfig';
import { TextUtil } from '@/media/TextUtil';
import type { ClanRecord } from '@/model/meta/clan/ClanRecord';
import { DateUtil } from '@/utils/DateUtil';

const UNITS: [ms: number, name: string][] = [
  [86_400_000, '天'],
  [3_600_000, '小時'],
  [60_000, '分鐘'],
];

/** A record as a tagged text, with its age. Its values are what players have written, so they count as neither tags nor markers. */
export function logLine({ templateId, dataList, createTime }: ClanRecord): string {
  const age = Math.max(0, DateUtil.now() - createTime);
  const [ms, unit] = UNITS.find(([from]) => age >= from) ?? [1000, '秒'];
  const pattern = GameConfig.getClanRecordTemplate(templateId)?.content ?? '';
  const content = pattern.replace(/\[data([1-3])\]/g, (marker, n, at) => {
    const value = dataList[n - 1];
    return value !== undefined && at === pattern.indexOf(marker) ? TextUtil.escape(String(value)) : marker;
  });
  return `<#g>${Math.floor(age / ms)}${unit}<#n>前，${content}`;
}
