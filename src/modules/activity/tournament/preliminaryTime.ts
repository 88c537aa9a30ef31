import { writeIn } from '@/component';
import type { Sprite } from '@/engine';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';
import { DAY } from '@/utils/spans';

/** Between which days the preliminaries are, and how much of them is left. */
export function writePreliminaryTime(box: Sprite, launchTime: number, [first, last]: readonly [number, number]): void {
  const end = launchTime + last * DAY;
  const [from, to] = [launchTime + first * DAY, end - 1].map((time) => DateUtil.format(time, '{YYYY}.{MM}.{DD}'));
  const rest = GameResource.getRemainTime(Math.max(0, end - DateUtil.now()));
  const text = launchTime ? GameResource.fill('初賽時間：{0}-{1}<#g>（{2}）<#n>', from, to, rest) : '';
  writeIn(box, text, { on: 'dark', size: 22 });
}
