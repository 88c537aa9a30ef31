import { afterEach, expect, it, vi } from 'vitest';
import { GameConfig } from '@/conf/GameConfig';
import { AwardItem } from '@/conf/item/AwardItem';
import { GameResource } from '@/utils/GameResource';
import { TextUtil } from './TextUtil';

const O = '<font color="#FF9C27">';
const R = '<font color="#FF4A4A">';

afterEach(() => {
  vi.restoreAllMocks();
});

it.each([
  ['a colour and back', '<#o>5<#n> left', `${O}5</font> left`],
  ['colours within colours', '<#o>a<#r>b<#n>c<#n>', `${O}a${R}b</font>c</font>`],
  ['a colour by its value', '<#fff799>a<#n>', '<font color="#fff799">a</font>'],
  [
    'a value that brought its own sign',
    '<##3D6D59>a<#n><#CA1919 >b<#n>',
    '<font color="#3D6D59">a</font><font color="#CA1919">b</font>',
  ],
  ['a key without the sign', '<g>a<#n>', '<font color="#71FF45">a</font>'],
  ['an end without its brackets', '<#o>a#n加入隊伍', `${O}a</font>加入隊伍`],
  ['a colour tag beside a break', '<#br>a<#n><br>b', '<font color="#FFD9A0">a</font><br>b'],
  ['a link', '啟動<rt:path,vipPower>VIP5</rt>購買', '啟動<a href="vipPower">VIP5</a>購買'],
  ['an unknown colour, which changes nothing', '<#o>a<#zz>b<#n>c<#n>', `${O}a<font>b</font>c</font>`],
  ['a colour that nobody ends', '<#o>a', `${O}a</font>`],
  ['an end too many', 'a<#n>b#n', 'ab#n'],
  ['what is no tag', 'a < b, <5>, 1#2', 'a < b, <5>, 1#2'],
])('reads %s', (_, text, markup) => {
  expect(TextUtil.parse(text)).toBe(markup);
});

it('takes the colours of the ground on which the text stands', () => {
  expect(TextUtil.parse('<#o>a<#n>', '#000000', TextUtil.colorBrightMap)).toBe(
    '<font color="#000000"><font color="#DF770F">a</font></font>',
  );
});

it("shows every sign of a player's name", () => {
  const name = '<#r>&lt;<br>#n"';
  const box = TextUtil.createHtmlDivElement(22, false, '#FFFFFF');
  box.innerHTML = TextUtil.parse(GameResource.fill('<#o>{0}<#n>', TextUtil.escape(name)));
  expect(box.textLength).toBe(name.length);
});

it('writes prices and goods into other texts', () => {
  GameConfig.load({ item: [{ id: 7, name: '玉石', color: 5 }], color: [{ id: 5, hexColor: '#FF9C27' }] });
  const price = TextUtil.parse(GameResource.fill('花費{0}？', TextUtil.getSmallPriceText(50, 7, '#CA1919 ')));
  expect(price).toMatch(/^花費<img src="[^"]*7[^"]*"[^>]*><font color="#CA1919">50<\/font>？$/);
  expect(TextUtil.parse(TextUtil.getItemShowText(AwardItem.createBy(7, 3)))).toBe(`${O}玉石x3</font>`);
});

it('opens what a link names, and nothing for other names', () => {
  const open = vi.fn();
  TextUtil.registerLink('vipPower', open);
  const box = TextUtil.createHtmlDivElement(22, false, '#FFFFFF');
  for (const link of ['vipPower,2', 'constructor', 'nowhere']) box.event('link', link);
  expect(open.mock.calls).toEqual([['2']]);
});
