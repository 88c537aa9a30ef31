import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import { Handler, setFaultSink } from '..';
import type { AtlasFile } from './AtlasFile';
import { Loader } from './Loader';

const kit: AtlasFile = {
  images: ['kit.png'],
  scale: 2,
  frames: {
    'panel.png': { x: 10, y: 20, width: 40, height: 60, offsetX: 2, offsetY: 4, sourceWidth: 50, sourceHeight: 70 },
  },
};

let loader: Loader;
let asked: string[];
let faults: string[];
/** What the server has; an error is an answer that fails, a function an answer that waits. */
let server: Record<string, any>;
const sinkBefore = setFaultSink(() => {});

beforeEach(() => {
  loader = new Loader();
  loader.configure('https://assets.test/game', 'v=7');
  asked = [];
  faults = [];
  setFaultSink((fault) => faults.push(`${fault}`));
  server = { 'a.png': 'picture', 'b.json': { b: 1 }, 'ui/kit.json': kit, 'ui/kit.png': 'picture' };
  vi.stubGlobal('createImageBitmap', async () => ({ width: 100, height: 200 }));
  vi.stubGlobal('fetch', async (address: string, { signal }: { signal: AbortSignal }) => {
    const path = address.replace('https://assets.test/game/', '').replace('?v=7', '');
    asked.push(path);
    let data = server[path];
    if (typeof data === 'function') {
      data = await Promise.race([data(), new Promise((_, no) => signal.addEventListener('abort', no))]);
    }
    if (data instanceof Error) throw data;
    if (data === undefined) return { ok: false, status: 404 };
    const [blob, text] = [async () => data, async () => JSON.stringify(data)];
    return { ok: true, status: 200, blob, arrayBuffer: blob, text };
  });
});

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
  setFaultSink(sinkBefore);
});

const load = (url: string | string[], priority?: 0 | 1 | 4) =>
  new Promise<any>((done) => loader.load(url, done, null, undefined, priority));

it('asks once for what several want and calls all of them back', async () => {
  const [first, second] = await Promise.all([load('a.png'), load(['a.png', 'b.json'])]);
  expect(first.width).toBe(100);
  expect(second).toEqual([first, { b: 1 }]);
  expect(await load('a.png')).toBe(first);
  expect(asked).toEqual(['a.png', 'b.json']);
});

it('asks for five files at once, the urgent ones first', async () => {
  const answers: (() => void)[] = [];
  const names = ['1.txt', '2.txt', '3.txt', '4.txt', '5.txt', '6.txt'];
  for (const name of names) server[name] = () => new Promise<void>((resolve) => answers.push(resolve));
  for (const name of names.slice(0, 5)) loader.load(name, null, null, 'text', 4);
  loader.load('6.txt', null, null, 'text', 0);
  await vi.waitFor(() => expect(answers.length).toBe(5));
  expect(asked).toEqual(['6.txt', '1.txt', '2.txt', '3.txt', '4.txt']);
  answers[0]!();
  await vi.waitFor(() => expect(asked[5]).toBe('5.txt'));
});

it('gives the frames of an atlas by their own addresses, in units of the stage', async () => {
  loader.isAtlas = (folder) => folder.startsWith('ui/');
  const panel = await load('ui/kit/panel.png');
  expect(panel).toMatchObject({ url: 'ui/kit/panel.png', x: 5, y: 10, width: 20, height: 30 });
  expect(panel).toMatchObject({ offsetX: 1, offsetY: 2, sourceWidth: 25, sourceHeight: 35 });
  expect(loader.getRes('ui/kit/panel.png')).toBe(panel);
  server['ui/kit/alone.png'] = 'picture';
  expect((await load('ui/kit/alone.png')).width).toBe(100);
  expect(asked).toEqual(['ui/kit.json', 'ui/kit.png', 'ui/kit/alone.png']);
});

/** The atlas has a picture "row.png" in a later image. */
function addLater(): void {
  const later = [{ image: 'kit.1.png', width: 300, height: 400 }];
  const row = { x: 10, y: 20, width: 40, height: 60, image: 1 };
  server['ui/kit.json'] = { ...kit, later, frames: { ...kit.frames, 'row.png': row } };
  server['ui/kit.1.png'] = 'picture';
}

