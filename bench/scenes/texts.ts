/*
 * Feeds the text engine with sentences drawn from a dice. The scene is a chat of 24 rich lines,
 * rewritten one after another, beside count-downs that are drawn anew in each frame. Two timed
 * calls measure plain texts that are known already and lay out long markups that are new.
 */
import { imageTag, loader, measureTextWidth, RichText, Sprite, type TextStyle } from '@/engine';
import { picture } from '../pictures';
import { dice, type Scene, timed } from './Scene';

const LINES = 24;
const COIN = 'bench/coin.png';
// Has to be cached under this path before any markup names it as the source of an image.
loader.cacheRes(COIN, picture(24, 24, 50));
const style: TextStyle = { font: 'body', size: 22, color: '#f7ecd2', stroke: '#1a1d26' };
const roll = dice(5);

/** Some sentence that nobody has written before. */
function sentence(length: number): string {
  // Picks from the first 3000 places of the Unicode block of Chinese characters. fromCharCode
  // drops any fraction of the roll.
  return Array.from({ length }, () => String.fromCharCode(0x4e00 + roll(3000))).join('');
}

function colored(): string {
  // Each run has 31 characters without its tags, so six of them and the closing sentence come to
  // 201.
  const runs = Array.from({ length: 6 }, () => `${sentence(15)}，<font color="#ff9c27">${sentence(8)}</font>12,500。`);
  return `${runs.join('')}${imageTag({ src: COIN, width: 24, height: 24 })}<br>${sentence(15)}`;
}

/** A lively chat: two new lines a second, and a count-down beside each. */
export function texts(): Scene {
  const root = new Sprite();
  const lines = Array.from({ length: LINES }, (_, i) => {
    const line = root.addChild(new RichText()).pos(20, 20 + i * 52);
    line.innerHTML = sentence(20);
    return line;
  });
  const times = root.addChild(new Sprite());
  let time = 0;
  let written = 0;
  return {
    root,
    frame(ms) {
      time += ms;
      times.graphics.clear();
      // After 2500 ms this reads 99997.5. One decimal lets the text change every tenth of a
      // second.
      const left = (100_000 - time / 1000).toFixed(1);
      for (let i = 0; i < LINES; i++) times.graphics.fillText(`剩餘：${left}`, 540, 20 + i * 52, style);
      // Line n is due at n * 500 ms, the first one at once. A frame writes one line at most, so
      // after a long pause the late ones follow frame by frame.
      if (time < written * 500) return;
      lines[written++ % LINES]!.innerHTML = `<font color="#71ff45">${sentence(3)}</font>：${sentence(20)}`;
    },
    calls: {
      'a thousand known texts measured': {
        limit: 2,
        run: () => {
          const known = Array.from({ length: 50 }, () => sentence(8));
          const measure = () => {
            for (let i = 0; i < 1000; i++) measureTextWidth(known[i % 50]!, 22);
          };
          // The first pass isn't timed: it makes the 50 texts known, and the timed one then
          // measures each of them 20 times.
          measure();
          return timed(measure);
        },
      },
      'ten rich texts of 200 characters laid out': {
        limit: 5,
        run: () => {
          const field = new RichText();
          Object.assign(field.style, { wordWrap: true, width: 500 });
          const write = (markups: string[]) => {
            for (const markup of markups) field.innerHTML = markup;
          };
          write(Array.from({ length: 50 }, colored));
          // Built outside the timing, so that only the writing counts. The 50 markups before it
          // warm up the field and the characters, but these ten are new.
          const markups = Array.from({ length: 10 }, colored);
          return timed(() => write(markups));
        },
      },
    },
  };
}
