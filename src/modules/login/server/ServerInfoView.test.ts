/// <reference types="vite/types/importMeta.d.ts" />
import { afterEach, beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import { ClientConfig } from '@/conf/ClientConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import {
  addLayouts,
  clock,
  type LayoutNode,
  loader,
  type Sprite,
  Stage,
  setFaultSink,
  Texture,
  TextureSource,
} from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { UIStatus } from '@/model/meta/UIStatus';
import { AccountService } from '@/model/service/common/account/AccountService';
import { SDKManager } from '@/platform/SDKManager';
import { DateUtil } from '@/utils/DateUtil';
import { GameApp } from '@/view';
import './screens';
import { ServerInfoCmd } from '../commands';
import type { SdkNoticeView } from './SdkNoticeView';
import type { ServerInfoView } from './ServerInfoView';
import type { ServerListView } from './ServerListView';

const layouts = import.meta.glob<LayoutNode>('./*.layout.ts', { eager: true, import: 'default' });
addLayouts(Object.fromEntries(Object.entries(layouts).map(([path, tree]) => [path.slice(2, -10), tree])));

const START = Date.UTC(2030, 0, 7, 4);
const OPENS = START + 60_000;

const entry = (sid: string, more = {}) => ({ sid, name: `${sid}服`, status: '0', openTime: '1', ...more });
const list = (...servers: object[]) => ({
  pages: [
    { name: '最新推薦服', startIndex: 0, servers: [] },
    { name: '1-20服', startIndex: 1, servers },
    { name: '預備服', startIndex: 21, servers: [] },
  ],
});
const notice = (id: number) => ({ id, title: `${id}`, content: '', type: 0, sortId: 1 });

let game: ReturnType<typeof testGame>;
let now: number;

/** Names of the open screens, from the oldest on. */
const open = () => Facade.getMediators().map((mediator) => mediator.viewComponent.constructor.name);
const viewOf = <V extends Sprite>(name: string): V =>
  Facade.getMediators().find((mediator) => mediator.viewComponent.constructor.name === name)!.viewComponent as V;

function openServers(): ServerInfoView {
  new ServerInfoCmd().run();
  return viewOf('ServerInfoView');
}

beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  now = START;
  vi.spyOn(DateUtil, 'now').mockImplementation(() => now);
  game = testGame(AccountService);
  GameApp.open();
  GameData.setLocalValue('noticeListUpdate', '');
  GameData.serverData.setServerList(list(entry('1'), entry('2', { status: '3' })), 1);
  GameData.serverData.setRoles({}, 1);
  GameData.serverData.checkSelected();
});
afterEach(() => {
  ClientConfig.SHOW_AGREE = false;
  ClientConfig.sdkNotice = null;
  vi.restoreAllMocks();
});

it.each(['SOCKET_CLOSE', 'SOCKET_ERROR', 'VERSION_INVALID', 'LOGIN_ERROR'] as const)(
  'lets the player try again after %s',
  (failure) => {
    const login = vi.spyOn(Facade.getService(AccountService), 'checkServerCdn').mockReturnValue(true);
    const view = openServers();
    view.loginBtn.event('click');
    expect([view.mouseEnabled, login.mock.calls[0][0].sid]).toEqual([false, '1']);
    const hidden = game.shown('LoadingView.hide').length;
    Facade.notify(failure);
    expect([view.mouseEnabled, game.shown('LoadingView.hide').length, open()]).toEqual([
      true,
      hidden + 1,
      ['ServerInfoView'],
    ]);
  },
);

it('logs nobody in without a server or without his consent', () => {
  const login = vi.spyOn(Facade.getService(AccountService), 'checkServerCdn').mockReturnValue(true);
  ClientConfig.SHOW_AGREE = true;
  const view = openServers();
  const { selected } = GameData.serverData;
  GameData.serverData.selected = null;
  view.loginBtn.event('click');
  GameData.serverData.selected = selected;
  view.loginBtn.event('click');
  expect([game.shown('TipsView.showAlert'), login.mock.calls.length]).toEqual([
    [['請先選擇伺服器！'], ['請詳細閱讀用戶協議並勾選同意']],
    0,
  ]);

  viewOf<any>('PrivacyAlertView').refuseBtn.event('click');
  viewOf<any>('PrivacyRefuseAlertView').stayBtn.event('click');
  viewOf<any>('PrivacyAlertView').agreeBtn.event('click');
  expect([open(), login.mock.calls.length]).toEqual([['ServerInfoView'], 0]);
  view.loginBtn.event('click');
  expect(login).toHaveBeenCalledTimes(1);
});

it('opens the newest notice by itself, once on a device', () => {
  const { serverData } = GameData;
  openServers();
  serverData.setNoticeList({ noticeList: [notice(9)] });
  expect(open()).toEqual(['ServerInfoView', 'NoticeView']);
  viewOf<any>('NoticeView').onClose();
  serverData.setNoticeList({ noticeList: [notice(9), notice(10)] });
  viewOf<any>('NoticeView').onClose();
  serverData.update();
  expect(open()).toEqual(['ServerInfoView']);

  Facade.removeMediator(Facade.getMediators()[0]);
  const view = openServers();
  expect(open()).toEqual(['ServerInfoView']);
  view.noticeBtn.event('click');
  expect(open()).toEqual(['ServerInfoView', 'NoticeView']);
});

