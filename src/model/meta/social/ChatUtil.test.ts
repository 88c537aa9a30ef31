/*
 * Checks how face codes in a chat text are read and where a long text is cut, with 1, 2 and 12 as
 * the only faces loaded.
 */
import { beforeAll, expect, it } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { ChatUtil } from './ChatUtil';

beforeAll(() => GameConfig.load({ face: [{ id: 1 }, { id: 2 }, { id: 12 }] }));

it.each([
  ['$12$1', '[12][1]'],
  ['$123', '[12]3'],
  ['$13', '[1]3'],
  ['$$2', '$[2]'],
  ['$9 $01 $', '$9 $01 $'],
  ['一\n\n二', '一  二'],
])('reads %j as %j', (content, shown) => {
  const markup = ChatUtil.toMarkup({ type: 1, content }, 30);
  expect(markup.replace(/<img src="ui\/face\/face(\d+)[^>]*>/g, '[$1]')).toBe(shown);
});

it.each([
  ['letters', 44, '甲乙', '甲'],
  ['an emoji', 44, '😀', ''],
  ['a family of them', 40, '👨‍👩‍👧', ''],
  ['a face', 43, '$12', ''],
  ['a face before a number', 42, '$123', '$12'],
])('cuts %s whole at the end of a long text', (_, before, end, kept) => {
  // `$12` counts as three signs: after 42 it ends at 45 and fits, after 43 it would reach 46.
  expect(ChatUtil.cut('長'.repeat(before) + end)).toBe('長'.repeat(before) + kept);
});
