import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AssetsPool, clock, loader } from '..';

const pool = new AssetsPool();
const otherPool = new AssetsPool();
const view = () => ({ destroyed: false });
const load = (url: string) => new Promise<any>((done) => loader.load(url, done));

beforeEach(() => {
  vi.stubGlobal('createImageBitmap', async () => ({ width: 10, height: 10 }));
  vi.stubGlobal('fetch', async () => ({ ok: true, status: 200, blob: async () => null }));
  clock.advance(2000);
});

afterEach(() => vi.unstubAllGlobals());

it('keeps a picture until the last of its owners is gone, whatever pool they used', async () => {
  const [first, second] = [view(), view()];
  await load('x.png');
  pool.putItem('x.png', first);
  otherPool.putItem('x.png', second);
  first.destroyed = true;
  clock.advance(2000);
  expect(loader.getRes('x.png')).not.toBe(null);
  second.destroyed = true;
  clock.advance(2000);
  expect(loader.getRes('x.png')).toBe(null);
});

it('frees a picture at once that arrives after its last owner has gone', async () => {
  const owner = view();
  pool.putItem('late.png', owner);
  const loading = load('late.png');
  owner.destroyed = true;
  clock.advance(2000);
  const texture = await loading;
  await Promise.resolve();
  expect(texture.destroyed).toBe(true);
});

it('keeps what is still drawn, and what was put without an owner until the pool is cleared', async () => {
  const texture = await load('drawn.png');
  const owner = view();
  pool.putItem('drawn.png', owner);
  pool.putItem('fight.png');
  await load('fight.png');
  owner.destroyed = true;
  texture.source.drawnAt = clock.now + 1900;
  clock.advance(2000);
  expect([texture.destroyed, loader.getRes('fight.png') === null]).toEqual([false, false]);
  pool.clear();
  clock.advance(2000);
  expect([texture.destroyed, loader.getRes('fight.png') === null]).toEqual([true, true]);
});
