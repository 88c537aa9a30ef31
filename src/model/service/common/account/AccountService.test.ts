/*
 * Drives the whole login of AccountService against a test world: the choice of a server, small
 * games, version switches, refusals and the return after a lost connection. Each test starts its
 * own world through startGame, sets faults or config, calls doLogin, and then advances the clock
 * until a screen or notice appears. ClientConfig, GameData and the Facade are shared by all tests,
 * so what a test changes there has to be put back afterwards.
 */
import { afterEach, beforeEach, describe, expect, it, onTestFinished, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { clock, setFaultSink, setSources } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import * as services from '@/model/service/services';
import { RemoveFloorCmd } from '@/modules/pve/commands';
import { DAY, HOUR } from '@/utils/spans';
import { startWorld } from '../../../../../world';
import type { World } from '../../../../../world/game/World';
import { handOver } from '../../../../../world/handOver';
import { AccountService } from './AccountService';

/**
 * The two requests that getServerInfo makes side by side, in the order in which they go out.
 */
const LISTS = ['getServerList', 'queryLoginInfo'];

const account = () => Facade.getService(AccountService);
/**
 * Servers are keyed by platform and server id, so '2' is looked up as '1001_2'.
 */
const server = (sid: string) => GameData.serverData.serverMap[`1001_${sid}`];

/** The client before its login, in a world of its own. */
async function startGame(uid: string) {
  const world = await startWorld();
  onTestFinished(() => world.stop());
  const game = testGame(...Object.values<any>(services));
  const { asked } = await handOver(world, uid);
  /** Lets the game run until a screen opens. */
  const opens = (command: string) =>
    vi.waitFor(() => {
      // Game time stands under the test's control: each new try of waitFor moves it 40 on, so that
      // work waiting for the clock gets done.
      clock.advance(40);
      expect(game.opened.map(([name]) => name)).toContain(command);
    });
  return { ...game, world, asked, opens };
}

beforeEach(() => void vi.spyOn(console, 'info').mockImplementation(() => {}));
afterEach(() => {
  Facade.reset();
  vi.unstubAllGlobals();
  // Static fields outlive a test. A newuid of 1 left in extra, for example, would make the next
  // player pass for a new one.
  ClientConfig.userInfo = null;
  ClientConfig.extra = {};
});

it('takes a new player straight into the newest server', async () => {
  const game = await startGame('new');
  account().doLogin();
  await game.opens('MainCmd');
  // The exact list also proves that the server screen never came up on the way.
  expect(game.opened).toEqual([['MainCmd'], ['SurfaceCmd'], ['NameCmd']]);
  expect(ClientConfig.extra).toMatchObject({ newuid: 1, sid: '1', hasRole: false });
});

it('takes nobody for a new player while his roles are unknown', async () => {
  const game = await startGame('new');
  // The broken answer is an expected fault. The sink swallows it, and the previous one, which the
  // call returns, is put back at the end.
  const sink = setFaultSink(() => {});
  onTestFinished(() => void setFaultSink(sink));
  game.world.operator.faults.set('/api/pub/queryLoginInfo', { body: 'broken' });
  account().doLogin();
  // Without known roles doServerLogin can't call the player new, so he gets the server screen,
  // with a server already proposed.
  await game.opens('ServerInfoCmd');
  expect(GameData.serverData.selected).toBe(server('1'));
});

it('offers another try where a refused login has no list of servers to lead to', async () => {
  const game = await startGame('new');
  // On platform 0 no list is fetched and no server gets selected, so the server id that
  // loginFromServer would fill in is set by hand.
  Object.assign(ClientConfig, { platform_id: 0, extra: { sid: '1' } });
  game.world.faults.login = [1007, '維護至十點'];
  account().doLogin();
  await vi.waitFor(() => expect(game.shown('AlertView.alert')).toHaveLength(1));
  const [[{ yesHandler }]] = game.shown('AlertView.alert') as [{ yesHandler: () => void }][];
  // Saying yes stands for the player's next try, which must lead into the game without passing the
  // server screen.
  yesHandler();
  await game.opens('MainCmd');
  expect(game.opened.map(([command]) => command)).not.toContain('ServerInfoCmd');
});

it('proposes the server that the player left last, and comes back to it after a loss', async () => {
  const game = await startGame('traveller');
  account().doLogin();
  await game.opens('ServerInfoCmd');
  expect(GameData.serverData.userPage.servers.map(({ sid }) => sid)).toEqual(['2', '1', '5']);
  const ports = { gamePort: 8000, sslPort: 8443 };
  account().checkServerCdn(Object.assign(server('2'), ports));
  // The ports are copied as soon as the login begins, so they can be read before any answer has
  // come.
  expect([ClientConfig.port, ClientConfig.sslPort]).toEqual([8000, 8443]);
  await game.opens('MainCmd');

  const { profile } = GameData;
  const { level } = profile;
  // Closed from the world's side, which the client takes as a loss and not as its own logout.
  for (const connection of game.world.connections) connection.close();
  await vi.waitFor(() => expect(game.notices).toContainEqual(['RECONNECTED', undefined]));
  await vi.waitFor(() => {
    clock.advance(40);
    expect(GameData.tryReconnect).toBe(0);
  });
  expect([GameData.profile, profile.level, profile.sid]).toEqual([profile, level, '2']);
  // Coming back keeps the loaded data. DATA_RESET belongs to a fresh login over a player who is
  // already loaded.
  expect(game.notices).not.toContainEqual(['DATA_RESET', undefined]);
});

it('takes nobody for a new player whose role doesn’t come with the login', async () => {
  const game = await startGame('traveller');
  const faults: unknown[] = [];
  const sink = setFaultSink((fault) => faults.push(fault));
  onTestFinished(() => void setFaultSink(sink));
  account().doLogin();
  await game.opens('ServerInfoCmd');
  // The login itself goes through, but the message with the role gets lost on its way.
  game.world.faults.lose(1008);
  account().checkServerCdn(server('2'));
  await vi.waitFor(() => expect(game.shown('TipsView.showAlert')).toEqual([['登入失敗，請稍後再試！']]));
  expect(faults).toContain('no role with an id has come in 1008 before 1009');
  // The server screen may open more than once, since a failed login returns to it; no other screen
  // may appear.
  expect(game.opened.every(([command]) => command === 'ServerInfoCmd')).toBe(true);
  // The loss happens once, so a second try from the same screen has to succeed.
  account().checkServerCdn(server('2'));
  await game.opens('MainCmd');
});

it('refreshes the lists without a login, and keeps the choice', async () => {
  const game = await startGame('traveller');
  account().doLogin();
  await game.opens('ServerInfoCmd');
  const chosen = server('3');
  GameData.serverData.selected = chosen;
  game.world.operator.addServers(30);
  // The requests of the login are dropped, so that only those of the refresh are compared below.
  game.asked.length = 0;
  await account().getServerInfo();
  const { selected, userPage, serverPages } = GameData.serverData;
  expect(selected).toBe(chosen);
  expect(userPage.servers.length).toBe(3);
  expect(serverPages.map((page) => page.showServers.length)).toEqual([3, 1, 19, 10, 0]);
  // A refresh makes its two requests, opens no further screen and leaves the game unconnected.
  expect([game.asked, game.opened.length, game.world.connections.size]).toEqual([LISTS, 1, 0]);

  const sink = setFaultSink(() => {});
  // A list that can't be read is not applied, so the last list and the choice made in it stay.
  game.world.operator.faults.set('/api/pub/getServerList', { body: 'broken' });
  await account().getServerInfo();
  setFaultSink(sink);
  expect(GameData.serverData.selected).toBe(chosen);
});

it('lets a new player begin with a small game, and log in when he leaves it', async () => {
  const game = await startGame('new');
  // 7 has no entry of its own among the small games, so the fallback is played: RemoveFloorCmd,
  // from level 4001.
  Object.assign(ClientConfig, { smallGameId: 7, skipSmallGame: false });
  onTestFinished(() => void (ClientConfig.smallGameId = 0));
  const start = vi.spyOn(RemoveFloorCmd, 'start');
  account().doLogin();
  await game.opens('RemoveFloorCmd');
  // The second argument is what the small game calls when the player leaves. Until then no
  // connection may exist.
  const [level, leave] = start.mock.calls[0] as unknown[] as [number, () => void];
  expect([level, game.world.connections.size]).toEqual([4001, 0]);
  leave();
  await game.opens('MainCmd');
});

// Four ways in which the quick key can fail: a changed key, a refusal, a line cut after the call,
// and an answer that never comes. In each the player must get back in by the login he used first.
it.each<[string, (world: World) => void]>([
  ['has expired', () => void (GameData.quicklyLoginKey = 'old')],
  ['is unknown to the server', ({ faults }) => faults.aim('refuse', 'loginDevice')],
  ['makes the server end the line', ({ faults }) => faults.aim('cutAfter', 'loginDevice')],
  ['gets no answer', ({ faults }) => faults.aim('loseAnswer', 'loginDevice')],
])('goes on with the publisher’s login when the key of the last one %s', async (_, harm) => {
  const game = await startGame('new');
  account().doLogin();
  await game.opens('MainCmd');
  harm(game.world);
  const ways: string[] = [];
  // Only calls to the account object are noted, so the list shows the ways in that were tried, in
  // their order.
  game.world.watchers.add(({ object, method }) => void (object === 'accountRO' && ways.push(method!)));
  for (const connection of game.world.connections) connection.close();
  await vi.waitFor(() => {
    clock.advance(1000);
    expect(game.notices).toContainEqual(['RECONNECTED', undefined]);
  });
  expect(ways).toEqual(['loginDevice', 'loginPlatform']);
  // LOGIN_ERROR is sent only when the login gives up, so its absence shows that the fallback took
  // over without a word to the player.
  expect(game.notices).not.toContainEqual(['LOGIN_ERROR', undefined]);
});

it('replaces the words that an edition must not use', () => {
  GameConfig.load({
    textFix: [
      { id: 1, type: 'review', text: '抽獎', fixText: '獲取' },
      { id: 2, type: 'other', text: '十次', fixText: '' },
    ],
  });
  ClientConfig.wxgameConfig = { textFix: 'review' };
  // Only the first place of a word changes, so the second 抽獎 stays. 十次 stays too, because its
  // record has another type. A blank text comes back untouched.
  expect([account().wxSHTextFix('抽獎十次，再抽獎'), account().wxSHTextFix(' ')]).toEqual(['獲取十次，再抽獎', ' ']);
  ClientConfig.wxgameConfig = null;
});

describe('a server that is closed', () => {
  it.each<[string, string, horn: string, whiteListed: boolean, texts: string[], logsIn: boolean]>([
    ['under maintenance', '4', '', false, ['伺服器正在維護中，請稍後再試！'], false],
    ['under maintenance with a word of the operator', '4', '維護至十點', false, ['維護至十點'], false],
    ['under maintenance, for the operator’s people', '4', '', true, [], true],
    ['hidden, for the operator’s people', '6', '', true, [], true],
  ])('%s', async (_, sid, horn, whiteListed, texts, logsIn) => {
    const game = await startGame('traveller');
    game.world.operator.horn = horn;
    // The list admits by address, so the login has to have learnt the client's own before the
    // server is chosen.
    if (whiteListed) game.world.operator.whiteList = ['127.0.0.1'];
    account().doLogin();
    await game.opens('ServerInfoCmd');
    account().checkServerCdn(server(sid));
    // The refusal is decided on the client within the call above, so it can be read at once,
    // without waiting.
    expect(game.shown('TipsView.showAlert').flat()).toEqual(texts);
    expect(game.notices.some(([name]) => name === 'SOCKET_CLOSE')).toBe(!logsIn);
    if (logsIn) await game.opens('MainCmd');
  });
});

it.each([
  ['behind', -DAY, true],
  ['ahead', DAY, false],
])('lets the server say whether it has opened, also to a phone that is a day %s', async (_, lag, hasOpened) => {
  const newest = '6';
  const game = await startGame('traveller');
  onTestFinished(() => setSources(null));
  // The phone's clock follows the world's at a fixed distance, a day behind or ahead.
  setSources({ now: () => game.world.clock.now() + lag });
  // The hour opens server 6. A phone a day behind then reads 23 hours before the start and would
  // call it closed; one a day ahead, with the server still closed, would call it open. Both would
  // be wrong, so the phone's time must not decide.
  if (hasOpened) game.world.advance(HOUR);
  account().doLogin();
  await game.opens('ServerInfoCmd');
  const { serverPages } = GameData.serverData;
  expect(serverPages.some((page) => page.showServers.includes(server(newest)))).toBe(hasOpened);
  account().checkServerCdn(server(newest));
  // The refusal comes from the server after a connection, as checkServerCdn doesn't test the
  // opening itself; hence the wait.
  if (hasOpened) await game.opens('MainCmd');
  else await vi.waitFor(() => expect(game.shown('TipsView.showAlert')).toEqual([['伺服器尚未開放，請稍後再試！']]));
});

describe('a server of another game version', () => {
  /** The game after a switch; the world runs `version`. */
  async function startAnew(data: unknown, version: string) {
    const game = await startGame('new');
    game.world.versions.game = version;
    ClientConfig.version = '2.0.0';
    // Hands over the kept data as a separate copy, so nothing that this start changes can reach
    // the next one.
    vi.stubGlobal('getReloadGameVersion', () => structuredClone(data));
    account().doLogin();
    return game;
  }

  it('is reached with one new start, and with none where two servers disagree', async () => {
    const reload = vi.fn();
    const first = await startGame('new');
    vi.stubGlobal('reloadGameVersion', reload);
    first.world.versions.game = '2.0.0';
    account().doLogin();
    // The server's greeting names 2.0.0, which the client doesn't run, so the page is asked to
    // load it and gets the data to keep.
    await vi.waitFor(() => expect(reload).toHaveBeenCalledWith('2.0.0', expect.anything()));
    const [, data] = reload.mock.calls[0];

    // It was offered before the switch, and isn't again.
    Object.assign(ClientConfig, { smallGameId: 7, skipSmallGame: false });
    // The common clean-up doesn't touch this field, and a small game left here would turn up in
    // later tests.
    onTestFinished(() => void (ClientConfig.smallGameId = 0));
    const second = await startAnew(data, '2.0.0');
    await second.opens('MainCmd');
    // Three screens, as in a plain first login: the small game isn't among them, because a
    // restored server sets skipSmallGame.
    expect(second.opened.length).toBe(3);
    expect(ClientConfig.extra).toMatchObject({ newuid: 1, sid: '1' });

    // The kept versions hold both the one that was left and 2.0.0. A server that now asks for
    // 1.0.0 names one of them, so the switch is refused instead of going back and forth.
    const third = await startAnew(data, '1.0.0');
    await third.opens('ServerInfoCmd');
    expect(third.shown('TipsView.showAlert')).toEqual([['遊戲版本已更新，請退出遊戲重新登入']]);
    expect(reload).toHaveBeenCalledTimes(1);
    // After a switch only the restored server is known. The full list is fetched on the way back
    // to the server screen, so it has to be waited for.
    await vi.waitFor(() => expect(GameData.serverData.serverPages.length).toBeGreaterThan(1));
    expect(GameData.serverData.selected).toBe(server('1'));
  });

  // A version must start with a letter, digit, underscore or hyphen and hold no slash: '../evil'
  // and '.x' fail at their first dot, 'a/b' at the slash.
  it.each(['../evil', 'a/b', '.x'])('is no folder outside of the game: %s', async (cdn) => {
    const game = await startGame('player');
    const reload = vi.fn();
    vi.stubGlobal('reloadGameVersion', reload);
    account().doLogin();
    await game.opens('ServerInfoCmd');
    server('1').cdn = cdn;
    account().checkServerCdn(server('1'));
    // The version is refused with one message, and the page is never asked to load it.
    expect([reload.mock.calls.length, game.shown('TipsView.showAlert').length]).toEqual([0, 1]);
  });
});

it('lets nobody unverified into play, neither at first nor after a loss with the form open', async () => {
  const game = await startGame('unverified');
  account().doLogin();
  await game.opens('FcmAuthCmd');
  // Marks the form as still open while the connection goes down.
  GameData.uiStatus.addPopupFlag(UIStatus.POPUP_FLAG_FCM);
  for (const connection of game.world.connections) connection.close();
  await vi.waitFor(() => expect(game.notices).toContainEqual(['RECONNECTED', undefined]));
  // Gives a screen that is put off the time to open, so that the list below would show it.
  clock.advance(1000);
  // The loss adds only the reconnect screen: MainCmd is missing, so the player is connected again
  // but still outside the game.
  expect(game.opened.map(([command]) => command)).toEqual(['FcmAuthCmd', 'ReconnectCmd']);
});
