/*
 * Runs the client's login with a fight link in ClientConfig.recordData against a test world, and
 * checks the replay, the refusals and the ways back. Each test goes through follow, which records
 * a fight, puts the link in place and only then logs in. ClientConfig, GameData and Service are
 * shared by client and tests, so the outcome is read from them and from the calls and alerts
 * collected.
 */
import { afterEach, expect, it, onTestFinished, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade, Service } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { GameData } from '@/model/meta/GameData';
import { FightService } from '@/model/service/pve/fight/FightService';
import { Base64 } from '@/utils/Base64';
import { startWorld } from '../../../../../world';
import { openScript } from '../../../../../world/features/fight/fights';
import { reachWorld } from '../../../../../world/joinWorld';
import { AccountService } from './AccountService';
import { GameAppService } from './GameAppService';
import { NetService } from './NetService';

const GOOD = { host: 's1.game.invalid', port: 8001, sslPort: 8443, fightRecordId: 1, profileId: 7 };
/**
 * Later keys win: { port: 0 } replaces 8001 and leaves the other fields good, so a bad link fails
 * for that one field.
 */
const linkTo = (changes: object = {}) => Base64.strToBase64(JSON.stringify({ ...GOOD, ...changes }));

/** A fresh client with a link, and a world in which somebody else has fought. */
async function follow(recordData: string, version = '1.0.0') {
  const world = await startWorld();
  world.step(() => openScript(world.player('player', '1'), 'story', 1));
  const game = testGame(NetService, AccountService, GameAppService, FightService);
  const sent: unknown[] = [];
  // Each frame is kept without its first element, the connection's key, which the tests need not
  // know.
  const { stop } = await reachWorld(world, 'visitor', (frame) => sent.push(JSON.parse(String(frame)).slice(1)));
  onTestFinished(stop);
  world.versions.game = version;
  // connect() does nothing while another socket is still opening. Closing clears that state, so
  // the login below can open its own connection.
  Facade.getService(NetService).close();
  Object.assign(ClientConfig, { recordData, host: '', domains: ['game.invalid'] });
  await Facade.getService(AccountService).doLogin();
  return { ...game, world, sent, told: () => game.shown('TipsView.showBlackAlertAlways').flat() };
}

afterEach(() => void vi.unstubAllGlobals());

it('plays the fight of a link round and round, and asks for nothing else', async () => {
  const { sent } = await follow(linkTo());
  expect({ ...ClientConfig }).toMatchObject({ host: 's1.game.invalid', port: 8001, sslPort: 8443 });
  // waitFor tries again as long as its callback throws, and expect.fail throws until the fight is
  // there.
  const first = await vi.waitFor(() => GameData.fightData.fight ?? expect.fail('no fight'));
  Facade.getService(FightService).playEnd(first);
  expect(GameData.fightData.fight).not.toBe(first);
  expect(GameData.fightData.fight).toMatchObject({ id: 1, review: true, receiveResult: true, actionIndex: 0 });
  // Still a single call after the second round: the replay starts over from what was loaded.
  expect(sent).toEqual([['fightRecordRO', 'loadFightReplayExternal', [7, 1]]]);
});

// Some hosts pass a plain comparison of endings: 'evilgame.invalid' lacks the dot, and a slash or
// # ends the host of a URL early. With the last sslPort, everything before the @ would be read as
// user and password, and evil.invalid as the host.
it.each([
  ['a foreign host', linkTo({ host: 'evil.invalid' })],
  ['a host that only ends alike', linkTo({ host: 'evilgame.invalid' })],
  ['a host with a path', linkTo({ host: 'evil.invalid/.game.invalid' })],
  ['a host with a user', linkTo({ host: 'evil.invalid#@s1.game.invalid' })],
  ['port 0', linkTo({ port: 0 })],
  ['a port too high', linkTo({ sslPort: 65_536 })],
  ['a port as a text', linkTo({ sslPort: '1@evil.invalid' })],
  ['half an id', linkTo({ fightRecordId: 1.5 })],
  ['broken Base64', '%%%'],
  ['Base64 of a text', Base64.strToBase64('霽山')],
  ['Base64 of nothing', Base64.strToBase64('null')],
])('connects nowhere for %s, and says so', async (_, link) => {
  const { told, world } = await follow(link);
  expect([told(), Service.socket, world.connections.size]).toEqual([['戰報連結無效，請重新複製！'], null, 0]);
});

it('says when the server has the fight no more', async () => {
  const { told } = await follow(linkTo({ fightRecordId: 2 }));
  await vi.waitFor(() => expect(told()).toEqual(['戰報已失效']));
});

it('offers another try when the server is lost before it has answered', async () => {
  const { shown } = await follow(linkTo());
  // With recordData set, lose() starts no reconnect by itself, so the alert's yes handler is the
  // way on.
  Facade.getService(NetService).disconnect();
  const [[alert]] = shown('AlertView.alert');
  alert.yesHandler();
  await vi.waitFor(() => expect(GameData.fightData.fight).toMatchObject({ id: 1 }));
});

it('loads the game version that the server runs, once', async () => {
  const reload = vi.fn();
  vi.stubGlobal('reloadGameVersion', reload);
  await follow(linkTo(), '0.9.0');
  await vi.waitFor(() => expect(reload).toHaveBeenCalledWith('0.9.0', expect.anything()));

  // Plays the client after its reload: it gets back what the first run handed over, and must tell
  // the player instead of reloading again.
  vi.stubGlobal('getReloadGameVersion', () => reload.mock.calls[0][1]);
  const { told, opened } = await follow(linkTo(), '0.9.0');
  await vi.waitFor(() => expect(told()).toEqual(['遊戲版本已更新，請退出遊戲重新登入']));
  expect([reload.mock.calls.length, opened]).toEqual([1, []]);
});
