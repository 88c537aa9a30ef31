import { beforeEach, expect, it } from 'vitest';
import { TextureCmd } from '../display/DrawCmd';
import { Graphics } from '../display/Graphics';
import { Sprite } from '../display/Sprite';
import { loader } from '../loader/Loader';
import { Texture, TextureSource } from '../texture/Texture';
import { clock } from '../time/Clock';
import type { Button } from '../ui/Button';
import { LINE_HEIGHT } from './Font';
import { HtmlTypingText } from './HtmlTypingText';
import { registerButtonHook } from './inlineButton';
import { buttonTag, imageTag } from './markup';
import { RichText } from './RichText';
import { drawRichText, measureRichText } from './richDrawing';

let field: RichText;

beforeEach(() => {
  field = new RichText();
  field.style.fontSize = 20;
});

it('is measured in the line after its text was set, and again when its style changes', () => {
  field.innerHTML = '一二三<font size="30">四</font><br>五';
  expect(field.contextWidth).toBeCloseTo(90);
  expect(field.contextHeight).toBeCloseTo(50 * LINE_HEIGHT);
  field.style.leading = 8;
  expect(field.contextHeight).toBeCloseTo(50 * LINE_HEIGHT + 8);
  field.style.wordWrap = true;
  field.width = 60;
  expect(field.contextWidth).toBeCloseTo(60);
  expect(field.contextHeight).toBeCloseTo(70 * LINE_HEIGHT + 16);
});

it('gives separators a line of their own, as wide as the text', () => {
  loader.cacheRes('ui/line.png', new Texture(new TextureSource(null, 30, 4), 'ui/line.png'));
  const line = imageTag({ src: 'ui/line.png', width: '100%', top: 8, bottom: 6 });
  const text = 20 * LINE_HEIGHT;
  for (const [markup, height] of [
    [`一二三${line}四`, text * 2 + 18],
    [`一二三<br>${line}<br>四`, text * 2 + 18],
    [`${line}一二三${line}`, text + 36],
    [`<p>一二三</p>${line}四`, text * 2 + 18],
  ] as const) {
    field.innerHTML = markup;
    expect([markup, field.contextWidth, field.contextHeight]).toEqual([markup, 60, height]);
  }
  const drawn = field.graphics.cmds.find((cmd) => cmd instanceof TextureCmd)!;
  expect([drawn.x, drawn.y, drawn.width, drawn.height]).toEqual([0, text + 8, 60, 4]);
});

it('raises "link" with the path where a link is tapped, in each of its lines, and nowhere else', () => {
  const paths: string[] = [];
  field.on('link', null, (path: string) => paths.push(path));
  field.style.wordWrap = true;
  field.style.width = 60;
  field.innerHTML = '一<a href="vipPower,2">二三四</a>五';
  const parent = new Sprite();
  parent.addChild(field);
  for (const [x, y] of [
    [10, 12],
    [30, 12],
    [10, 36],
    [30, 36],
  ]) {
    const hit = parent.findHit(x, y);
    hit?.event('click');
    paths.push('');
  }
  expect(paths).toEqual(['', 'vipPower,2', '', 'vipPower,2', '', '']);
});

it('places buttons in the line, as their hook wants them, and takes them away with the text', () => {
  registerButtonHook('guHelp', (button, params) => {
    params.paddingV = '0';
    button.label = `${params.sender}：${params.label}`;
  });
  field.innerHTML = `幫我${buttonTag('guHelp', { sender: 7, label: '好', labelSize: 20, skin: 'ui/a.png' })}吧`;
  const button = field.getChildAt(0) as Button;
  expect([button.label, button.skin, button.x, button.height]).toEqual(['7：好', 'ui/a.png', 40, 20]);
  expect(field.contextWidth).toBeCloseTo(60 + button.width);
  field.innerHTML = '';
  expect(button.destroyed).toBe(true);
});

it('writes letter by letter and then calls back, once', () => {
  let ends = 0;
  field.innerHTML = '<b>天下</b><br>風雲';
  const typing = new HtmlTypingText();
  typing.start(field, () => ends++);
  expect(field.showCount).toBe(0);
  clock.advance(120);
  expect(field.showCount).toBeGreaterThan(0);
  expect(field.showCount).toBeLessThan(4);
  clock.advance(400);
  expect([field.showCount, ends]).toEqual([-1, 1]);
  typing.start(field, () => ends++);
  typing.complete();
  typing.complete();
  expect(ends).toBe(2);
  typing.start(field, () => ends++);
  typing.destroy();
  clock.advance(400);
  expect([field.showCount, ends]).toEqual([-1, 2]);
});

it('writes markup straight into a drawing, aligned as plain text is', () => {
  const graphics = new Graphics();
  const style = { font: 'body', size: 20, color: '#000000' };
  const markup = '一<font color="#ff0000">二</font><br>三';
  expect(measureRichText(markup, style)).toEqual({ width: 40, height: 40 * LINE_HEIGHT });
  drawRichText(graphics, markup, 100, 50, { ...style, align: 'center', valign: 'middle' });
  expect(graphics.cmds.map((cmd) => [cmd.x, cmd.y])).toEqual([
    [80, 26],
    [100, 26],
    [90, 50],
  ]);
});
