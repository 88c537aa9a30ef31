/*
 * Checks hoursAt through the phases of a day that launches at 8:00 and stops at 24:00.
 */
import { expect, it } from 'vitest';
import { HOUR } from '@/utils/spans';
import { hoursAt } from './InnTakeoutView';

const [LAUNCH, STOP] = [8 * HOUR, 24 * HOUR];

// At 10:00 the age is 2 hours, which leaves 10 of the 12 with orders.
it.each([
  ['before the launch', 7 * HOUR, '{0}後開始營業', HOUR],
  ['while orders come', 10 * HOUR, '{0}後結束刷新訂單', 10 * HOUR],
  ['at the last moment in which they come', 20 * HOUR, '{0}後結束刷新訂單', 0],
  ['a second later', 20 * HOUR + 1000, '{0}後打烊', 2 * HOUR - 1000],
  ['once the inn has closed', 23 * HOUR, '{0}後開始營業', 9 * HOUR],
])('says %s what comes next, and when', (_, now, text, left) => {
  expect(hoursAt(now, LAUNCH, STOP)).toEqual([text, left]);
});
