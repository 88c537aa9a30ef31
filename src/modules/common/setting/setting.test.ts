import { beforeEach, expect, it, onTestFinished, vi } from 'vitest';
import nameLayout from '@/component/dialog/NamePopup.layout';
import { ClientConfig } from '@/conf/ClientConfig';
import { GameConfig } from '@/conf/GameConfig';
import { Facade } from '@/core/mvc';
import { testGame } from '@/core/mvc/testing';
import { addLayouts, Sprite } from '@/engine';
import { GameData } from '@/model/meta/GameData';
import { GameUtil } from '@/model/meta/GameUtil';
import type { AvatarBox } from '@/model/meta/profile/AvatarBox';
import { SettingService } from '@/model/service/common/profile/SettingService';
import { GameApp } from '@/view';
import { sheetsAsJson } from '../../../../world/sheets';
import { AvatarBoxView } from './AvatarBoxView';
import boxLayout from './AvatarBoxView.layout';
import { RenameView } from './RenameView';
import { RenameViewMediator } from './RenameViewMediator';
import { SettingView } from './SettingView';
import settingLayout from './SettingView.layout';
import { SettingViewMediator } from './SettingViewMediator';

const sheets = JSON.parse(sheetsAsJson());

let game: ReturnType<typeof testGame>;
beforeEach(() => {
  game = testGame(SettingService);
  GameConfig.load(sheets);
  GameApp.open();
  addLayouts({ SettingView: settingLayout, AvatarBoxView: boxLayout, NamePopup: nameLayout });
});

it.each<[string, Partial<AvatarBox>, number[], string[]]>([
  ['worn for good', { expired: false, expireTime: 0 }, [31900003, 31920003], ['使用']],
  ['never had', { expired: true }, [], ['獲取途徑']],
  ['never had, with a card', { expired: true }, [31900003], ['啟動']],
  ['run out, with the item that lasts', { expired: true }, [31920003], ['獲取途徑', '永久啟動']],
  ['running, with a card', { expired: false, expireTime: 9e12 }, [31900003], ['使用', '增加時間']],
  ['running, with both', { expired: false, expireTime: 9e12 }, [31900003, 31920003], ['使用', '永久啟動']],
])('offers what can be done with a frame: %s', (_, state, items, buttons) => {
  vi.spyOn(GameUtil, 'checkItem').mockImplementation((id) => items.includes(id));
  onTestFinished(() => void vi.restoreAllMocks());
  GameData.avatarBoxData.getAvatarBox(1003)!.setData(state);
  GameData.profile.avatarBox = 1001;
  const view = new Sprite().addChild(new AvatarBoxView(1003));
  view.setAvatarBoxData(GameData.avatarBoxData);
  const { useBtn, pathBtn, activeBtn, addTimeBtn } = view;
  const shown = [useBtn, pathBtn, activeBtn, addTimeBtn].filter(({ visible }) => visible);
  expect(shown.map(({ label }) => label)).toEqual(buttons);
});

it('lists the default frame first, and names the last source of one that the player lacks', () => {
  vi.spyOn(GameUtil, 'checkItem').mockImplementation((id) => [31900004, 31900008].includes(id));
  onTestFinished(() => void vi.restoreAllMocks());
  const { avatarBoxData } = GameData;
  for (const { templateId } of avatarBoxData.getShowAvatarBoxList()) {
    avatarBoxData.getAvatarBox(templateId)!.setData({ expired: ![1006, 1008].includes(templateId), expireTime: 9e12 });
  }
  const view = new Sprite().addChild(new AvatarBoxView(4711));
  view.setAvatarBoxData(avatarBoxData);
  expect(view.itemList.array.map(({ templateId }) => templateId % 10)).toEqual([1, 8, 4, 6, 2, 3, 5, 7]);
  expect(view.getAvatarBox().templateId).toBe(1001);
  const written = (id: number) => {
    view.onSelect(id);
    return view.showBg.graphics.cmds.map((cmd: any) => cmd.text?.text).join('');
  };
  expect([1007, 1005].map(written)).toEqual(['渡口框未啟動：節慶兌換', '赤焰框未啟動：節慶活動']);
});

