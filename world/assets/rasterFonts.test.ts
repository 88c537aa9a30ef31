import { existsSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { dirname, join } from 'node:path';
import { expect, it, onTestFinished, vi } from 'vitest';
import { handle } from '.';
import { RasterFonts } from './rasterFonts';

it('has the letters of a picture also where nothing can be kept beside the pictures', () => {
  const folder = mkdtempSync(join(tmpdir(), 'pictures'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  const blocked = join(folder, 'blocked');
  writeFileSync(blocked, '');
  const { fontFiles } = new RasterFonts(blocked).of('<text>燈</text>');
  onTestFinished(() => rmSync(dirname(fontFiles[0]), { recursive: true }));
  expect(fontFiles.filter((file) => !existsSync(file))).toEqual([]);
});

it('leaves it to the save to tell of a disk without any room', async () => {
  const full = Object.assign(new Error('no space left'), { code: 'ENOSPC' });
  vi.spyOn(RasterFonts.prototype, 'of').mockImplementation(() => {
    throw full;
  });
  vi.spyOn(console, 'warn').mockReturnValue();
  const tell = vi.spyOn(console, 'error').mockReturnValue();
  onTestFinished(() => void vi.restoreAllMocks());
  await expect(handle(`picture/nobody-drew-${Date.now()}.png`)).rejects.toBe(full);
  expect(tell).not.toHaveBeenCalled();
});
