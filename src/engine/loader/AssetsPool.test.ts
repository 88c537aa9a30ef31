import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AssetsPool, Clip, clock, loader, TextureSource } from '..';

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

it('leaves behind what its last owner has waited for, until nobody has drawn it for a minute', async () => {
  const owner = view();
  await load('show.png');
  pool.hold('show.png', owner);
  pool.putItem('show.png', owner);
  owner.destroyed = true;
  clock.advance(50_000);
  expect(loader.getRes('show.png')).not.toBe(null);
  clock.advance(12_000);
  expect(loader.getRes('show.png')).toBe(null);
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

it('keeps what is still on the screen, and what was put without an owner until the pool is cleared', async () => {
  const texture = await load('drawn.png');
  const owner = view();
  pool.putItem('drawn.png', owner);
  pool.putItem('fight.png');
  await load('fight.png');
  owner.destroyed = true;
  texture.source.drawnAt = TextureSource.stageDrawnAt;
  clock.advance(2000);
  expect([texture.destroyed, loader.getRes('fight.png') === null]).toEqual([false, false]);
  texture.source.drawnAt = -1;
  pool.clear();
  clock.advance(2000);
  expect([texture.destroyed, loader.getRes('fight.png') === null]).toEqual([true, true]);
});

it('frees what nobody owns once it has not been drawn for a minute', async () => {
  const texture = await load('clip.png');
  clock.advance(30_000);
  texture.source.drawnAt = clock.now;
  TextureSource.stageDrawnAt = clock.now + 1;
  clock.advance(40_000);
  expect(texture.destroyed).toBe(false);
  clock.advance(30_000);
  expect(texture.destroyed).toBe(true);
});

it('frees clips first that nobody plays when memory gets short, then what belongs to nobody', async () => {
  // 30 MB each.
  vi.stubGlobal('createImageBitmap', async () => ({ width: 1000, height: 7500 }));
  const text = async () => JSON.stringify({ images: ['a.png'], frames: { '0': { x: 0, y: 0, width: 9, height: 9 } } });
  vi.stubGlobal('fetch', async () => ({ ok: true, status: 200, blob: async () => null, text }));
  const owner = view();
  const files = ['own.png', 'nobodys.png', 'played.json', 'idle.json'];
  pool.putItem('own.png', owner);
  for (const file of files) {
    await load(file);
    clock.advance(4000);
  }
  const clip = Clip.create().play('played.json');
  const left = () => files.filter((file) => loader.getRes(file) !== null);
  expect(left()).toEqual(files);
  await load('next.png');
  expect(left()).toEqual(['own.png', 'nobodys.png', 'played.json']);
  clock.advance(4000);
  await load('one more.png');
  expect(left()).toEqual(['own.png', 'played.json']);
  clip.recover();
  owner.destroyed = true;
});
