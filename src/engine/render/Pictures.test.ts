/*
 * Runs Pictures, with the real Pieces and TextureSource, against a fake card that notes which rows
 * it is sent. The stopwatch moves on only while that card sends, by what `cost` says, so a test
 * decides how slow the card is. `frame` plays one frame and leaves its rows in `sent`;
 * expectations call it first in their array, so that `sent`, `waits` and `picture` are read after
 * it has run.
 */
import { afterAll, beforeEach, expect, it } from 'vitest';
import { type Picture, TextureSource } from '../texture/Texture';
import { clock } from '../time/Clock';
import { setSources } from '../time/sources';
import { Pictures } from './Pictures';

/** First and last row of what was sent, by frame. */
let sent: [number, number][];
let pictures: Pictures<{ destroy(): void }>;
/** The stopwatch's, and how long it takes to send so many rows. */
let time = 0;
let cost: (rows: number) => number;

beforeEach(() => {
  cost = () => 0;
  setSources({ stopwatch: () => time });
  pictures = new Pictures({
    makePlace: () => ({ destroy() {} }),
    send(_place, picture, { y, height } = { x: 0, y: 0, ...picture }) {
      // The browser would ask the picture for its size.
      expect(picture.width).toBe(1024);
      time += cost(height);
      // Rows that follow on directly are joined: at a width of 1024 a piece has 16 rows, so 32
      // pieces in a row read as [0, 512].
      const last = sent.at(-1);
      if (last?.[1] === y) last[1] = y + height;
      else sent.push([y, y + height]);
    },
  });
});

afterAll(() => setSources(null));

const decoded = (height: number) => ({ width: 1024, height }) as Picture;

/** A picture that the loader can bring back. */
function loaded(height = 500): TextureSource {
  const source = new TextureSource(decoded(height), 1024, height);
  // With `restore` a picture goes row by row within the frame's limits; without it, `prepare` says
  // true at once and `sendChanged` sends it.
  source.restore = () => true;
  return source;
}

/** Tells which of them a frame may show. */
function frame(...shown: TextureSource[]): boolean[] {
  sent = [];
  clock.step(0);
  pictures.beginFrame();
  // `prepare` has to come before `sendChanged`, which skips what wasn't marked as drawn in this
  // frame.
  const ready = shown.map(pictures.prepare);
  pictures.sendChanged();
  pictures.sendAhead();
  return ready;
}

it('drops the pixels of a picture once the card has them, whether or not anything of it was drawn', () => {
  const source = loaded();
  expect([frame(source), sent, source.picture]).toEqual([[true], [[0, 500]], decoded(500)]);
  expect([frame(source), sent, source.picture]).toEqual([[true], [], null]);
});

it('spreads large pictures over several frames, and lets others wait meanwhile', () => {
  const shown = [loaded(800), loaded(200)];
  // A frame has room for 512 rows of 1024 pixels. The next one takes the other 288 and all 200 of
  // the second picture.
  expect([frame(...shown), sent, pictures.waits]).toEqual([[false, false], [[0, 512]], true]);
  expect([frame(...shown), sent, pictures.waits]).toEqual([
    [true, true],
    [
      [512, 800],
      [0, 200],
    ],
    false,
  ]);
});

it('sends a loaded picture before anything shows it, in the room that the frames have left', () => {
  const [shown, ahead] = [loaded(300), loaded(400)];
  TextureSource.onPixels(ahead);
  const first = [
    [0, 300],
    [0, 212],
  ];
  expect([frame(shown), sent, pictures.waits]).toEqual([[true], first, true]);
  expect([frame(shown), sent, pictures.waits]).toEqual([[true], [[212, 400]], false]);
  expect([frame(shown, ahead), sent]).toEqual([[true, true], []]);
});

