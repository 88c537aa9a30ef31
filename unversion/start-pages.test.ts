import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { AccessLog, logAddress } from './access-log';
import { findFault, isAssetBase, isFolderName } from './addresses';
import { inVersion, readEntry } from './entry';
import { coverRect } from './loading-picture';

it.each([
  ['1.230323', true],
  ['2.0_beta-1', true],
  ['../evil', false],
  ['a/b', false],
  ['%2e%2e', false],
  ['', false],
  ['.x', false],
  [undefined, false],
])('takes %s as a folder: %s', (name, sound) => expect(isFolderName(name)).toBe(sound));

it.each([
  ['https://cdn.invalid/game/', true],
  ['http://127.0.0.1:8080/', true],
  ['http://192.168.1.7:8080/assets/', true],
  ['http://192.168.1.7:8081/assets/', false],
  ['http://cdn.invalid/game/', false],
  ['http://localhost.invalid/', false],
  ['javascript:alert(1)', false],
  ['/game/', false],
])('takes %s as an asset base: %s', (base, sound) => expect(isAssetBase(base, 'http://192.168.1.7:8080')).toBe(sound));

it.each([
  [{}, null],
  [{ libversion: undefined }, '"libversion" is undefined, and has to name a folder'],
  [{ version: '../evil' }, '"version" is "../evil", and has to name a folder'],
  [{ assets: 'http://cdn.invalid/' }, '"assets" is "http://cdn.invalid/", and has to begin with "https:"'],
  [{ assets: 'https://cdn.invalid/game' }, '"assets" is "https://cdn.invalid/game", and has to end with "/"'],
])('tells the operator what is wrong with the entry data: %o', (change, fault) => {
  const entry = { version: '1.0', libversion: '1.0', assets: 'https://cdn.invalid/game/', ...change };
  expect(findFault(entry, 'https://app.invalid')).toBe(fault);
});

it.each([
  ['{"version":"1.0"}', { version: '1.0' }],
  ['{"error":"維護至十點"}', '維護至十點'],
  ['{"error":""}', null],
  ['{}', null],
  ['null', null],
  ['<!doctype html>', null],
])('reads the operator’s answer %s', (text, entry) => expect(readEntry(text)).toEqual(entry));

it('holds no script of another version against the digest of the first', () => {
  const integrity = { framework: 'sha256-a', game: 'sha256-b' };
  const entry = { version: '1.0', libversion: '1.0', assets: '', timeVer: '', platform_id: 1, integrity };
  expect(inVersion(entry, '1.0').integrity).toEqual(integrity);
  expect(inVersion(entry, '2.0')).toEqual({ ...entry, version: '2.0', integrity: { framework: 'sha256-a' } });
});

it.each([
  [720, 1280],
  [720, 1580],
  [1080, 1920],
  [1000, 500],
])('fills a screen of %i × %i with the picture and keeps its proportions', (width, height) => {
  const cut = coverRect(720, 1580, width, height);
  expect(cut.width / cut.height).toBeCloseTo(width / height);
  expect(cut.x).toBeGreaterThanOrEqual(0);
  expect(cut.y).toBeGreaterThanOrEqual(0);
  expect(cut.x * 2 + cut.width).toBeCloseTo(720);
  expect(cut.y * 2 + cut.height).toBeCloseTo(1580);
});

it('encodes what may hold an ampersand', () => {
  const line = { sysinfo: 'a&b', type: 'onEnter', data: 'fps=60&x', sid: 's1', uid: 'u&1' };
  expect(logAddress('https://log.invalid/zemlog.php', line)).toBe(
    'https://log.invalid/zemlog.php?sysinfo=a%26b&debug=false&logtype=onEnter&logdata=fps%3D60%26x&sid=s1&uid=u%261&platformid=1001&usetime=0',
  );
});

beforeEach(() => void vi.useFakeTimers());
afterEach(() => {
  vi.useRealTimers();
  vi.unstubAllGlobals();
});

it('sends log lines one at a time, past one that fails and one that never ends', async () => {
  const sent: string[] = [];
  vi.stubGlobal('fetch', (address: string) => {
    sent.push(address);
    if (address.startsWith('2')) return Promise.reject(new Error('lost'));
    return address.startsWith('3') ? new Promise(() => {}) : Promise.resolve();
  });
  const log = new AccessLog();
  for (const line of ['1', '2', '3', '4']) log.post(line);
  expect(sent).toHaveLength(1);
  await vi.advanceTimersByTimeAsync(0);
  expect(sent).toHaveLength(3);
  await vi.advanceTimersByTimeAsync(10_000);
  expect(sent).toEqual(['1', '2', '3', '4'].map((line) => `${line}&requestType=fetch`));
});
