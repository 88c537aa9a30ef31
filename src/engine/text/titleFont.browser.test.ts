import { expect, it, vi } from 'vitest';
import { play } from '../../../test/play';
import { files } from '../loader/files';
import { Label } from './Label';

it('waits for the slice of a rare title for a second, and draws it anew when that has come after a failure', async () => {
  const game = await play();
  await game.develop();
  vi.spyOn(console, 'error').mockImplementation(() => {});
  const read = vi.spyOn(files, 'buffer').mockRejectedValueOnce(new Error('no network'));
  const faces = document.fonts.size;
  game.app.addChild(Object.assign(new Label('龘'), { font: 'title', fontSize: 200, color: '#ffffff' }));
  game.app.addChild(Object.assign(new Label('鑫'), { fontSize: 200, y: 300 }));
  await game.develop();
  const waiting = game.photo().toDataURL();
  // `awaits` holds a text for less than 1000 ms, so now it gives up. The next try comes 3000 ms
  // after the failure: no face has been added yet.
  game.wait(1000);
  const standIn = game.photo().toDataURL();
  expect(standIn).not.toBe(waiting);
  expect(document.fonts.size).toBe(faces);

  await game.until(() => document.fonts.size > faces);
  expect(game.photo().toDataURL()).not.toBe(standIn);
  expect(read.mock.calls.map(([path]) => path)).toEqual(['font/title-u9f.woff2', 'font/title-u9f.woff2']);
});
