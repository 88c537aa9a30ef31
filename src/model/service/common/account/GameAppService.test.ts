/*
 * Runs GameAppService in a test game and checks what the player sees when a request is refused or
 * the sheets fail to load. The loading tests replace the global fetch, call loadConfig and wait
 * for the alert, since the text is looked up asynchronously after the failure. The fault sink and
 * the stubbed globals are shared, so they are put back after each test.
 */
import { afterEach, expect, it, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { setFaultSink } from '@/engine';
import { AccountService } from './AccountService';
import { GameAppService } from './GameAppService';

const sink = setFaultSink(() => {});
afterEach(() => {
  setFaultSink(sink);
  vi.unstubAllGlobals();
});

it('shows a refusal that has no code of its own, and frees the button that waits', () => {
  const game = testGame(GameAppService);
  const refusal = { object: 'mailRO', method: 'attach', text: '郵件不存在' };
  game.answer(1099, refusal);
  expect(game.shown('TipsView.showAlert')).toEqual([['郵件不存在']]);
  expect(game.notices).toEqual([['REQUEST_REFUSED', refusal]]);
});

// The first file is valid JSON, but its vip is no list.
it('keeps the old sheets when the file is broken, and loads again when the player wants it', async () => {
  setFaultSink(() => {});
  GameConfig.load({ vip: [{ id: 7 }] });
  ClientConfig.version = '1.0.0';
  const files = ['{"vip": 3}', '{"vip": [{"id": 8}]}'];
  // Only URLs with "config" take a file from the queue. Other requests get an empty body, so they
  // can't use up the second file.
  vi.stubGlobal('fetch', async (url: string) => new Response(url.includes('config') ? files.shift() : ''));
  const game = testGame(GameAppService);
  const goOn = vi.spyOn(Facade.getService(AccountService), 'afterConfigLoaded').mockImplementation(() => {});

  Facade.getService(GameAppService).loadConfig();
  await vi.waitFor(() => expect(game.shown('AlertView.alert').length).toBe(1));
  // Sheet 7 survives the failed load, and the login has not gone on.
  expect([GameConfig.getVipTemplate(7)?.id, goOn.mock.calls.length]).toEqual([7, 0]);

  game.shown('AlertView.alert')[0][0].yesHandler();
  await vi.waitFor(() => expect(goOn).toHaveBeenCalled());
  expect(GameConfig.getVipTemplate(8)?.id).toBe(8);
});

it.each([
  ['the operator lacks them', async () => new Response('', { status: 404 }), '遊戲資料載入失敗'],
  ['there is no network', () => Promise.reject(new TypeError('Failed to fetch')), '網路連接失敗'],
])('says why the sheets don’t come: %s', async (_, fetch, text) => {
  ClientConfig.version = '2.0.0';
  vi.stubGlobal('fetch', fetch);
  const game = testGame(GameAppService);
  Facade.getService(GameAppService).loadConfig();
  await vi.waitFor(() =>
    expect(game.shown('AlertView.alert')).toEqual([
      [expect.objectContaining({ content: expect.stringContaining(text) })],
    ]),
  );
});
