import { afterEach, expect, it, vi } from 'vitest';
import { AssetsPool, clock, Ease, Handler, liveObjects, loader, Sprite, Tween } from '.';

afterEach(() => vi.unstubAllGlobals());

it('leaves nothing behind of a view that goes in the middle of all it has begun', async () => {
  vi.stubGlobal('createImageBitmap', async () => ({ width: 10, height: 10 }));
  vi.stubGlobal('fetch', async () => ({ ok: true, status: 200, blob: async () => null }));
  const before = liveObjects();
  const view = new Sprite();
  const late = vi.fn();
  const pool = new AssetsPool();
  pool.putItem('shown.png', view);
  await new Promise<void>((done) => loader.load('shown.png', () => done()));
  pool.putItem('coming.png', view);
  loader.load('coming.png', Handler.create(view, late));
  view.timerLoop(20, view, late);
  view.frameOnce(5, view, late);
  view.callLater(view, late);
  Tween.to(view, { x: 100 }, 300, Ease.linear, late);
  await Promise.resolve();
  view.destroy();
  await vi.waitFor(() => {
    clock.advance(1000);
    expect(liveObjects()).toEqual(before);
  });
  expect(late).not.toHaveBeenCalled();
});