it('leaves the rest to the next frames when the browser needs long for a few rows', () => {
  cost = (rows) => rows;
  const shown = [loaded(48), loaded(40)];
  // Each piece of 16 rows costs 16 ms here, and two of them use up the spare time.
  expect([frame(...shown), sent, pictures.waits]).toEqual([[false, false], [[0, 32]], true]);
  expect([frame(...shown), sent]).toEqual([
    [true, false],
    [
      [32, 48],
      [0, 16],
    ],
  ]);
  expect([frame(...shown), sent, pictures.waits]).toEqual([[true, true], [[16, 40]], false]);
});

let calls = 0;
/**
 * Of 16 calls in a row 7 are slow, so the middle one of the sorted times, at index 8, is still
 * 0.1.
 */
const busy = () => (calls++ % 16 < 7 ? 20 : 0.1);

// 800 rows are 50 pieces. In the second case the whole wins, as 2 * 4 is less than 1.2 * 50; in
// the fourth it loses, as 800 * 4 is more than 16 * 50.
it.each([
  ['whole from then on where that takes no longer than a piece', () => 10, [0, 800]],
  ['whole, too, where no piece is slow, but all together are', (rows: number) => (rows === 800 ? 2 : 1.2), [0, 800]],
  ['in pieces where these are quick', (rows: number) => (rows === 800 ? 2 : 0.1), [10, 15]],
  ['in pieces on a phone that is slow with all', (rows: number) => rows, [10, 15]],
  ['in pieces where other work holds up several in a row', (rows: number) => (rows === 800 ? 50 : busy()), [10, 15]],
])('sends pictures %s', (_, needed, expected) => {
  cost = needed;
  const text = new TextureSource(decoded(800), 1024, 800);
  frame(text);
  text.touch(0, 10, 5, 5);
  expect([frame(text), sent]).toEqual([[true], [expected]]);
});

it('tries no whole picture any more once the pieces of a large one were quick, however busy the phone is later', () => {
  const text = new TextureSource(decoded(1024), 1024, 1024);
  frame(text);
  cost = (rows) => (rows === 1024 ? 50 : 1);
  // Sixteen pieces of 1 ms would otherwise be enough for a trial, which would show as a further
  // entry [0, 1024].
  for (let i = 0; i < 16; i++) {
    text.touch(0, 10, 5, 5);
    expect([frame(text), sent]).toEqual([[true], [[10, 15]]]);
  }
});

it('sends a picture whole where the card takes no parts, but no second one in the same frame', () => {
  pictures.pieces.areTaken = false;
  const shown = [loaded(800), loaded(200)];
  // 800 rows exceed the room of 512, but go since nothing was sent before them in this frame.
  expect([frame(...shown), sent]).toEqual([[true, false], [[0, 800]]]);
  expect([frame(...shown), sent]).toEqual([[true, true], [[0, 200]]]);
});

it('begins anew with a picture that was given back and has come again', () => {
  const source = loaded(800);
  frame(source);
  source.destroy();
  // `decoded` makes a new object, and by that `sendRows` knows to start again at row 0.
  source.revive(decoded(800));
  expect([frame(source), sent]).toEqual([[false], [[0, 512]]]);
});

it('sends all pictures again after a lost card, those without pixels once they have come back', () => {
  const [old, fresh, text] = [loaded(100), loaded(100), new TextureSource(decoded(100), 1024, 100)];
  frame(old);
  // The second frame drops the pixels of `old`, so that `recover` finds none and gives it back.
  frame(old, fresh, text);
  pictures.recover();
  // Despite this small change the text goes whole, because `recover` has set its rows on the card
  // to 0.
  text.touch(0, 10, 5, 5);
  expect(frame(old, fresh, text)).toEqual([false, true, true]);
  expect(sent).toEqual([
    [0, 100],
    [0, 100],
  ]);
  old.revive(decoded(100));
  text.touch(0, 10, 5, 5);
  expect(frame(old, fresh, text)).toEqual([true, true, true]);
  expect(sent).toEqual([
    [0, 100],
    [10, 15],
  ]);
});

it('sends a loaded picture again after a lost card, though nothing shows it yet', () => {
  const source = loaded(100);
  TextureSource.onPixels(source);
  frame();
  pictures.recover();
  expect([frame(), sent, source.isOnCard]).toEqual([[], [[0, 100]], true]);
});
