import { afterEach, beforeAll, describe, expect, it, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameData } from '@/model/meta/GameData';
import { playGame } from '../../../../../world/playGame';
import { ConsoleService } from './ConsoleService';

const PASSWORD = 'open sesame';
const SUPER_TOKEN = 'super-1234567890';
const failure = { msg: expect.stringContaining('no such'), stack: expect.any(String) };

let game: Awaited<ReturnType<typeof playGame>>;
/** A place in the state for what a test needs there. */
const put = (value: unknown) => Object.assign(GameData.profile.simpleData, { soulSelect: value });
const PLACE = 'model.profile.simpleData.soulSelect';

function ask(request: object, requestId = 7): any {
  game.calls.length = 0;
  game.answer(201, { requestId, ...request });
  expect(game.calls.map((call) => call.slice(0, 3))).toEqual(game.calls.map(() => ['profileRO', 'responseToGM', 7]));
  return game.calls[0]?.[3];
}

const read = (path: unknown) => ask({ clientMethod: 'getModel', path });
const write = (path: string, newValue: unknown) => ask({ clientMethod: 'editModel', path, newValue });

beforeAll(async () => {
  game = await playGame('player', ConsoleService);
  const superData = { accountName: 'a', superToken: SUPER_TOKEN, host: 'own', port: 1, sslPort: 1, sid: '1' };
  Object.assign(ClientConfig, { pwd: PASSWORD, superData });
  return game.stop;
});

afterEach(() => {
  ClientConfig.recordData = null;
  vi.unstubAllGlobals();
});

it('answers the server, which logs what it hears', async () => {
  game.player.push(201, { clientMethod: 'getModel', requestId: 3, path: 'model.profile.name' });
  await game.settle();
  await game.settle();
  expect(game.world.lines.at(-1)).toBe('player answers 3: "秤星"');
});

describe('the four operations', () => {
  it.each([
    [{ clientMethod: 'exec', code: ' hideImg ' }, 'success', ['hideImg']],
    [{ clientMethod: 'exec', code: 'reload' }, 'success', ['reload after 1']],
    [{ clientMethod: 'exec', code: 'getSdk' }, { name: 'bridge' }, []],
    [{ clientMethod: 'exec', code: 'onPause' }, { msg: 'broken', stack: expect.any(String) }, []],
    [{ clientMethod: 'exec', code: 'hideImg()' }, failure, []],
    [{ clientMethod: 'exec', code: 'sdkPay' }, failure, []],
    [{ clientMethod: 'exec', code: 'constructor' }, failure, []],
    [{ clientMethod: 'reload' }, undefined, ['reload after 0']],
    [{ clientMethod: 'exec', code: 'hideImg', requestId: 0 }, undefined, ['hideImg']],
    [{ clientMethod: 'toString' }, failure, []],
    [{ clientMethod: 'setConsoleRequest' }, failure, []],
    [{}, failure, []],
  ])('%j', (request, answer, expected) => {
    const ran: string[] = [];
    vi.stubGlobal('hideImg', () => void ran.push('hideImg'));
    vi.stubGlobal('sdkPay', () => void ran.push('sdkPay'));
    vi.stubGlobal('getSdk', () => ({ name: 'bridge', token: 'x', sdkPay() {} }));
    vi.stubGlobal('location', { reload: () => ran.push(`reload after ${game.calls.length}`) });
    vi.stubGlobal('onPause', () => {
      throw new Error('broken');
    });
    expect([ask(request), ran]).toEqual([answer, expected]);
  });

  it('reads and writes by a path, and lets the screens know', () => {
    const path = 'model.questsData.questsDic[10006669].status';
    const quests = GameData.questsData.questsDic![10006669];
    const updated = vi.fn();
    quests.onUpdate(null, updated);
    expect([read(path), write(path, 5), quests.status, updated.mock.calls.length]).toEqual([4, 5, 5, 1]);
    expect([write('clientConfig.debugFight', false), read('model.reconnect')]).toEqual([false, false]);
  });

  it('are none for who watches a linked fight', () => {
    ClientConfig.recordData = 'link';
    expect([write('model.profile.level', 1), GameData.profile.level]).toEqual([undefined, 60]);
  });
});

it.each([
  'model.nothing.here',
  'window.location',
  'model..profile',
  'model.profile.__proto__.polluted',
  'model.profile.constructor.name',
  'model.prototype',
  'model.profile.update',
  'model.profile.name.length',
  'gameConfig.getItemTemplate.sheet',
  'clientConfig.platform_id',
  'clientConfig.pwd',
  'clientConfig.userInfo.token',
  'clientConfig.superData[superToken]',
  'facade.playerState.quicklyLoginKey',
])('neither reads nor writes %s', (path) => {
  expect([read(path), write(path, 'new')]).toEqual([{}, {}]);
});

it.each<[string, unknown?]>([
  ['clientConfig.entryPlatform'],
  ['clientConfig.host'],
  ['clientConfig.port', 1],
  ['clientConfig.ssl', false],
  ['clientConfig.assets'],
  ['clientConfig.gmPath'],
  ['clientConfig.debugPlatform', true],
  ['clientConfig.superData'],
  ['clientConfig.superData.host'],
  ['model.serverData'],
  ['facade.playerState.serverData.whiteList'],
])('lets nobody lead the login elsewhere through %s', (path, value = 'evil.invalid') => {
  const before = read(path);
  expect([write(path, value), read(path)]).toEqual([{}, before]);
});

describe('an answer', () => {
  it('holds no secret, at any depth and under any name', () => {
    const secrets = [PASSWORD, SUPER_TOKEN, ClientConfig.userInfo!.token, GameData.quicklyLoginKey];
    put({ a: [{ b: { loginParam: 1, __sdkUserInfo: 2, c: 3 } }], typed: PASSWORD, url: `?t=${secrets[2]}` });
    expect(read(PLACE)).toEqual({ a: [{ b: { c: 3 } }], typed: '[secret]', url: '[secret]' });
    expect(read('clientConfig').userInfo).toEqual({ uid: 'player', pf: 'kvt_android', appId: '1' });
    for (const root of ['model', 'facade', 'clientConfig', 'gameConfig', 'assetsUtil', 'dateUtil']) {
      const answer = JSON.stringify(read(root));
      expect([root, answer !== '{}', secrets.filter((secret) => answer.includes(secret))]).toEqual([root, true, []]);
    }
  });

  it('is six levels deep at most, and has each object once', () => {
    const ring: any = { deep: [[[[[['bottom']]]]]], run() {} };
    ring.self = ring;
    put(ring);
    expect(read(PLACE)).toEqual({ deep: [[[[['[too deep]']]]]], self: '[repeated]' });
  });

  it.each([
    ['a text', '霽'.repeat(200_000)],
    ['a text of signs to escape', '\u0001'.repeat(200_000)],
    ['a list', Array.from({ length: 50_000 }, (_, id) => ({ id, name: '霽山' }))],
    ['a table', Object.fromEntries(Array.from({ length: 50_000 }, (_, id) => [id, [id]]))],
  ])('is cut below 256 kB, and says so: %s', (_, value) => {
    put(value);
    const answer = JSON.stringify(read(PLACE));
    expect(Buffer.byteLength(answer)).toBeLessThan(255_000);
    expect(answer).toContain('[cut: too large]');
  });
});