/** Both buttons that depend on a feature are there. */
function openSettings(config: Partial<typeof ClientConfig>, globals: object = {}) {
  const usual = { loginType: 'kvt_android', showKefu: false, extra: { switchUserBtn: '1' } };
  Object.assign(ClientConfig, usual, config);
  for (const [name, value] of Object.entries(globals)) vi.stubGlobal(name, value);
  onTestFinished(() => void vi.unstubAllGlobals());
  GameData.profile.features = [9001, 900103, 900104];
  GameData.featureData.openFeatureList();
  const view = GameApp.getInstance().popupLayer.addChild(new SettingView());
  Facade.registerMediator(new SettingViewMediator(view));
  return view;
}

it.each([
  ['an app', { showKefu: true }, {}, [96, 196, 296, 396, 496]],
  ['an app without customer service', {}, {}, [196, null, 296, 396, null]],
  ['a mini-game', { loginType: 'zk_wx' }, {}, [246, null, null, 346, null]],
  ['the quick game', { loginType: 'zk_qg' }, {}, [196, null, null, 296, 396]],
  ['TT', { loginType: 'zk_tt' }, { tt: {} }, [196, null, null, 396, null]],
])('lines up the buttons of %s', (_, config, globals, places) => {
  const { exchangeBtn, callBtn, changeBtn, escapeBtn, destroyBtn } = openSettings(config, globals);
  expect(
    [exchangeBtn, callBtn, changeBtn, escapeBtn, destroyBtn].map(({ visible, x }) => (visible ? x : null)),
  ).toEqual(places);
});

it("shows TT's own button as long as the settings show", () => {
  const told: unknown[] = [];
  const tt = { showCustomerButton: () => told.push(true), hideCustomerButton: () => told.push(false) };
  const view = openSettings({ loginType: 'zk_tt' }, { tt });
  Facade.notify('SETTING_AVATARBOX_VIEW', false);
  Facade.notify('SETTING_AVATARBOX_VIEW', true);
  view.onClose();
  expect(told).toEqual([true, false, true, false]);
});

it.each([
  ['zk_qd', 1, 0],
  ['kvt_android', 0, 1],
])('leaves the deletion of an account of %s to its channel, or to the customer service', (loginType, pages, alerts) => {
  const destoryAccount = vi.fn();
  openSettings({ loginType, showKefu: true }, { destoryAccount }).destroyBtn.event('click');
  expect([destoryAccount.mock.calls.length, game.shown('AlertView.alert').length]).toEqual([pages, alerts]);
});

it('frees nobody who is hunting', () => {
  const { hunterInfo } = GameData.careerData;
  hunterInfo.gameLock = true;
  onTestFinished(() => void (hunterInfo.gameLock = false));
  openSettings({}).escapeBtn.event('click');
  expect([game.shown('TipsView.showAlert'), game.shown('AlertView.confirm')]).toEqual([
    [['正在狩獵中，無需脫離卡死！']],
    [],
  ]);
});

it.each([
  [20, false, '免費改名'],
  [21, false, '改名'],
  [20, true, '改名'],
])(
  'renames at level %i (renamed before: %s) as "%s", and not without the card that it costs',
  (level, renamed, label) => {
    Object.assign(GameData.profile, { name: '阿衡', level });
    GameData.profile.simpleData.renamed = renamed;
    const view = GameApp.getInstance().popupLayer.addChild(new RenameView());
    Facade.registerMediator(new RenameViewMediator(view));
    view.txtInput.text = '夜行客';
    view.renameBtn.event('click');
    expect([view.renameBtn.label, game.calls.length]).toEqual([label, label === '改名' ? 0 : 1]);
  },
);

it('refuses a new name in this order, and sends a good one once', () => {
  Object.assign(GameData.profile, { name: '阿衡', level: 20 });
  GameData.profile.simpleData.renamed = false;
  const view = GameApp.getInstance().popupLayer.addChild(new RenameView());
  Facade.registerMediator(new RenameViewMediator(view));
  const ask = (name: string) => {
    view.txtInput.text = name;
    view.renameBtn.event('click');
  };
  // Who only puts the keyboard away has not used up the one free name.
  view.txtInput.text = '夜行客';
  view.txtInput.event('enter');
  expect([game.calls.length, game.shown('AlertView.confirm').length]).toEqual([0, 1]);
  for (const name of ['  ', '阿衡', '名字太長的江湖人😀', '夜行客']) ask(name);
  expect(game.shown('TipsView.showAlert').map(([text]) => text)).toEqual([
    '角色名稱不能為空！',
    '角色名稱沒有改變',
    '角色名稱太長（最多6個中文字符寬度）！',
  ]);
  expect([game.calls, view.renameBtn.disabled]).toEqual([[['settingRO', 'rename', '夜行客']], true]);
});
