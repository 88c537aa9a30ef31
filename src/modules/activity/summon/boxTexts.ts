// What the thousand box's screen and its result both say.
import { type CountDownView, writeIn } from '@/component';
import { onDark } from '@/component/layout/tokens';
import type { Callback, Sprite } from '@/engine';
import type { Item } from '@/model/meta/item/Item';
import { ThousandLottery, timeLeftOf } from '@/model/meta/summon/ThousandLottery';
import { DateUtil } from '@/utils/DateUtil';
import { GameResource } from '@/utils/GameResource';

export const USED_UP = '使用次數已達上限，請選擇結果';

/**
 * Writes how many draws are used, such as 30/100. The 100 is part of the text and isn't read from
 * the box.
 */
export function writeUseCount(line: Sprite, box: Item): void {
  const text = GameResource.fill('已使用次數<#g>{0}<#n>/100', ThousandLottery.of(box).lotteryNum);
  writeIn(line, text, { on: 'picture', size: 24, bold: true, align: 'center' });
}

/** `end` runs when the box has expired. */
export function showTimeLeft(view: CountDownView, box: Item, pattern: string, ground: string, end: Callback): void {
  const format = (ms: number) => DateUtil.formatTime(ms, '{{D}天}{hh}:{mm}:{ss}');
  // A box without a finite time left gets no countdown, and then `end` is never handed on.
  view.visible = Number.isFinite(timeLeftOf(box));
  // The countdown takes the moment of the end, not a span, so the time left is added to now.
  if (view.visible)
    view.setData(DateUtil.now() + timeLeftOf(box), pattern, format, end, ground, { color: onDark.text });
}
