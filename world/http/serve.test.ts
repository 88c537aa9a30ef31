/*
 * Tests the web side of the world over real HTTP and WebSocket connections to a server that runs
 * in the same process. One temporary folder, one world and one server are made before the first
 * test and shared by them all, so a test that turns a switch of the world has to turn it back.
 * Requests go through `ask`, which keeps the raw bytes and headers; `get` turns the bytes into
 * text, and `stamp` reads the mark that addresses must carry for their files to be kept for good.
 */
import { mkdir, mkdtemp, rm, symlink, utimes, writeFile } from 'node:fs/promises';
import { type IncomingHttpHeaders, request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { brotliDecompressSync, gunzipSync } from 'node:zlib';
import { afterAll, beforeAll, expect, it } from 'vitest';
import { WebSocket } from 'ws';
import { versionLine } from '../../tools/versionLine';
import { type LocalWorld, startWorld } from '..';
import { Client } from '../game/Client';
import { readWithin } from './files';
import { findFreePort, type Served, serve } from './serve';

let folder: string;
let world: LocalWorld;
let served: Served;

beforeAll(async () => {
  folder = await mkdtemp(join(tmpdir(), 'world-'));
  await mkdir(join(folder, 'dist/1.0.0'), { recursive: true });
  // The name begins like `dist`, so comparing paths by their beginning alone would take this
  // folder for a part of it; `readWithin` compares with the separator added.
  await mkdir(join(folder, 'dist-secret'));
  await writeFile(join(folder, 'dist/1.0.0/zem.max.js'), `game${versionLine('1.0.0')}`);
  await writeFile(join(folder, 'dist/1.0.0/part.js'), 'game');
  await writeFile(join(folder, 'dist/index_ios.html'), 'first page');
  await writeFile(join(folder, 'secret.txt'), 'secret');
  await writeFile(join(folder, 'dist-secret/secret.txt'), 'secret');
  // The link's own path lies inside `dist` and only its target lies outside, so it is caught only
  // once links have been followed.
  await symlink(join(folder, 'secret.txt'), join(folder, 'dist/link.txt'));
  world = await startWorld();
  // No port is given, so the system picks a free one; tests have to read it from `served.url`.
  served = await serve(world, {
    dist: join(folder, 'dist'),
    // The picture's body is the taste itself, so a test can read from the reply which one the
    // server chose. `failed.png` says that it does not last, which must outweigh a present stamp.
    draw: async (path, taste) =>
      path.endsWith('.png')
        ? { type: 'image/png', body: taste, lasts: path === 'failed.png' ? false : undefined }
        : null,
  });
});

// The server goes first, since closing it also ends the sockets that tests have left open. The
// folder goes last, when nothing reads from it any more.
afterAll(async () => {
  await served.close();
  await world.stop();
  await rm(folder, { recursive: true });
});

type Options = { method?: string; headers?: Record<string, string> };

/** Sends a path as it stands; `fetch` would tidy it up first. */
function ask(path: string, options: Options = {}) {
  // Resolves only when the whole body has arrived. A `host` among the headers replaces the one
  // that Node would send, which the tests of foreign names rely on.
  return new Promise<{ status: number; headers: IncomingHttpHeaders; bytes: Buffer }>((done, fail) => {
    const { port } = new URL(served.url);
    request({ port, path, ...options }, async (response) => {
      done({ status: response.statusCode!, headers: response.headers, bytes: Buffer.concat(await response.toArray()) });
    })
      .on('error', fail)
      .end();
  });
}

async function get(path: string, options?: Options) {
  const { status, bytes } = await ask(path, options);
  return { status, body: String(bytes) };
}

/**
 * Asked anew each time, because the stamp changes with the build and with the files that are held
 * back.
 */
const stamp = async (): Promise<string> => JSON.parse((await get('/replayEntry.php')).body).timeVer;

// Beside the ways out of a folder stand a link, a zero byte, at which the file functions throw,
// sources that the shell does not hand out, and `constructor`, a name that plain objects inherit
// and a lookup by name could therefore find.
it.each([
  '/assets/../secret.txt',
  '/assets/%2e%2e/secret.txt',
  '/assets/..%2fsecret.txt',
  '/assets/..%2fdist-secret%2fsecret.txt',
  '/assets/..%5csecret.txt',
  '/assets/%2fetc%2fpasswd',
  '/assets/link.txt',
  '/assets/1.0.0/zem.max.js%00.txt',
  '/app/..%2fsecret.txt',
  '/shell/..%2fmain.ts',
  '/shell/page.ts',
  '/shell/page.ts/',
  '/constructor/x',
])('gives nothing for %s', async (path) => {
  expect((await get(path)).status).toBe(404);
});

// `readWithin` resolves the folder as well as the file. With `dist/` taken as written, adding the
// separator would give `dist//`, with which no resolved path begins.
it.each(['dist/', './dist', 'dist/../dist'])('finds the files of a folder that is written as %s', async (way) => {
  expect(String((await readWithin(`${folder}/${way}`, 'index_ios.html'))?.body)).toBe('first page');
});

it('serves the game, the sheets and the pages', async () => {
  expect(await get('/assets/1.0.0/zem.max.js?123')).toEqual({ status: 200, body: `game${versionLine('1.0.0')}` });
  expect(JSON.parse((await get('/assets/1.0.0/config.json')).body).feature).toContainEqual(
    expect.objectContaining({ id: 1001 }),
  );
  expect((await get('/')).body).toContain('id="phone"');
  expect((await get('/app/index_ios.html')).body).toBe('first page');
  expect((await get('/app/unversion/android.js')).body).toContain('/kvtLogin.php');
  // A lone percent sign cannot be decoded, and has to end as a bad request rather than as a fault
  // of the server.
  expect((await get('/%')).status).toBe(400);
});

// The packings are tried in the server's order, so `br` wins although it is named last; `q=0`
// rules it out and leaves `gzip`. `vary` is due even for the unpacked reply, or a cache could hand
// it to the wrong browser. The sheets serve as the sample because texts under 1000 bytes are never
// packed.
it.each([
  ['gzip, deflate, br', 'br', brotliDecompressSync],
  ['gzip, br;q=0', 'gzip', gunzipSync],
  ['identity', undefined, (bytes: Buffer) => bytes],
])('packs texts for a browser that takes %s', async (taken, packing, unpack) => {
  const { headers, bytes } = await ask('/assets/1.0.0/config.json', { headers: { 'accept-encoding': taken } });
  expect([headers['content-encoding'], headers.vary]).toEqual([packing, 'accept-encoding']);
  expect(String(unpack(bytes))).toBe((await get('/assets/1.0.0/config.json')).body);
});

it('lets only what comes under the present stamp be kept for good, and has another stamp for another build', async () => {
  const keeping = async (path: string) => (await ask(path)).headers['cache-control'];
  const mark = join(folder, 'dist/build.json');
  await writeFile(mark, '{}');
  const old = await stamp();
  for (const path of ['1.0.0/part.js', '1.0.0/config.json', 'a.png']) {
    expect(await keeping(`/assets/${path}?${old}`)).toContain('immutable');
  }
  for (const path of ['/assets/a.png', `/assets/failed.png?${old}`, `/app/index_ios.html?${old}`]) {
    expect(await keeping(path)).toBe('no-cache');
  }
  // A missing file must not be remembered as missing, even under the present stamp.
  expect(await keeping(`/assets/none.js?${old}`)).toBe('no-store');

  // Sets the file's time back to one second after the start of 1970, so the stamp differs without
  // waiting for the clock to move on.
  await utimes(mark, 1, 1);
  expect(await stamp()).not.toBe(old);
  expect(await keeping(`/assets/a.png?${old}`)).toBe('no-cache');
});

// The tag is made from the content, so the change is noticed although `old` and `new` are equally
// long.
it('sends a file that a browser has again only when it has changed', async () => {
  const file = join(folder, 'dist/page.html');
  await writeFile(file, 'old');
  const headers = { 'if-none-match': (await ask('/app/page.html')).headers.etag! };
  expect(await get('/app/page.html', { headers })).toEqual({ status: 304, body: '' });
  await writeFile(file, 'new');
  expect(await get('/app/page.html', { headers })).toEqual({ status: 200, body: 'new' });
});

it('sends WebP only to who asks for it', async () => {
  const picture = (accept: string) => ask('/assets/a.png', { headers: { accept } });
  const [modern, old] = [await picture('image/webp,*/*'), await picture('image/*,*/*')];
  expect([String(modern.bytes), String(old.bytes), old.headers.vary]).toEqual(['webp', 'ending', 'accept']);
});

it('holds single files back', async () => {
  const { files } = world.faults;
  const kept = await stamp();
  files.set('zem.max', Number.POSITIVE_INFINITY);
  expect(await stamp(), 'else the browser would not even ask').not.toBe(kept);
  expect((await get('/assets/1.0.0/zem.max.js')).status).toBe(500);
  expect((await get('/assets/1.0.0/config.json')).status).toBe(200);
  files.set('zem.max', 20);
  expect((await get('/assets/1.0.0/zem.max.js')).status).toBe(200);
  // The world is shared: an entry left here would reach the tests below, one of which asks for a
  // `zem.max.js` again.
  files.clear();
});

// Both ends count, from 0: in `game`, 1-2 is `am`. A start beyond the end leaves an empty part,
// and the whole file is sent with 200 instead.
it('gives the part of a file that a browser asks for', async () => {
  const part = (range: string) => get('/assets/1.0.0/part.js', { headers: { range } });
  expect(await part('bytes=1-2')).toEqual({ status: 206, body: 'am' });
  expect(await part('bytes=2-')).toEqual({ status: 206, body: 'me' });
  expect(await part('bytes=9-')).toEqual({ status: 200, body: 'game' });
});

it('signs an account in, tells it where to play, and lets it in over a socket', async () => {
  const { host } = new URL(served.url);
  const { token } = JSON.parse((await get('/console/sign-in?account=new', { method: 'POST' })).body);
  const entry = JSON.parse((await get(`/kvtLogin.php?time=1&uid=new&access_token=${token}`)).body);
  expect(entry).toMatchObject({ version: '1.0.0', assets: `http://${host}/assets/` });
  // A wrong token is still answered with JSON, only without a version.
  expect(JSON.parse((await get('/kvtLogin.php?uid=new&access_token=guess')).body).version).toBeUndefined();

  const { pages, refer } = JSON.parse((await get('/api/pub/getServerList?pid=1001')).body);
  const server = pages[1].servers.find(({ sid }: { sid: string }) => sid === refer[0]);
  const socket = new WebSocket(`ws://${server.domain}:${server.gamePort}`);
  const client = await new Client(world, socket).login('new', server.sid);
  expect(client.last(1008)).toMatchObject({ account: 'new', sid: server.sid });
  client.close();
});

it('greets the clients of an older server with its version, and has the scripts of that version', async () => {
  const { pages } = JSON.parse((await get('/api/pub/getServerList?pid=1001')).body);
  const { domain, gamePort, cdn } = pages[1].servers.find((server: { cdn: string }) => server.cdn);
  const socket = new WebSocket(`ws://${domain}:${gamePort}`);
  // The listener is added in the same turn in which the socket is made, so the greeting cannot
  // slip by. Nothing is sent first: the version has to come before any login.
  const greeting = await new Promise<string>((done) => {
    socket.on('message', (data) => String(data).startsWith('[2,') && done(String(data)));
  });
  expect(JSON.parse(greeting)[1].version).toBe(cdn);
  // The folder holds this script under `1.0.0` alone, so the same `game` has to come back with the
  // version line of the version asked for.
  expect((await get(`/assets/${cdn}/zem.max.js`)).body).toBe(`game${versionLine(cdn)}`);
});

it('finds another port where one is taken', async () => {
  const port = Number(new URL(served.url).port);
  const other = await findFreePort(port, '127.0.0.1');
  expect(other).toBeGreaterThan(port);
  // The search listens on each port to try it, so this also shows that it lets go of the one it
  // found.
  expect(await findFreePort(other, '127.0.0.1')).toBe(other);
});

it('lets no other site press a button or sign in', async () => {
  const headers = { origin: 'http://elsewhere.example' };
  expect((await get('/console/sign-in?account=new', { method: 'POST', headers })).status).toBe(403);
});

// Each origin matches its host, so the name alone decides. `localhost:1@x` would be read as a user
// at the host `x`. Plain addresses pass, since no site can point a name of its own at them that
// way, and the port does not matter.
it('answers to no name but its own', async () => {
  const status = async (host: string) =>
    (await get('/console/sign-in', { method: 'POST', headers: { host, origin: `http://${host}` } })).status;
  expect(
    await Promise.all(['elsewhere.example:80', 'localhost:1@x', 'localhost:9', '192.168.1.7', '[::1]:9'].map(status)),
  ).toEqual([403, 403, 200, 200, 200]);
});

it('opens its game servers to its own page alone', async () => {
  const { origin: own, port } = new URL(served.url);
  const opens = (port: unknown, origin: string, host = `localhost:${port}`) =>
    new Promise((done) => {
      const socket = new WebSocket(`ws://localhost:${port}`, { origin, headers: { host } });
      socket.on('open', () => done(true)).on('error', () => done(false));
    });
  for (const at of [port, ...world.operator.ports.values()]) {
    const others = [opens(at, 'http://elsewhere.example'), opens(at, 'null'), opens(at, 'http://localhost:1')];
    // This origin agrees with its host, as when a site points its own name at this machine; only
    // the check of the name turns it away.
    others.push(opens(at, `http://elsewhere.example:${at}`, `elsewhere.example:${at}`));
    expect(await Promise.all([opens(at, own), ...others])).toEqual([true, false, false, false, false]);
  }
});

it('takes a password only on a debug platform', async () => {
  const client = await world.client('new');
  const logIn = async (password: string) =>
    (await client.call('accountRO', 'loginDebug', 'player', password, {})).at(-1)![0];
  expect(await logIn('mine')).toBe(1099);
  world.operator.edition.debugPlatform = true;
  // The calls run one after the other, and the order counts: `mine` is answered for a player for
  // whom `first` has already been sent.
  expect([await logIn('first'), await logIn('mine')]).toEqual([997, 1002]);
  world.operator.edition.debugPlatform = false;
});
