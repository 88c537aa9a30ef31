import { beforeEach, expect, it } from 'vitest';
import { type Picture, TextureSource } from '../texture/Texture';
import { type Held, Pictures } from './Pictures';

interface Place {
  resource: Picture | null;
  destroy(): void;
}

let sent: unknown[];
let pictures: Pictures<Place>;

beforeEach(() => {
  sent = [];
  pictures = new Pictures({
    place: (resource) => ({ resource, destroy() {} }),
    send(pixels) {
      // The browser would ask the picture for its size.
      expect(pixels.resource).toBeTruthy();
      sent.push(pixels);
    },
  });
});

const decoded = () => ({ width: 1000, height: 1000 }) as Picture;

/** A picture that the loader can bring back. */
function loaded(): TextureSource {
  const source = new TextureSource(decoded(), 1000, 1000);
  source.restore = () => {};
  return source;
}

/** Tells which of them a frame may show. */
function frame(...shown: TextureSource[]): boolean[] {
  pictures.beginFrame();
  const ready = shown.map(pictures.prepare);
  pictures.sendAll();
  return ready;
}

it('drops the pixels of a picture only when the card has them, whether or not anything of it was drawn', () => {
  const source = loaded();
  expect(frame(source)).toEqual([true]);
  expect(sent).toEqual([(source.onCard as Held).pixels]);
  expect(frame(source)).toEqual([true]);
  expect([source.picture, sent.length]).toEqual([null, 1]);
});

it('sends all pictures again after a lost card, those without pixels once they have come back', () => {
  const [old, fresh] = [loaded(), loaded()];
  frame(old);
  frame(old, fresh);
  pictures.recover();
  expect(frame(old, fresh)).toEqual([false, true]);
  expect(sent).toHaveLength(3);
  old.revive(decoded());
  expect(frame(old, fresh)).toEqual([true, true]);
  expect(sent).toHaveLength(4);
});

it('lets pictures wait for the next frame when one has sent enough', () => {
  const shown = [loaded(), loaded()];
  expect([frame(...shown), pictures.waits]).toEqual([[true, false], true]);
  expect([frame(...shown), pictures.waits]).toEqual([[true, true], false]);
});
