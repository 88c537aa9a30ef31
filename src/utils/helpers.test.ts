import { createHash } from 'node:crypto';
import { expect, it } from 'vitest';
import { HOUR } from '@/utils/spans';
import { ArrayUtil } from './ArrayUtil';
import { DataUtil } from './DataUtil';
import { GameResource } from './GameResource';
import { md5 } from './md5';
import { StringUtil } from './StringUtil';
import { UrlUtil } from './UrlUtil';

it('sorts as numbers or as texts, by several fields', () => {
  const ids = (list: { id: string }[]) => list.map((one) => one.id).join();
  const list = [{ id: '10' }, { id: '9' }, { id: '1' }];
  expect(ids(ArrayUtil.sortOn(list, 'id'))).toBe('1,10,9');
  expect(ids(ArrayUtil.sortOn(list, 'id', 16))).toBe('1,9,10');
  expect(ids(ArrayUtil.sortOn(list, 'id', 16 | 2))).toBe('10,9,1');
  const gifts = [
    { id: 'a', received: 1, level: 1 },
    { id: 'b', level: 7 },
    { id: 'c', received: 0, level: 3 },
  ];
  expect(ids(ArrayUtil.sortOn(gifts, ['received', 'level'], 16))).toBe('c,b,a');
});

it.each([
  [1.15, 2, 1.15],
  [1.159, 2, 1.15],
  [-1.5, 0, -2],
  [0.0000001, 2, 0],
])('rounds %d down to %d decimals', (value, digits, result) => {
  expect(DataUtil.floor(value, digits)).toBe(result);
});

it('counts a Chinese character as two units', () => {
  expect(DataUtil.checkStringWidth('六個漢字名字', 12)).toBe(true);
  expect(DataUtil.checkStringWidth('七個漢字的名字', 12)).toBe(false);
});

it('builds addresses that are encoded once', () => {
  const url = UrlUtil.appendParam(UrlUtil.appendParam('/api?pid=1', 'a&b 中', 'name'), 5, 'time');
  expect(url).toBe('/api?pid=1&name=a%26b%20%E4%B8%AD&time=5');
  expect(UrlUtil.formatUrl(` ${url}`)).toBe(url);
  expect(UrlUtil.formatUrl('/圖 1.png')).toBe('/%E5%9C%96%201.png');
  expect(UrlUtil.clearParam('/a?b=1#c')).toBe('/a#c');
});

it('knows texts without anything to read', () => {
  expect(['', ' \n', null, undefined].every(StringUtil.isBlank)).toBe(true);
  expect(StringUtil.isBlank(0)).toBe(false);
});

it('fills a pattern in one pass', () => {
  expect(GameResource.fill('{1}/{0}/{1}/{2}', '{1}', 5)).toBe('5/{1}/5/{2}');
  expect(GameResource.fill('$&{0}', '$&')).toBe('$&$&');
});

it.each([
  [GameResource.getLongNumber(99_999), '99999'],
  [GameResource.getLongNumber(123_456), '12.3萬'],
  [GameResource.getLongNumber(100_000), '10萬'],
  [GameResource.getLongNumber(12_000, 10_000), '1.2萬'],
  [GameResource.getLongNumber(459_999_999), '4.5億'],
  [GameResource.getLongNumber(99_999), '99999'],
  [GameResource.getLongNumber(864_000), '86.4萬'],
  [GameResource.getNumberText('12.7x'), '0'],
  [GameResource.getNumberText('0012.7'), '12'],
  [GameResource.getCNDigits(10), '十'],
  [GameResource.getCNDigits(21), '二十一'],
  [GameResource.getCNDigits(105), '一百零五'],
  [GameResource.getCNDigits(2000), '二千'],
  [GameResource.getShortStr('一二三四五六七八九'), '一二三四五六七八九'],
  [GameResource.getShortStr('一二三四五六', 4), '一二三…'],
  [GameResource.getShortStr('S1024.一二三四五六七'), '一二三四五六七'],
  [GameResource.getRemainTime(51 * HOUR + 20 * 60_000), '2天3小時'],
  [GameResource.getRemainTime(48 * HOUR + 20 * 60_000), '2天'],
  [GameResource.getRemainTime(65_000, '{0}後可購買'), '1分5秒後可購買'],
  [GameResource.getRemainTime(65_000, '<#g>{hh}:{mm}:{ss}<#n>後可繼續行動'), '<#g>00:01:05<#n>後可繼續行動'],
  [GameResource.getRemainTime(-1), '0秒'],
  [GameResource.getFormatTimeCN(51 * HOUR + 20 * 60_000), '2天3小時20分'],
  [GameResource.getFormatTimeCN(8 * HOUR), '8小時'],
  [GameResource.getFormatTimeCN(90 * 60_000), '1小時30分'],
  [GameResource.getFormatTimeCN(65_000), '1分5秒'],
  [GameResource.getFormatTimeDMS(51 * HOUR), '2天03:00:00'],
  [GameResource.getFormatTime(51 * HOUR), '51:00:00'],
  [GameResource.getFormatBeforeTime(59_000), '剛剛'],
  [GameResource.getFormatBeforeTime(3 * HOUR), '3小時前'],
])('writes %s', (text, expected) => {
  expect(text).toBe(expected);
});

it('digests texts', () => {
  expect(md5('')).toBe('d41d8cd98f00b204e9800998ecf8427e');
  expect(md5('The quick brown fox jumps over the lazy dog')).toBe('9e107d9d372bb6826bd81d3542a419d6');
  expect(md5('中'.repeat(40))).toBe(createHash('md5').update('中'.repeat(40)).digest('hex'));
});
