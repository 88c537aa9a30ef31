/*
 * Runs the atlas on a real canvas and judges it by the pixels in its pages, by the pages' versions
 * and by whether `show` returns the same array again. The tests share one atlas and one clock, so
 * texts of earlier tests may still lie in the pages.
 */
import { afterEach, expect, it } from 'vitest';
import type { TextQuad } from '../display/DrawnText';
import { Stage } from '../stage/Stage';
import { clock } from '../time/Clock';
import { setSources } from '../time/sources';
import { AtlasText } from './AtlasText';
import { textAtlas } from './TextAtlas';
import type { TextStyle } from './TextStyle';

const style: TextStyle = { font: 'body', size: 22, color: '#ffffff', stroke: '#000000' };

/** What counts as "drawn anew": the versions of all pages in use. */
const versions = (quads: readonly TextQuad[]) => [...new Set(quads.map((q) => q.texture.source.version))];

/** With what lies `around` it, in pixels. */
function readPixels({ texture: t }: TextQuad, around = 0): ImageData {
  const canvas = t.source.picture as HTMLCanvasElement;
  const [width, height] = [t.width + 2 * around, t.height + 2 * around];
  // Where `around` reaches beyond the canvas, pixels read as transparent, so a place at the page's
  // border passes too.
  return canvas.getContext('2d')!.getImageData(t.x - around, t.y - around, width, height);
}

function touchesEdge({ data, width, height }: ImageData): boolean {
  // Four bytes a pixel, alpha last: in a picture 10 wide, pixel (2, 1) has its alpha at (10 + 2) *
  // 4 + 3 = 51.
  const alpha = (x: number, y: number) => data[(y * width + x) * 4 + 3];
  for (let x = 0; x < width; x++) if (alpha(x, 0) || alpha(x, height - 1)) return true;
  for (let y = 0; y < height; y++) if (alpha(0, y) || alpha(width - 1, y)) return true;
  return false;
}

afterEach(() => {
  Stage.resolution = 1;
});

it('cuts nothing off, at any size, with any rim', () => {
  for (const resolution of [1, 1.53]) {
    Stage.resolution = resolution;
    for (const font of ['body', 'title']) {
      for (const [size, strokeWidth] of [
        [18, 0],
        [22, 3],
        [56, 10],
        [700, 40],
      ]) {
        // With size 700 and rim 40, a piece needs at least 1.5 * 700 + 40 = 1090 pixels. A page
        // allows 1016, so this also covers texts that are drawn smaller.
        const quads = new AtlasText('勝Ågjf/7,', { ...style, font, size, strokeWidth }).show();
        expect(quads.length).toBeGreaterThan(3);
        for (const quad of quads) expect([font, size, touchesEdge(readPixels(quad))]).toEqual([font, size, false]);
      }
    }
  }
});

it('draws nothing new for a count-down', () => {
  const show = (seconds: number) =>
    new AtlasText(`剩餘：0${Math.floor(seconds / 60)}:${String(seconds % 60).padStart(2, '0')}`, style).show();
  // Steps of 11 seconds bring each digit to the last place once: 66 shows 01:06, 99 shows 01:39.
  // After that no time needs a new drawing.
  for (let i = 0; i < 10; i++) show(i * 11);
  const before = versions(show(0));
  for (let i = 0; i < 600; i++) show(i);
  expect(versions(show(0))).toEqual(before);
});

it('gives the places of unseen texts to new ones and draws those again that come back', () => {
  const kept = new AtlasText('一直看得見', style);
  const left = new AtlasText('不再看得見', style);
  const keptQuads = kept.show();
  const leftQuads = left.show();
  // 4000 frames of 16 ms are 64 seconds, far more than the 5 for which an unseen text keeps its
  // place.
  for (let i = 0; i < 4000; i++) {
    new AtlasText(`第${String.fromCharCode(0x4e00 + i)}條很長很長的新訊息`, style).show();
    kept.show();
    clock.advance(16);
  }
  expect(textAtlas.pageCount).toBeLessThanOrEqual(3);
  expect(kept.show()).toBe(keptQuads);
  expect(left.show()).not.toBe(leftQuads);
  expect(readPixels(left.show()[0]).data.some((value) => value > 0)).toBe(true);
});

it('leaves nothing of an earlier text beside a new one, which would show where texts are drawn smaller', () => {
  for (let i = 0; i < 40; i++) new AtlasText('龘'.repeat(i % 9), { ...style, size: 26 }).show();
  // 6.4 seconds, enough for a sweep to take back the places of the texts above. Their pixels stay
  // in the page until something is drawn over them.
  for (let i = 0; i < 400; i++) {
    clock.advance(16);
    new AtlasText('又', { ...style, size: 60 }).show();
  }
  for (let i = 1; i < 40; i++) {
    const [quad] = new AtlasText('一'.repeat(1 + (i % 7)), { ...style, size: 23 + (i % 3) }).show();
    // Reads one pixel more on each side, since that ring must be clear as well.
    expect([i, touchesEdge(readPixels(quad, 1))]).toEqual([i, false]);
  }
});

it('keeps what shows on a screen that stood still', () => {
  const text = new AtlasText('靜止', style);
  const quads = text.show();
  // A single long step counts as 100 ms at most, so the text doesn't grow old.
  clock.advance(60_000);
  new AtlasText('新的', style).show();
  expect(text.show()).toBe(quads);
});

it('shares out the texts of a large screen over several frames where they take long', () => {
  let worked = 0;
  // Each reading moves the stopwatch on by 8, so every new piece seems to take that long.
  setSources({ stopwatch: () => (worked += 8) });
  const texts = [...'甲乙丙丁'].map((char) => new AtlasText(`${char}等一等`, style));
  const shown = () => {
    clock.advance(16);
    // A text that has to wait returns no quads. Those drawn in the first frame count again in the
    // second, hence 2 and then 4.
    return texts.filter((text) => text.show().length).length;
  };
  expect([shown(), shown()]).toEqual([2, 4]);
});
