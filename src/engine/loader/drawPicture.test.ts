import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { Sprite } from '..';
import { ShapeCmd, TextureCmd } from '../display/DrawCmd';
import { drawLoaded } from './drawPicture';

beforeEach(() => {
  vi.stubGlobal('createImageBitmap', async () => ({ width: 10, height: 10 }));
  vi.stubGlobal('fetch', async () => ({ ok: true, status: 200, blob: async () => null }));
});

afterEach(() => vi.unstubAllGlobals());

it('gives the place of a picture to what stands in for it, until it has come', async () => {
  const { graphics } = new Sprite();
  const draw = () => graphics.drawTexture('late.png', 0, 0);
  drawLoaded(graphics, ['late.png'], draw, undefined, () => graphics.drawPoly(0, 0, [0, 0, 9, 0, 9, 9], '#000'));
  graphics.drawLine(0, 0, 9, 9, '#fff');
  expect(graphics.cmds).toEqual([expect.any(ShapeCmd), expect.anything()]);
  await vi.waitFor(() => expect(graphics.cmds).toEqual([expect.any(TextureCmd), expect.anything()]));
});
