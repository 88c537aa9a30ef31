import { COMPETING_MS, FARMING, FISHING, getContestActivity, HUNTING } from '@/model/meta/career/contests';
import { GameData } from '@/model/meta/GameData';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY, HOUR, MINUTE, SECOND } from '@/utils/spans';

export interface ContestWords {
  title: string;
  /** What the hub's rule button tells. */
  rule: number;
  game: string;
  /** The kind of score that counts. */
  score: string;
  /** Of the tries, with the item that brings more. */
  tries?: { text: string; item: number };
}

const words: Record<number, ContestWords | undefined> = {
  [FISHING]: {
    title: '釣魚大賽',
    rule: 6702,
    game: '翻魚簍',
    score: '最高積分',
    tries: { text: '釣魚次數：', item: 10300019 },
  },
  [HUNTING]: {
    title: '狩獵大賽',
    rule: 6707,
    game: '拼圖',
    score: '最高積分',
    tries: { text: '狩獵次數：', item: 10300023 },
  },
  [FARMING]: { title: '種田大賽', rule: 6709, game: '一筆畫', score: '累計積分' },
};

/** What the running contest is called, and what belongs to it. */
export const contestWords = (type = GameData.globalInfo.contestType): ContestWords => words[type] ?? words[FISHING]!;

/** Until the scores stand; below 0 they do. */
export function competingLeft(): number {
  return (getContestActivity()?.launchTime ?? 0) + COMPETING_MS - DateUtil.now();
}

/** In the largest unit alone. */
export function largestUnit(ms: number): string {
  const units: [ms: number, pattern: string][] = [
    [DAY, '{0}天'],
    [HOUR, '{0}小時'],
    [MINUTE, '{0}分'],
    [SECOND, '{0}秒'],
  ];
  const unit = units.find(([least]) => ms > least);
  return unit ? GameResource.fill(unit[1], Math.floor(ms / unit[0])) : '';
}
