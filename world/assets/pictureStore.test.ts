import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, it, onTestFinished, vi } from 'vitest';
import { PictureStore } from './pictureStore';

it('draws a drawing once for all who share the folder, and again after a failure', async () => {
  const folder = mkdtempSync(join(tmpdir(), 'pictures'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const [mine, yours] = [new PictureStore(folder), new PictureStore(folder)];
  const draw = vi.fn(async () => Buffer.from('lantern'));

  await expect(mine.get('<a/>', () => Promise.reject(new Error('no ink')))).rejects.toThrow('no ink');
  await Promise.all([mine.get('<a/>', draw), mine.get('<a/>', draw)]);
  expect(String(await yours.get('<a/>', draw))).toBe('lantern');
  expect(draw).toHaveBeenCalledTimes(1);

  await yours.get('<b/>', draw);
  expect(draw).toHaveBeenCalledTimes(2);
});
