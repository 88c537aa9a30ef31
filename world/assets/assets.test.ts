import { tmpdir } from 'node:os';
import sharp from 'sharp';
import { expect, it, vi } from 'vitest';
import { partsOf } from '@/conf/addresses';
import type { AtlasFile } from '@/engine/loader/AtlasFile';
import { type Drawing, svg } from '../art/draw';
import { samples } from '../art/samples';
import { rowsOf } from '../sheets';
import { handle, whenShrunk } from '.';
import { find } from './find';
import { PictureStore } from './pictureStore';
import { writeAssets } from './write';

/** Drawings are made, which takes a busy machine its time. */
const PATIENCE_MS = 30_000;

const sizeOf = (png: Buffer) => [png.readUInt32BE(16), png.readUInt32BE(20)];

it(
  'has a drawing for every address that the client builds',
  () => {
    const missing = Object.values(samples)
      .flat()
      .flatMap((address) => [address, ...partsOf(address)])
      .filter((address) => !find(address));
    expect(missing).toEqual([]);
  },
  PATIENCE_MS,
);

it('shows a feature by one picture in all places, and features of one name alike', () => {
  /** What a hero wears, and what furniture does. */
  const ofTwoKinds = ['外觀'];
  const pictures = new Map<string, Set<string>>();
  for (const { id, name, icon } of rowsOf<{ id: number; name: string; icon?: string }>('feature')) {
    const shown = [`feature/icon/${icon || id}.png`, `feature/open/${id}.png`].map((address) =>
      svg(find(address) as Drawing),
    );
    pictures.set(name, new Set([...(pictures.get(name) ?? []), ...shown]));
  }
  expect([...pictures].filter(([, { size }]) => size > 1).map(([name]) => name)).toEqual(ofTwoKinds);
});

it(
  'gives an atlas whose frames lie inside their images',
  async () => {
    const file: AtlasFile = JSON.parse(String((await handle('ui/kit.json'))?.body));
    const images = [...file.images, ...(file.later ?? []).map(({ image }) => image)];
    const sizes = await Promise.all(images.map(async (image) => sizeOf((await handle(`ui/${image}`))!.body)));
    expect(Math.max(...sizes.flat())).toBeLessThanOrEqual(2048);
    for (const [name, frame] of Object.entries(file.frames)) {
      const [width, height] = sizes[frame.image ?? 0]!;
      expect(frame.x + frame.width, name).toBeLessThanOrEqual(width);
      expect(frame.y + frame.height, name).toBeLessThanOrEqual(height);
    }
  },
  PATIENCE_MS,
);

it.each([
  ['map/ferry_dusk/16_13.jpg', 'ending', 'jpeg'],
  ['map/ferry_dusk/16_13.jpg', 'webp', 'webp'],
  ['item/10100011@2x.png', 'ending', 'png'],
] as const)('gives %s to a reader of %s as %s', async (address, taste, format) => {
  const { type, body } = (await handle(address, taste))!;
  expect([type, (await sharp(body).metadata()).format]).toEqual([`image/${format}`, format]);
});

it('keeps the pixels of a picture with holes in WebP, in the first file and in the smaller one after it', async () => {
  const overGrey = async (taste: 'exact' | 'webp') => {
    const { body } = (await handle('ui/kit/veil.png', taste))!;
    return sharp(body).flatten({ background: '#888' }).raw().toBuffer();
  };
  const [drawn, first] = [await overGrey('exact'), await overGrey('webp')];
  await whenShrunk();
  for (const pixels of [first, await overGrey('webp')]) {
    expect(Math.max(...drawn.map((value, i) => Math.abs(value - pixels[i])))).toBeLessThanOrEqual(16);
  }
});

it.each([
  '../package.json',
  'ui/../../package.json',
  '/etc/passwd',
  'ui/.cache/x.png',
  'ui//x.png',
  'ui\\x.png',
  'ui/x',
])('gives nothing for %s', async (path) => {
  expect(await handle(path)).toBeNull();
});

it('shows the name of a picture that nobody has drawn, and says so once', async () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {});
  const address = `nowhere/qqq_${Date.now()}.png`;
  const [first, second] = [await handle(address), await handle(address)];
  expect(first?.type).toBe('image/png');
  expect(sizeOf(first!.body)[0]).toBeGreaterThan(40);
  expect(second?.body.equals(first!.body)).toBe(true);
  expect(warn).toHaveBeenCalledTimes(1);
  warn.mockRestore();
});

it('writes no folder in which a picture is only a name', async () => {
  const said = vi.spyOn(console, 'error').mockImplementation(() => {});
  const store = vi.spyOn(PictureStore.prototype, 'get').mockRejectedValueOnce(new Error('The renderer gave up'));
  await expect(writeAssets(tmpdir(), ['item/10100011.png'])).rejects.toThrow('item/10100011.png could not be drawn');
  for (const spy of [said, store]) spy.mockRestore();
});
