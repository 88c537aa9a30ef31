/*
 * Draws texts on a stage in the browser and reads the pixels back, to see that new texts show at
 * once and how often pixels are sent to the card. One screen, opened before the first test, serves
 * them all; with the clock stopped, the tests draw by hand. The last test compares the widths that
 * `Font` gives with those that the browser measures.
 */
import { beforeAll, expect, it } from 'vitest';
import { Sprite } from '../display/Sprite';
import { openStage } from '../main';
import type { Screen } from '../render/Screen';
import { Stage } from '../stage/Stage';
import { clock } from '../time/Clock';
import { Font, preparePen } from './Font';

let screen: Screen;

beforeAll(async () => {
  document.body.style.margin = '0';
  const frame = document.createElement('div');
  frame.style.cssText = 'position:relative;width:720px;height:1280px';
  document.body.append(frame);
  screen = (await openStage(frame))!;
  // A frame that drew by itself could take up new texts before `screen.draw()` does, and the
  // uploads counted below would be missing.
  clock.stop();
});

/** How many pixels of the stage's rows from one to the other are bright. */
function brightPixels(top: number, bottom: number): number {
  const copy = document.createElement('canvas');
  copy.width = screen.canvas.width;
  copy.height = screen.canvas.height;
  const pen = copy.getContext('2d')!;
  pen.drawImage(screen.canvas, 0, 0);
  const k = Stage.resolution;
  const { data } = pen.getImageData(0, top * k, copy.width, (bottom - top) * k);
  let count = 0;
  // Four bytes make a pixel; red alone will do, since the texts are white.
  for (let i = 0; i < data.length; i += 4) if (data[i] > 128) count++;
  return count;
}

it('shows texts in the frame in which they are new, and sends a page once however many are', () => {
  const root = Stage.root.addChild(new Sprite());
  const style = { font: 'body', size: 30, color: '#ffffff' };
  const write = (text: string, y: number) => root.addChild(new Sprite()).graphics.fillText(text, 10, y, style);
  for (let i = 0; i < 10; i++) write(`第${'一二三四五六七八九十'[i]}行`, i * 40);
  screen.draw();
  expect(screen.stats.uploads).toBe(1);
  const first = brightPixels(0, 400);
  expect(first).toBeGreaterThan(1000);
  for (let i = 0; i < 5; i++) write(`後來的${'甲乙丙丁戊'[i]}`, 400 + i * 40);
  screen.draw();
  expect(screen.stats.uploads).toBe(1);
  // Exactly equal: sending the later rows must leave the earlier ones untouched.
  expect(brightPixels(0, 400)).toBe(first);
  for (let i = 0; i < 5; i++) expect(brightPixels(400 + i * 40, 440 + i * 40)).toBeGreaterThan(200);
  root.destroy();
});

it('gives a pair of marks the room that the browser draws it in', () => {
  const pen = document.createElement('canvas').getContext('2d')!;
  preparePen(pen);
  for (const name of ['body', 'title']) {
    const font = Font.get(name);
    pen.font = font.css(100);
    for (const text of ['他說：「水退了。」', '（《簿》）', '橋、筏、箱']) {
      // `width` is per unit of font size, hence the division by 100. Soft, so that one failing
      // text doesn't hide the next.
      expect.soft(font.width(text), text).toBeCloseTo(pen.measureText(text).width / 100, 2);
    }
  }
});