it('asks for the lists again when a server has opened, and waits longer each time', () => {
  const refresh = vi.spyOn(Facade.getService(AccountService), 'getServerInfo').mockResolvedValue();
  GameData.serverData.setServerList(list(entry('1'), entry('6', { openTime: `${OPENS / 1000}` })), 1);
  openServers();
  const asked: number[] = [];
  refresh.mockImplementation(async () => void asked.push((now - OPENS) / 1000));
  const pass = (seconds: number) => {
    for (let i = 0; i < seconds; i++) {
      now += 1000;
      clock.advance(1000);
    }
  };
  pass(60 + 80);
  expect(asked).toEqual([1, 12, 33, 74]);
  GameData.serverData.setServerList(list(entry('1'), entry('6', { openTime: `${OPENS / 1000}` })), 1);
  pass(600);
  expect(asked.length).toBe(4);
});

it('looks for the end of a maintenance, and of an empty list', () => {
  const refresh = vi.spyOn(Facade.getService(AccountService), 'getServerInfo').mockResolvedValue();
  const { serverData } = GameData;
  openServers();
  clock.advance(30_000);
  expect(refresh).not.toHaveBeenCalled();
  serverData.selected = serverData.serverMap['1_2'];
  clock.advance(30_000);
  serverData.setServerList(list(), 1);
  serverData.checkSelected();
  clock.advance(30_000);
  expect(refresh).toHaveBeenCalledTimes(2);
});

it('shows the chosen server at once, and only pages that hold something or always stand', () => {
  const report = vi.spyOn(SDKManager, 'selectServer').mockImplementation(() => {});
  const view = openServers();
  view.contentView.event('click');
  const servers = viewOf<ServerListView>('ServerListView');
  expect(servers.tabList.array.map(({ label }) => label)).toEqual(['我的伺服器', '最新推薦服', '1-20服']);
  expect(servers.selected?.name).toBe('1-20服');
  servers.event('SERVER_CLICK', GameData.serverData.serverMap['1_2']);
  expect([view.nameLabel.text, view.statusLabel.text, open()]).toEqual(['2服', '維護', ['ServerInfoView']]);
  expect(report).toHaveBeenCalledTimes(1);
});

it('shows the publisher’s picture, and lets nobody past a forced one', () => {
  const sink = setFaultSink(() => {});
  onTestFinished(() => void setFaultSink(sink));
  ClientConfig.sdkNotice = { image: 'notice.png', is_force: true };
  openServers();
  const notice = viewOf<SdkNoticeView>('SdkNoticeView');
  notice.picture.source = new Texture(new TextureSource(null, 570, 800), '');
  notice.picture.event('loaded');
  notice.closeBtn.event('click');
  Stage.root.event('escape');
  clock.advance(20_000);
  expect(open()).toEqual(['ServerInfoView', 'SdkNoticeView']);
});

it.each([
  ['is not there', 40, (notice: SdkNoticeView) => notice.picture.event('loaded')],
  ['is on its way for ever', 10_000, () => {}],
])('takes a forced notice away whose picture %s', (_, ms, act) => {
  const sink = setFaultSink(() => {});
  onTestFinished(() => void setFaultSink(sink));
  ClientConfig.sdkNotice = { image: 'notice.png', is_force: true };
  openServers();
  act(viewOf<SdkNoticeView>('SdkNoticeView'));
  clock.advance(ms);
  expect(open()).toEqual(['ServerInfoView']);
});

it('fetches the pages of the agreement one by one, and shows them together', () => {
  Object.assign(ClientConfig, { loginType: 'zk_qg', agreementImageCount: 3 });
  onTestFinished(() => void Object.assign(ClientConfig, { loginType: '', agreementImageCount: 0 }));
  const view = openServers();
  const here: Record<string, object> = {};
  const asked: [url: string, done: (page: object | null) => void][] = [];
  vi.spyOn(loader, 'getRes').mockImplementation((url) => here[url as string] ?? null);
  vi.spyOn(loader, 'load').mockImplementation((url, done) => {
    if (/login.agreement/.test(String(url))) asked.push([url as string, done as any]);
  });
  view.buttonAgreement.event('click');
  view.buttonAgreement.event('click');
  const { content } = viewOf<any>('AgreementView');
  const seen: [number, number][] = [];
  while (asked.length) {
    const [[url, done]] = asked;
    seen.push([asked.splice(0).length, content.height]);
    here[url] = new Texture(new TextureSource(null, 570, 800), url);
    done(here[url]);
  }
  expect([seen, content.height]).toEqual([
    [
      [1, 0],
      [1, 0],
      [1, 0],
    ],
    2400,
  ]);
});

it('makes room for the story, and nothing reconnects by itself until then', () => {
  const { uiStatus } = GameData;
  openServers();
  expect(uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_SERVER)).toBe(true);
  Facade.notify('PRELUDE_CREATE');
  expect([open(), uiStatus.hasPopupFlag(UIStatus.POPUP_FLAG_SERVER), game.opened]).toEqual([[], false, []]);
});