it('leaves the later images of an atlas until one of their pictures is needed', async () => {
  // Folders with atlases lie in each other.
  loader.isAtlas = (folder) => folder.startsWith('ui');
  addLater();
  server['ui/kit/alone.png'] = 'picture';
  await load(['ui/kit/panel.png', 'ui/kit/alone.png']);
  expect(asked).toEqual(['ui/kit.json', 'ui/kit.png', 'ui/kit/alone.png']);
  const texture = loader.findTexture('ui/kit/row.png')!;
  expect([texture.destroyed, texture.source.width]).toEqual([true, 150]);
  texture.source.restore!();
  expect(await load('ui/kit/row.png')).toBe(texture);
  expect([texture.destroyed, asked.slice(3)]).toEqual([false, ['ui/kit.1.png']]);
});

it('brings a later image with the atlas when one of its pictures is the first to be asked for', async () => {
  loader.isAtlas = (folder) => folder === 'ui/kit';
  addLater();
  expect((await load('ui/kit/row.png'))?.width).toBe(20);
  expect(asked).toEqual(['ui/kit.json', 'ui/kit.png', 'ui/kit.1.png']);
});

it('stores ahead without decoding, but decodes for whoever asks meanwhile or afterwards', async () => {
  const decode = vi.fn(async () => ({ width: 100, height: 200 }));
  vi.stubGlobal('createImageBitmap', decode);
  loader.storeAhead(['ui/kit.json', 'a.png']);
  loader.storeAhead(['a.png']);
  expect(await load('a.png')).not.toBe(null);
  await vi.waitFor(() => expect(loader.isBusy).toBe(false));
  expect([loader.getRes('ui/kit.json'), decode.mock.calls.length]).toEqual([null, 1]);
  loader.storeAhead(['ui/kit.json']);
  expect((await load('ui/kit.json')).frames.size).toBe(1);
  expect(asked.filter((path) => path === 'ui/kit.png').length).toBe(2);
});

it('asks for the files that come with one without waiting until it names them', async () => {
  loader.partsOf = (url) => (url === 'ui/kit.json' ? ['ui/kit.png', 'ui/gone.png'] : []);
  let answer = () => {};
  server['ui/kit.json'] = () => new Promise((resolve) => (answer = () => resolve(kit)));
  const atlas = load('ui/kit.json');
  await vi.waitFor(() => expect(asked.sort()).toEqual(['ui/gone.png', 'ui/kit.json', 'ui/kit.png']));
  answer();
  expect((await atlas).frames.get('panel.png').width).toBe(20);
  expect([asked.length, faults]).toEqual([3, []]);
});

it('shows a picture that is drawn twice as fine at its proper size', async () => {
  server['item/7%402x.png'] = 'picture';
  expect(await load('item/7@2x.png')).toMatchObject({ width: 50, height: 100, sourceWidth: 50 });
});

it('loads pictures singly whose atlas cannot be had', async () => {
  loader.isAtlas = () => true;
  server['ui/a.png'] = server['ui/b.png'] = 'picture';
  expect((await load('ui/a.png')).width).toBe(100);
  expect((await load('ui/b.png')).width).toBe(100);
  expect(asked).toEqual(['ui.json', 'ui/a.png', 'ui/b.png']);
});

it('gives back what came singly while its atlas failed: with that for whoever asks, by itself where it is drawn', async () => {
  loader.isAtlas = (folder) => folder === 'ui/kit';
  server['ui/kit.json'] = undefined;
  server['ui/kit/panel.png'] = 'picture';
  const single = await load('ui/kit/panel.png');
  server['ui/kit.json'] = kit;
  await load('ui/kit.json');
  loader.clearRes('ui/kit/panel.png');
  expect((await load('ui/kit/panel.png')).width).toBe(20);
  single.source.restore();
  await vi.waitFor(() => expect(single.destroyed).toBe(false));
  loader.clearRes('ui/kit.json');
  expect(loader.getRes('ui/kit/panel.png')).toBe(single);
  expect(asked).toEqual(['ui/kit.json', 'ui/kit/panel.png', 'ui/kit.json', 'ui/kit.png', 'ui/kit/panel.png']);
});

