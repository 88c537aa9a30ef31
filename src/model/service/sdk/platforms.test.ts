import { afterEach, describe, expect, it, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { JADE } from '@/conf/goods';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { GameData } from '@/model/meta/GameData';
import { WmMiniGameUtil } from '@/platform/WmMiniGameUtil';
import { ZkBdGameUtil } from '@/platform/ZkBdGameUtil';
import { Console as Desk } from '../../../../world/http/Console';
import { playGame } from '../../../../world/playGame';
import { AliGameService } from './AliGameService';
import { KVTService } from './KVTService';

function logLines(): string[] {
  const lines: string[] = [];
  vi.spyOn(console, 'info').mockImplementation((line) => lines.push(line));
  return lines;
}

afterEach(() => {
  vi.restoreAllMocks();
  vi.unstubAllGlobals();
});

describe('the Alipay mini-game', () => {
  const state = () => [GameData.profile.simpleData.alipayAddHome, GameData.featureData.getFeature(5025).displayTipNum];

  it('rewards adding the game to the home page once', async () => {
    const game = await playGame('player', AliGameService);
    ClientConfig.loginType = 'zk_ali';
    GameData.featureData.openFeatureList();
    const service = Facade.getService(AliGameService);
    const jade = game.player.bag.count(JADE);
    service.addHomePageAward();
    expect([state(), game.calls]).toEqual([[1, 1], []]);

    await new Desk(game.world).press('aliGameRO', '加到首頁', '');
    ClientConfig.loginType = 'kvt_android';
    Facade.notify('ON_SHOW');
    expect(game.calls).toEqual([]);
    ClientConfig.loginType = 'zk_ali';
    Facade.notify('ON_SHOW');
    await game.settle();
    expect(state()).toEqual([2, 1]);

    service.addHomePageAward();
    service.addHomePageAward();
    await game.settle();
    expect(state()).toEqual([3, 0]);
    expect(game.player.bag.count(JADE)).toBe(jade + 30);
    expect(game.shown('AwardResultView.alert')).toMatchObject([[{ awardList: [{ id: JADE, num: 30 }, {}, {}] }]]);
    expect(game.notices).toContainEqual(['ALIGAME_ADD_HOME_PAGE_UPDATE', 3]);
  });

  it.each([
    ['gamecenter', [['questsRO', 'clientCheck', 'alipayGameCenter', []]]],
    ['search', []],
  ])('reports who comes by way of %s', async (chInfo, reports) => {
    const game = await playGame('player', AliGameService);
    GameData.profile.simpleData.alipayAddHome = 3;
    ClientConfig.loginType = 'zk_ali';
    vi.stubGlobal('my', { getEnterOptionsSync: () => ({ query: { chInfo } }) });
    Facade.notify('ON_SHOW');
    expect(game.calls).toEqual(reports);
  });
});

it('tells the regional SDK of an event by its key, as often as the server says', async () => {
  const game = await playGame('player', KVTService);
  const track = vi.fn();
  vi.stubGlobal('getSdk', () => ({ track }));
  for (const id of [2, 2, 99]) Facade.getService(KVTService).checkAddEvent(id);
  await game.settle();
  expect(track.mock.calls).toEqual([['FIRST_RECRUIT', '{}']]);
});

it('asks once about the first fight, the first recruit and the joined clan, when they have happened', async () => {
  const game = await playGame('new', KVTService);
  for (const notice of ['FIGHT_END', 'FIGHT_END', 'WARRIOR_RECRUIT', 'CLAN_CHANGED'] as const) Facade.notify(notice);
  expect(game.calls).toHaveLength(2);
  GameData.profile.clanId = 1;
  Facade.notify('CLAN_CHANGED');
  expect(game.calls).toEqual([1, 2, 3].map((id) => ['kvtRO', 'checkAddEvent', id]));
});

it('names the player in a share, once there is one', () => {
  testGame();
  expect(ZkBdGameUtil.getShareQuery()).toBe('');
  GameData.profile.setData({ gameId: 7, id: 42, name: 'he&ro' });
  expect(ZkBdGameUtil.getShareQuery()).toBe('gameId=7&profileId=42&profileName=he%26ro');
});

describe('the WeChat mini-game', () => {
  const grants = ({ success }: any) => success();
  const refuses = ({ fail }: any) => fail();

  it.each([
    ['wm_wx', { requirePrivacyAuthorize: grants, getUserProfile: grants }, ['privacy: granted', 'user profile: given']],
    ['zk_wx', { requirePrivacyAuthorize: refuses, getUserProfile: grants }, ['privacy: refused']],
    ['wm_wx', {}, ['the platform has no wx.requirePrivacyAuthorize']],
    ['kvt_android', { requirePrivacyAuthorize: grants }, []],
  ])('only notes how the question for privacy ends on %s', (loginType, wx, expected) => {
    ClientConfig.loginType = loginType;
    vi.stubGlobal('wx', wx);
    const lines = logLines();
    WmMiniGameUtil.requirePrivacyAuthorize();
    expect(lines).toEqual(expected);
  });

  it('answers each request to its own handlers, and keeps what was sent out of the log', () => {
    const requests: any[] = [];
    class Request {
      open = vi.fn();
      send = () => requests.push(this);
    }
    vi.stubGlobal('XMLHttpRequest', Request);
    const lines = logLines();
    const heard: unknown[] = [];
    const send = (name: string) => {
      const hear = (value: unknown) => heard.push([name, value]);
      WmMiniGameUtil.send(`https://pay.invalid/${name}?token=secret`, 'secret', 'post', 'text', hear, hear, hear);
    };
    ClientConfig.loginType = 'kvt_android';
    send('none');
    ClientConfig.loginType = 'wm_wx';
    send('first');
    send('second');

    requests[0].onprogress({ loaded: 1, total: 4 });
    Object.assign(requests[1], { status: 500 }).onloadend();
    Object.assign(requests[0], { status: 200, response: 'paid' }).onloadend();
    expect(heard).toEqual([
      ['first', 0.25],
      ['second', 'status 500'],
      ['first', 'paid'],
    ]);
    expect(lines).toEqual(['send post https://pay.invalid/first text', 'send post https://pay.invalid/second text']);
  });
});