it('tries again while the network fails, not when there is no such file, and once more when asked again', async () => {
  vi.useFakeTimers();
  server['a.png'] = new Error('offline');
  const result = load('a.png');
  await vi.runAllTimersAsync();
  expect(await result).toBe(null);
  vi.useRealTimers();
  expect(await load('none.png')).toBe(null);
  expect(asked).toEqual(['a.png', 'a.png', 'a.png', 'none.png']);
  expect(faults).toEqual(['Error: offline', 'Error: status 404']);
  server['a.png'] = 'picture';
  expect(await load('a.png')).not.toBe(null);
});

it('asks ever less often for what a view demands again and again', async () => {
  vi.useFakeTimers();
  const draw = () => loader.load('none.png', draw);
  draw();
  await vi.advanceTimersByTimeAsync(60_000);
  expect(asked.length).toBeGreaterThan(4);
  expect(asked.length).toBeLessThan(12);
});

describe('a picture that a view shows, and that could not be had', () => {
  const view = { destroyed: false };
  let shown: unknown[];
  const show = (url: string) =>
    loader.load(
      url,
      Handler.create(view, (picture) => shown.push(picture?.width ?? picture)),
    );

  beforeEach(async () => {
    vi.useFakeTimers();
    view.destroyed = false;
    shown = [];
    server['a.png'] = new Error('offline');
    show('a.png');
    await vi.advanceTimersByTimeAsync(60_000);
    expect([shown, loader.isBusy]).toEqual([[null], false]);
    server['a.png'] = 'picture';
  });

  it('comes later by itself, having asked ever less often', async () => {
    expect(asked.length).toBeLessThan(25);
    await vi.advanceTimersByTimeAsync(30_000);
    expect([shown, faults]).toEqual([[null, 100], ['Error: offline']]);
  });

  it.each([
    ['the line is back', () => loader.tryAgain()],
    ['a screen that opens needs it', () => loader.load('a.png')],
  ])('comes at once when %s', async (_, happens) => {
    happens();
    await vi.advanceTimersByTimeAsync(0);
    expect(shown).toEqual([null, 100]);
  });

  it('is forgotten with the view, and where the server has none', async () => {
    view.destroyed = true;
    asked = [];
    await vi.advanceTimersByTimeAsync(60_000);
    expect(asked).toEqual([]);
    view.destroyed = false;
    show('none.png');
    await vi.advanceTimersByTimeAsync(60_000);
    expect(asked).toEqual(['none.png']);
  });
});

it('neither loads for nor calls back a view that was destroyed', async () => {
  const view = { destroyed: false };
  const called = vi.fn();
  loader.load('a.png', Handler.create(view, called));
  view.destroyed = true;
  await load('b.json');
  expect(called).not.toHaveBeenCalled();
  expect(asked).toEqual(['b.json']);
});

it('calls back without a file whose load was cancelled', async () => {
  server['slow.txt'] = () => new Promise(() => {});
  const slow = load('slow.txt');
  await load('b.json');
  loader.cancelLoad('slow.txt');
  expect(await slow).toBe(null);
  expect(faults).toEqual([]);
});

it.each(['../secret.json', 'ui/../../x.json', './x.json', ''])('refuses the address "%s"', async (url) => {
  expect(await load(url)).toBe(null);
  expect(asked).toEqual([]);
});

it('takes signs in a name as a part of the name', async () => {
  await load('ui/%2e%2e/a?b#c.txt');
  expect(asked).toEqual(['ui/%252e%252e/a%3Fb%23c.txt']);
});

it('brings cleared pixels back into the same texture when it is still drawn', async () => {
  const texture = await load('a.png');
  loader.clearRes('a.png');
  expect([texture.destroyed, loader.getRes('a.png')]).toEqual([true, null]);
  expect(loader.findTexture('a.png')).toBe(texture);
  texture.source.restore();
  texture.source.restore();
  await vi.waitFor(() => expect(loader.getRes('a.png')).toBe(texture));
  expect(asked).toEqual(['a.png', 'a.png']);
});

it('runs the script of a module once, and tries a failed one again', async () => {
  const run = (module: string) => new Promise((done) => loader.loadScript(module, done));
  const attempts: number[] = [];
  let online = false;
  loader.importModule = async (_, attempt) => {
    attempts.push(attempt);
    if (!online) throw new Error('offline');
  };
  expect(await run('fight')).toBe(false);
  online = true;
  expect(await Promise.all([run('fight'), run('fight')])).toEqual([true, true]);
  expect(attempts).toEqual([0, 1, 2, 3]);
});
